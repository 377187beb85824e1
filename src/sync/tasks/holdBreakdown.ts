import { buildNewTask } from '@/domain/tasks/localTask';
import { clock } from '@/platform/clock';
import type { TaskBreakdownResult } from '@/services/tasks/breakdownApi';
import { syncIncremental } from '@/sync/syncEngine';
import { fileTask } from './heldTasks';

/** Shows a task that the assistant has just made, with its steps; a pull then brings all that the service knows of them. */
export function holdBreakdown({ parentTask, subtasks }: TaskBreakdownResult): void {
  const now = new Date(clock.now()).toISOString();
  const recordOf = ({ id, ...task }: TaskBreakdownResult['parentTask'], parentId: number | null) => ({
    ...buildNewTask({ ...task, parentId }, { id, clientId: '', userId: '', now }),
    _isOptimistic: false,
  });
  fileTask(recordOf(parentTask, null));
  subtasks.forEach((step, sortOrder) => {
    fileTask({ ...recordOf(step, parentTask.id), sortOrder });
  });
  void syncIncremental(['tasks'], undefined, { skipThresholdCheck: true });
}
