import type { SyncType } from '@/domain/sync/syncTypes';
import type { MergeChanges } from './mergeChanges';

/**
 * What brings the pulled changes of each kind into the device's copy; its module is loaded with the first changes.
 * Null stands for a kind that is not built: it is not pulled, and once it is built everything that was missed comes.
 * `./merges` has what is more than a store's own action.
 */
export const pulledMerges: Record<SyncType, (() => Promise<MergeChanges>) | null> = {
  tasks: async () => (await import('./tasks/mergeTasks')).mergeTasks,
  habits: async () => (await import('./habits/loadHabits')).mergeHabits,
  focus: async () => (await import('./merges/mergeFocusSessions')).mergeFocusSessions,
  fridge: null,
  cabinet: null,
  messages: async () => (await import('./merges/mergeChatMessages')).mergeChatMessages,
  subscriptions: null,
  dailyReports: async () => (await import('./merges/mergeDailyReports')).mergeDailyReports,
  weeklyReports: null,
};
