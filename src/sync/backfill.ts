import { afterInteractions } from '@/platform/afterInteractions';
import { clock } from '@/platform/clock';
import { flushPersisted } from '@/platform/persistStorage';
import { fetchSyncChanges } from '@/services/syncApi';
import { type BackfillType, EPOCH, useSyncStore } from '@/store/shell/sync';
import { accountInForce } from './accountInForce';
import { mergeChangesForType } from './mergeChanges';

const PAUSE_MS = 1500;

/** Whose history is being fetched. */
let runningFor: string | null = null;

/** Fetches what is missing of long histories, page by page while the app is idle. */
export function startBackfill(): void {
  const account = accountInForce();
  if (!account || runningFor === account || !nextType()) return;
  runningFor = account;
  void fetchPages(account)
    .catch((error) => console.log('[SyncBackfill] paused:', error instanceof Error ? error.message : error))
    .finally(() => {
      if (runningFor === account) runningFor = null;
    });
}

async function fetchPages(account: string): Promise<void> {
  for (let type = nextType(); type; type = nextType()) {
    const cursor = cursorOf(type);
    await new Promise<void>((resolve) => clock.setTimeout(resolve, PAUSE_MS));
    await new Promise<void>((resolve) => afterInteractions(resolve));
    if (accountInForce() !== account) return;
    const { changes } = await fetchSyncChanges(
      EPOCH,
      [type],
      type === 'tasks' ? { taskCursor: cursor } : { focusCursor: cursor },
    );
    // A pull or a sign-out has made the page worthless.
    if (accountInForce() !== account) return;
    if (cursorOf(type) !== cursor) continue;

    const { updated = [], deletedIds = [], hasMore, nextCursor } = changes[type] ?? {};
    if (updated.length > 0) await mergeChangesForType(type, updated, deletedIds, false);
    // Stored before the cursor, so that no page is missing after a crash between the two.
    await flushPersisted();
    if (cursorOf(type) === cursor) {
      useSyncStore.getState().setBackfillCursor(type, hasMore && nextCursor ? String(nextCursor) : null);
    }
  }
}

const cursorOf = (type: BackfillType) => useSyncStore.getState().backfillCursors[type];

/** All tasks come before the first focus session. */
const nextType = (): BackfillType | undefined => (['tasks', 'focus'] as const).find(cursorOf);
