import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { look: 'own' };

export default function AINotebookSnapshotArchiveRoute() {
  return <PlaceholderScreen title="ai_notebook_snapshot.archive_title" />;
}
