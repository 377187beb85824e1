import type { TaskHeatmap } from '@/services/tasks/statsStorage';
import { userStore } from '@/store/userStore';

interface TaskHeatmapState {
  /** Finished tasks by day, as the service told them last. */
  heatmapData: TaskHeatmap | null;
  /** The service was asked in this run, whatever came of it. */
  isAsked: boolean;
}

export const useTaskHeatmapStore = userStore<TaskHeatmapState>(
  () => ({ heatmapData: null, isAsked: false }),
  { name: 'task-heatmap-store', fields: ['heatmapData'] },
);
