import { getHeatmapData } from '@/services/tasks/taskStatsApi';
import { useTaskHeatmapStore } from '@/store/profile/taskHeatmap';
import { isNetworkError } from '@/sync/networkErrors';
import { usersWork } from '@/sync/usersWork';

/** The user's finished tasks by day: what is known at once, the newest after `refreshHeatmapData`. */
export function useHeatmapData() {
  const { heatmapData, isAsked } = useTaskHeatmapStore();
  return { heatmapData, loading: !heatmapData && !isAsked, refreshHeatmapData };
}

/** Rejects only when there is nothing to show and the network is not to blame. */
async function refreshHeatmapData(): Promise<void> {
  const isStillThere = usersWork();
  try {
    const heatmapData = await getHeatmapData();
    useTaskHeatmapStore.setState({ heatmapData, isAsked: true });
  } catch (error) {
    if (!isStillThere()) return;
    useTaskHeatmapStore.setState({ isAsked: true });
    console.warn('[useHeatmapData] Heat map not fetched:', error);
    if (!useTaskHeatmapStore.getState().heatmapData && !isNetworkError(error)) throw error;
  }
}
