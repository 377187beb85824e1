import { useCallback, useRef, useState } from 'react';
import type { SyncResult, SyncType } from '@/domain/sync/syncTypes';
import { i18n } from '@/i18n';
import { clock } from '@/platform/clock';
import { onSignOutWipe } from '@/services/auth/signOutWipe';
import { type SyncStatus, useSyncProgress } from '@/store/sync';
import { syncOnStartup } from '@/sync/syncEngine';

export interface StartupSyncProgress {
  status: SyncStatus;
  currentType: SyncType | null;
  /** 0 to 100. */
  progress: number;
  error: string | null;
}

const MIN_GAP_MS = 30_000;
const IDLE: StartupSyncProgress = { status: 'idle', currentType: null, progress: 0, error: null };

/** Shared by every use of the hook: one start-up sync at a time, and not too often. */
let running: { by: object } | null = null;
let lastStart = 0;

// After a sign-out the device has nothing, and a sync that somebody began before they left is none of the next user's.
onSignOutWipe('sync', () => {
  running = null;
  lastStart = 0;
});

/**
 * Fetches what has changed since the last time, at the start of the app, and tells how far it is. `by` is whoever
 * asks: one asker has one run at a time.
 */
export async function startupSync(
  report: (change: Partial<StartupSyncProgress>) => void = () => {},
  by: object = {},
): Promise<SyncResult> {
  const now = clock.now();
  if (running?.by === by) return refused('同步正在进行中');
  if (running || now - lastStart < MIN_GAP_MS) return refused('启动同步节流中');
  const run = { by };
  running = run;
  lastStart = now;
  report({ ...IDLE, status: 'checking' });
  const result = await runSync((currentType, progress) =>
    report({ status: 'syncing', currentType, progress }),
  );
  if (running !== run) return result;
  running = null;
  const { success, error } = result;
  report({ status: success ? 'done' : 'error', currentType: null, progress: success ? 100 : 0, error });
  return result;
}

/** The start-up sync for a screen that shows its progress. */
export function useStartupSync() {
  const [own, setOwn] = useState(IDLE);
  const self = useRef({});
  const shared = useSyncProgress();

  const performStartupSync = useCallback(
    () => startupSync((change) => setOwn((progress) => ({ ...progress, ...change })), self.current),
    [],
  );
  const skipSync = useCallback(() => setOwn({ ...IDLE, status: 'done', progress: 100 }), []);

  const syncProgress = own.status === 'idle' ? shared : own;
  return {
    syncProgress,
    isSyncing: syncProgress.status === 'syncing' || syncProgress.status === 'checking',
    isSyncDone: syncProgress.status === 'done',
    performStartupSync,
    skipSync,
  };
}

/** What a kind of data is called in progress texts. */
export function getSyncTypeLabel(type: SyncType | '' | null | undefined, locale = 'zh'): string {
  return type ? i18n.t(`sync.toast.type.${type}` as 'sync.toast.type.tasks', { locale }) : '';
}

async function runSync(onProgress: (type: SyncType, percent: number) => void): Promise<SyncResult> {
  try {
    return await syncOnStartup((type, done, total) => onProgress(type, Math.round((done / total) * 100)));
  } catch (error) {
    return refused((error instanceof Error && error.message) || '同步失败');
  }
}

const refused = (error: string): SyncResult => ({ success: false, serverTime: null, syncedTypes: [], error });
