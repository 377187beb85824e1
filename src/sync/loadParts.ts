import { loadedAhead } from '@/platform/loadAhead';

// These know the stores, which the first screen does without.

export const loadQueuedWrites = loadedAhead(() => import('./queuedWrites'));

export const loadTaskMerge = loadedAhead(async () => (await import('./tasks/mergeTasks')).mergeTasks);
