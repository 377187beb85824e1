// Nobody calls it yet: whoever adds a native health store hands it to this.

import { clock } from '@/platform/clock';
import { appStorage } from '@/platform/storage';
import { getLastActivitySyncAt } from '../activitySync';

/** A health store that the app can read by itself. Android's is none: nothing is uploaded there. */
interface SyncedStore {
  getStatus(): Promise<string>;
  /** Everything of the last days. */
  sync(days: number): Promise<unknown>;
  /** The same while older days are still to be sent. */
  syncRecent(days: number): Promise<unknown>;
}

const BACKFILL_KEY = 'healthkit_backfill_done_at_v4';
const STALE_MS = 1_800_000;
const DAYS = 7;

const listeners = new Set<() => void>();
let isRunning = false;

/** Hears of each upload; the returned function ends that. */
export function subscribeActivitySynced(listener: () => void): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

export const hasBackfilled = async (): Promise<boolean> => !!(await appStorage.getItem(BACKFILL_KEY));

/** Goes on where an upload that the user has begun left off. One run at a time; never fails. */
export async function runActivitySync(
  store: SyncedStore,
  reason: string,
  force = false,
  maxAge = STALE_MS,
): Promise<void> {
  if (isRunning) return;
  isRunning = true;
  try {
    const last = await getLastActivitySyncAt();
    if (!last || (!force && clock.now() - Date.parse(last) < maxAge)) return;
    if ((await store.getStatus()) !== 'ready') return;
    await ((await hasBackfilled()) ? store.sync(DAYS) : store.syncRecent(DAYS));
    for (const listener of listeners) listener();
  } catch (error) {
    // The error itself may hold what was to be sent.
    console.warn(`[ActivityAutoSync] Sync (${reason}) failed:`, error instanceof Error ? error.message : '');
  } finally {
    isRunning = false;
  }
}
