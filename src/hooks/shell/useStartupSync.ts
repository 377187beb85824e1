// Nobody calls it yet: it is for a screen that shows how the first sync goes; the sync itself needs no
// screen.

import { useCallback, useRef, useState } from 'react';
import type { SyncType } from '@/domain/sync/syncTypes';
import { i18n } from '@/i18n';
import { useSyncProgress } from '@/store/shell/sync';
import { IDLE, startupSync } from '@/sync/startupSync';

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
