import type { SyncResult, SyncType } from '@/domain/sync/syncTypes';
import type { SyncChangesResponse, SyncTypeChanges } from '@/domain/sync/syncWire';
import { i18n } from '@/i18n';
import { pause } from '@/platform/clock';
import { flushPersisted } from '@/platform/persistStorage';
import { fetchSyncChanges } from '@/services/syncApi';
import { EPOCH, useSyncStore } from '@/store/shell/sync';
import { accountInForce } from './accountInForce';
import { startBackfill } from './backfill';
import { canMerge, mergeChangesForType } from './mergeChanges';
import { whenReadBack } from './readBack';
import { requestQueue } from './requestQueue';

/** Called before each type is merged, with its position from 1. */
export type SyncProgressListener = (type: SyncType, position: number, total: number) => void;

export interface SyncOptions {
  /** Pulls even what was pulled less than a minute ago. */
  skipThresholdCheck?: boolean;
  /** Something is known to have changed: a pull that was done or begun before will not do. */
  hasNews?: boolean;
  /** Pulls everything, and puts it in place of the device's tasks and focus history. */
  forceFullSync?: boolean;
}

const FRESH_MINUTES = 1;
const FLUSH_MS = 8000;
/** So many records keep a phone busy for longer than a frame. */
const MUCH = 100;

/** One pull; it never fails, and tells the sync store how it goes. */
export async function pull(
  types: readonly SyncType[],
  { skipThresholdCheck, hasNews, forceFullSync = false }: SyncOptions,
  onProgress?: SyncProgressListener,
): Promise<SyncResult> {
  const account = accountInForce();
  const isStillWanted = () => account !== null && accountInForce() === account;
  await whenReadBack(useSyncStore);
  const { needsSyncForTypes, getPullStart, markInitialSyncComplete, stampPull } = useSyncStore.getState();
  const wanted = types.filter(canMerge);
  const isDue = skipThresholdCheck || hasNews || forceFullSync || needsSyncForTypes(types, FRESH_MINUTES);
  if (!isDue || wanted.length === 0) {
    useSyncStore.setState({ status: 'done', currentType: null, syncedCounts: {} });
    return NOTHING_TO_PULL;
  }
  // At a start it isn't known yet whose data they are. That is no failure: they are still to come.
  if (!isStillWanted()) return { ...NOTHING_TO_PULL, success: false, error: 'Nobody is signed in' };
  try {
    begin(types);
    await sendWaitingWrites();
    const { serverTime, changes } = await fetchSyncChanges(
      forceFullSync ? EPOCH : getPullStart(wanted),
      wanted,
    );
    const merged = await mergeAll(wanted, changes, { isFull: forceFullSync, isStillWanted, onProgress });
    // Were the stamp stored first, a crash between the two would lose the changes.
    await flushPersisted();
    if (!isStillWanted()) throw new Error('The user has changed');
    stampPull(serverTime, merged.upToDate);
    markInitialSyncComplete();
    startBackfill();
    useSyncStore.setState({ status: 'done', currentType: null, syncedCounts: merged.counts });
    return { success: true, serverTime, syncedTypes: merged.types, error: null };
  } catch (failure) {
    console.log('[SyncManager] 同步失败:', failure);
    const error = (failure instanceof Error && failure.message) || i18n.t('errors.sync_failed');
    // Another user's pull may be running by now, and says itself how it goes.
    const isNewest = isStillWanted() || accountInForce() === null;
    if (isNewest) useSyncStore.setState({ status: 'error', lastSyncError: error });
    return { success: false, serverTime: null, syncedTypes: [], error };
  }
}

export const NOTHING_TO_PULL: SyncResult = { success: true, serverTime: null, syncedTypes: [], error: null };

function begin(types: readonly SyncType[]): void {
  const currentType = (types.length === 1 && types[0]) || null;
  useSyncStore.setState({
    status: 'syncing',
    currentType,
    progress: 0,
    lastSyncError: null,
    syncedCounts: null,
  });
}

/** What this device has changed must be there before the service says how things stand. */
async function sendWaitingWrites(): Promise<void> {
  await requestQueue.initialize();
  if (requestQueue.length > 0) await requestQueue.flush({ timeoutMs: FLUSH_MS });
}

interface Merging {
  isFull: boolean;
  isStillWanted: () => boolean;
  onProgress?: SyncProgressListener;
}

interface Merged {
  types: SyncType[];
  /** Also those without news. */
  upToDate: SyncType[];
  counts: Partial<Record<SyncType, number>>;
}

/** A type that can't be merged stops none of the others; its changes are asked for again. */
async function mergeAll(
  types: readonly SyncType[],
  answer: SyncChangesResponse['changes'],
  { isFull, isStillWanted, onProgress }: Merging,
): Promise<Merged> {
  const merged: Merged = { types: [], upToDate: [], counts: {} };
  for (const [index, type] of types.entries()) {
    if (!isStillWanted()) break;
    const changes = answer[type];
    try {
      useSyncStore.setState({
        currentType: type,
        progress: Math.round(((index + 1) / types.length) * 100),
      });
      onProgress?.(type, index + 1, types.length);
      const count = changes ? await mergeType(type, changes, isFull) : 0;
      if (changes) merged.types.push(type);
      if (count > 0) merged.counts[type] = count;
      merged.upToDate.push(type);
      // The next ones would hold up a press.
      if (count > MUCH) await pause(0);
    } catch (error) {
      console.log('[SyncManager] 合并', type, '数据失败:', error);
    }
  }
  return merged;
}

/** Returns how many records it brought. */
async function mergeType(type: SyncType, changes: SyncTypeChanges, isFull: boolean): Promise<number> {
  const { updated = [], deletedIds = [], reset, hasMore } = changes;
  // A first page says nothing about the tasks of the further ones: they stay until those have come.
  const isWhole = (reset || isFull) && !(type === 'tasks' && hasMore);
  await mergeChangesForType(type, updated, deletedIds, isWhole);
  const count = updated.length + deletedIds.length;
  const next = (hasMore && changes.nextCursor) || null;
  if (type === 'focus' && isFull) return count + (await mergeFurtherSessions(next));
  if ((type === 'tasks' || type === 'focus') && (reset || hasMore)) {
    useSyncStore.getState().setBackfillCursor(type, next === null ? null : String(next));
  }
  return count;
}

/** Figures are made of the whole history, so that it can't wait for the background. */
async function mergeFurtherSessions(firstCursor: string | number | null): Promise<number> {
  let count = 0;
  let cursor = firstCursor;
  if (cursor) useSyncStore.getState().setBackfillCursor('focus', null);
  while (cursor) {
    const { changes } = await fetchSyncChanges(EPOCH, ['focus'], { focusCursor: cursor });
    const { updated = [], deletedIds = [], hasMore, nextCursor } = changes.focus ?? {};
    if (updated.length > 0) await mergeChangesForType('focus', updated, deletedIds, false);
    count += updated.length;
    cursor = (hasMore && nextCursor) || null;
  }
  return count;
}
