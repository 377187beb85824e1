import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function AINotebookSnapshotArchiveRoute() {
  return <PlaceholderScreen title="ai_notebook_snapshot.archive_title" />;
}
