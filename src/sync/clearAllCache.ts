// Nobody calls it yet: it is for a button in the settings that empties the caches of a device.

import { appStorage } from '@/platform/storage';
import { onSignOutWipe } from '@/services/auth/signOutWipe';

const KEYS: ReadonlySet<string> = new Set([
  'task_list_cache',
  'today_tasks_cache',
  'pending_tasks_cache',
  'in_progress_tasks_cache',
  'completed_tasks_cache',
  'cancelled_tasks_cache',
  'task_stats_cache',
  'weekly_stats_cache',
  'habit_list_cache',
  'heatmap_cache',
  'task-heatmap-store',
  'subscription_list_cache',
  '@focus_data',
  '@today_focus_data',
  '@focus_context_cache',
  '@focus_current_task_context',
  '@corvanta_offline_message_queue',
  'timezone_manually_updated',
]);

const BEGINNINGS = [
  'task_subtasks_',
  'task_detail_',
  'task_filter_cache_',
  'habit_stats_',
  'chat_messages_cache',
  'chat_cache_metadata',
];

const clears = new Map<string, () => unknown>();

/** Adds what a feature holds in a cache of its own; the name goes into the log when clearing it fails. */
export function onClearAllCache(name: string, clear: () => unknown): void {
  clears.set(name, clear);
}

/** Removes what the device can fetch again; stores and waiting writes stay. A cache that fails leaves the others. */
export async function clearAllCache(): Promise<void> {
  await clearHeldCaches();
  try {
    const { useChatStore } = await import('@/store/chat/chat');
    useChatStore.getState().clearAllUserData();
  } catch (error) {
    console.log('[Cache] 清空聊天缓存失败:', error);
  }
  try {
    await appStorage.multiRemove((await appStorage.getAllKeys()).filter(isCache));
  } catch (error) {
    console.log('[Cache] 清空所有缓存失败:', error);
  }
}

async function clearHeldCaches(): Promise<void> {
  for (const [name, clear] of clears) {
    try {
      await clear();
    } catch (error) {
      console.log(`[Cache] 清空 ${name} 缓存失败:`, error);
    }
  }
}

onSignOutWipe(clearHeldCaches);

const isCache = (key: string) => KEYS.has(key) || BEGINNINGS.some((beginning) => key.startsWith(beginning));
