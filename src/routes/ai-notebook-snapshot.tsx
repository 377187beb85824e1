/*
 * Shows the notebook snapshot of the week that the address names.
 */
import { useLocalSearchParams } from 'expo-router';
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'ai_notebook_snapshot.snapshot_screen_title' };

const AINotebookSnapshotScreen = lazyScreen(
  async () =>
    (await import('@/components/companion/notebook/AINotebookSnapshotScreen')).AINotebookSnapshotScreen,
);

export default function AINotebookSnapshotRoute() {
  // The default stands in only for a missing parameter, so the screen gets a string even when the
  // address names no week.
  const { weekStart = '' } = useLocalSearchParams<{ weekStart?: string }>();
  return <AINotebookSnapshotScreen weekStart={weekStart} />;
}
