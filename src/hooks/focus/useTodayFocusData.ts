import type { FocusSettings } from '@/domain/settings/appSettings';
import { getTodayFocusStats } from '@/services/focus/focusStatistics';
import { useTodayFocusStore } from '@/store/focus/focusFigures';
import { useSyncStore } from '@/store/shell/sync';
import { syncIncremental } from '@/sync/syncEngine';
import { usersWork } from '@/sync/usersWork';

interface TodayFocus {
  todayFocusData: { settings: FocusSettings };
  /** Pulls the newest sessions, and asks for the switches again; without force only when that was a minute ago. */
  forceRefreshToday(force?: boolean): Promise<void>;
}

/** The switches by which focus screens start and shake by themselves. */
export function useTodayFocusData(): TodayFocus {
  const settings = useTodayFocusStore((state) => state.settings);
  return { todayFocusData: { settings }, forceRefreshToday };
}

async function forceRefreshToday(force = false): Promise<void> {
  if (!force && !useSyncStore.getState().needsSyncForTypes(['focus'], 1)) return;
  const isStillThere = usersWork();
  const { success, error } = await syncIncremental(['focus'], undefined, { skipThresholdCheck: force });
  if (!success) console.warn('[Focus] Sync of sessions failed:', error);
  if (isStillThere()) void refreshSettings();
}

async function refreshSettings(): Promise<void> {
  try {
    const { settings } = await getTodayFocusStats();
    if (settings) useTodayFocusStore.setState({ settings });
  } catch (error) {
    console.log('[Focus] Load settings failed:', error instanceof Error ? error.message : error);
  }
}
