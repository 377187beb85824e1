import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function AINotebookSnapshotRoute() {
  return <PlaceholderScreen title="ai_notebook_snapshot.snapshot_screen_title" />;
}
