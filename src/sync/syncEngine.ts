import { SYNC_TYPES, type SyncResult, type SyncType } from '@/domain/sync/syncTypes';
import { useSyncStore } from '@/store/shell/sync';
import { accountInForce } from './accountInForce';
import { startBackfill } from './backfill';
import { NOTHING_TO_PULL, pull, type SyncOptions, type SyncProgressListener } from './pull';
import { whenReadBack } from './readBack';

export type { SyncOptions, SyncProgressListener } from './pull';

export const SYNC_CONFIG = {
  defaultThresholdMinutes: 5,
  startupThresholdMinutes: 1,
  startupTypes: ['tasks', 'messages', 'focus'],
  allTypes: SYNC_TYPES,
} as const satisfies Record<string, number | readonly SyncType[]>;

interface RunningPull {
  account: string | null;
  types: readonly SyncType[];
  isFull: boolean;
  hasNews: boolean;
  result: Promise<SyncResult>;
}

let inFlight: RunningPull | null = null;

/**
 * Brings the device up to date in some types. One pull runs at a time, and whoever asks for what it fetches shares
 * it. Never fails.
 */
export async function syncIncremental(
  types: readonly SyncType[] = SYNC_CONFIG.allTypes,
  onProgress?: SyncProgressListener,
  options: SyncOptions = {},
): Promise<SyncResult> {
  const account = accountInForce();
  const isFull = !!options.forceFullSync;
  const hasNews = !!options.hasNews;
  const before = inFlight;
  while (inFlight && inFlight.account === account) {
    const running = inFlight;
    // What began before the news may lack them; what others have begun for theirs since then brings them too.
    const isRecent = !hasNews || (running !== before && running.hasNews);
    const isCovered =
      isRecent && types.every((type) => running.types.includes(type)) && (running.isFull || !isFull);
    const result = await running.result;
    if (isCovered) return result;
  }
  const result = pull(types, options, onProgress).finally(() => {
    if (inFlight?.result === result) inFlight = null;
  });
  inFlight = { account, types, isFull, hasNews, result };
  return result;
}

/** What the app fetches when it has started; chats only once a first sync has been done. */
export async function syncOnStartup(onProgress?: SyncProgressListener): Promise<SyncResult> {
  await whenReadBack(useSyncStore);
  startBackfill();
  const { needsSyncForTypes, setStatus, hasCompletedInitialSync } = useSyncStore.getState();
  const types = SYNC_CONFIG.startupTypes.filter((type) => hasCompletedInitialSync || type !== 'messages');
  if (!needsSyncForTypes(types, SYNC_CONFIG.startupThresholdMinutes)) return NOTHING_TO_PULL;
  setStatus('checking');
  return syncIncremental(types, onProgress);
}

/** Null when everything is fresh enough, or being fetched already. */
export async function syncIfNeeded(
  thresholdMinutes: number = SYNC_CONFIG.defaultThresholdMinutes,
): Promise<SyncResult | null> {
  const { status, needsSync } = useSyncStore.getState();
  const isBusy = status === 'syncing' || status === 'checking';
  return isBusy || !needsSync(thresholdMinutes) ? null : syncIncremental();
}
