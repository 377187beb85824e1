/*
 * Shows the archive of notebook snapshots through a lazy import; unlike the single snapshot's
 * route, it reads nothing from the address.
 */
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'ai_notebook_snapshot.archive_title' };

const AINotebookSnapshotArchiveScreen = lazyScreen(
  async () =>
    (await import('@/components/companion/notebook/AINotebookSnapshotArchiveScreen'))
      .AINotebookSnapshotArchiveScreen,
);

export default function AINotebookSnapshotArchiveRoute() {
  return <AINotebookSnapshotArchiveScreen />;
}
