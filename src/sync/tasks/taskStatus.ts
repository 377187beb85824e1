import { changeTimeAfter } from '@/domain/records/changeTimes';
import type { Task, TaskStatus } from '@/domain/tasks/task';
import { emitTaskStatusChanged } from '@/domain/tasks/taskEvents';
import { buildOptimisticTaskStatus } from '@/domain/tasks/taskStatus';
import { useCompletionPromptStore } from '@/store/tasks/completionPrompt';
import { findSubtask } from '@/store/tasks/subtasks';
import { findListedTask } from '@/store/tasks/taskList';
import { fileTask } from './heldTasks';
import { currentTaskId } from './serviceIds';
import { syncTaskMutationOnlineFirst } from './taskMutations';

/**
 * Changes the status of a task or a step at once, and brings the change to the service. Returns the changed task,
 * or nothing when the device does not know it.
 */
export function updateTaskStatusLocalFirst(
  taskId: number,
  status: TaskStatus,
  task?: Task,
): Task | undefined {
  const id = currentTaskId(taskId);
  const listed = findListedTask(id);
  const step = listed ? undefined : findSubtask(id);
  const base = task ?? listed ?? step?.subtask;
  const parentId = base?.parentId ?? step?.parentId;
  const clientUpdatedAt = changeTimeAfter(base);
  const changed = base && {
    ...buildOptimisticTaskStatus(base, status, clientUpdatedAt),
    id,
    parentId: parentId ? currentTaskId(parentId) : null,
  };
  if (changed) fileTask(changed);
  emitTaskStatusChanged(id, status, base?.status);
  if (status === 'COMPLETED' && base?.status !== 'COMPLETED') maybeRequestStoreReview();
  if (status !== 'COMPLETED') useCompletionPromptStore.getState().withdraw(taskId);
  syncTaskMutationOnlineFirst('updateStatus', id, { taskId: id, status, clientUpdatedAt }, changed);
  return changed;
}

/** Called when something was achieved: the moment to ask for a rating of the app, which it does not do yet. */
export function maybeRequestStoreReview(): void {}
