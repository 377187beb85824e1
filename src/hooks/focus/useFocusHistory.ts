import { useEffect, useState } from 'react';
import { useFocusHistoryStore } from '@/store/focus/focusHistory';
import { useSyncStore } from '@/store/shell/sync';
import { useCommentsStore } from '@/store/tasks/comments';
import { completeFocusHistory } from '@/sync/focus/completeHistory';
import { syncIncremental } from '@/sync/syncEngine';

/** All sessions that this device holds; the service is asked when it never had the whole history. */
export function useFocusHistory() {
  const records = useFocusHistoryStore((state) => state.records);
  const comments = useCommentsStore((state) => state.comments);
  const [state, setState] = useState<'loading' | 'ready' | 'failed'>('loading');
  const [refreshing, setRefreshing] = useState(false);

  useEffect(() => {
    if (state !== 'loading') return;
    let isWanted = true;
    void completeFocusHistory().then((isThere) => isWanted && setState(isThere ? 'ready' : 'failed'));
    return () => {
      isWanted = false;
    };
  }, [state]);
  useEffect(loadNotes, []);

  return {
    records,
    comments,
    // What is there is shown meanwhile, and also when the rest can't be had.
    state: records.length > 0 ? 'ready' : state,
    retry: () => setState('loading'),
    refreshing,
    async refresh(): Promise<void> {
      setRefreshing(true);
      loadNotes();
      if (useSyncStore.getState().needsSyncForTypes(['focus'], 1)) await syncIncremental(['focus']);
      setRefreshing(false);
    },
  };
}

function loadNotes(): void {
  const { load } = useCommentsStore.getState();
  load().catch((error) => console.warn('[FocusHistory] Comments load failed:', error?.message));
}
