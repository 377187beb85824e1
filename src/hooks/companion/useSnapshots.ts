import { useCallback, useRef, useState } from 'react';
import { useFirstLoad } from '@/hooks/shell/useFirstLoad';
import { useOneAtATime } from '@/hooks/shell/useOneAtATime';
import { aiNotebookSnapshotService, type SnapshotPage } from '@/services/companion/notebookService';

/** The weekly snapshots of the notebook, page by page. */
export function useSnapshots() {
  const [page, setPage] = useState<SnapshotPage | null>(null);
  /** Counts the lists that began anew: what was asked for to follow an older one belongs to none. */
  const lists = useRef(0);
  const load = useFirstLoad(
    useCallback(async () => {
      const first = await aiNotebookSnapshotService.list();
      lists.current += 1;
      setPage(first);
    }, []),
    page !== null,
  );

  const [isLoadingMore, begin] = useOneAtATime();
  const loadMore = async () => {
    if (!page?.nextCursor) return;
    const { items, nextCursor } = page;
    await begin(async () => {
      const list = lists.current;
      try {
        const next = await aiNotebookSnapshotService.list(nextCursor);
        if (list === lists.current) setPage({ ...next, items: [...items, ...next.items] });
      } catch (error) {
        // The next scroll to the end asks again.
        console.log('[Snapshots] Not loaded:', error instanceof Error ? error.message : error);
      }
    });
  };
  return { items: page?.items ?? [], isLoadingMore, loadMore, ...load };
}
