import type { FocusContext } from '@/domain/focus/focusRecords';
import { appStorage } from '@/platform/storage';

const KEY = '@focus_context_cache';

export interface CachedFocusContext extends FocusContext {
  /** How far this device's clock was ahead of the service's. */
  timeOffset?: number;
  /** The session that somebody was being asked about, by its start, and its seconds. */
  question?: { startedAt: string; seconds: number } | null;
}

/** What the timer showed last, so that a start without a network goes on with it. */
export async function getFocusContextCache(): Promise<CachedFocusContext | null> {
  try {
    return JSON.parse((await appStorage.getItem(KEY)) ?? 'null');
  } catch (error) {
    console.log('[Cache] Focus context can’t be read:', error);
    return null;
  }
}

export async function saveFocusContextCache(context: CachedFocusContext): Promise<void> {
  try {
    await appStorage.setItem(KEY, JSON.stringify(context));
  } catch (error) {
    console.log('[FocusStore] Save focus context cache failed:', error);
  }
}
