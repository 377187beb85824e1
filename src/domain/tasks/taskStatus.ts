import { toLocalTimeText } from '@/domain/time/convertTime';
import { clock } from '@/platform/clock';
import type { Task, TaskStatus } from './task';

/** The task as it looks after a change of status that the service has not confirmed yet. */
export function buildOptimisticTaskStatus(
  task: Task,
  status: TaskStatus,
  updatedAt = new Date(clock.now()).toISOString(),
): Task {
  const isCompleted = status === 'COMPLETED';
  return {
    ...task,
    status,
    completedAt: isCompleted ? updatedAt : null,
    completedAtLocal: isCompleted ? toLocalTimeText(updatedAt) : null,
    updatedAt,
    clientUpdatedAt: updatedAt,
    _isOptimistic: true,
  };
}

export function resolveOptimisticTaskStatusSnapshot(
  task: Task | null | undefined,
  status: TaskStatus | null | undefined,
  updatedAt?: string,
): Task | undefined {
  if (!task) return undefined;
  return status ? buildOptimisticTaskStatus(task, status, updatedAt) : task;
}

/** An occurrence of a series, or the series itself: a change may mean the others, too. */
export const taskHasAssociatedTemplate = ({ recurrenceMasterId, rruleString }: Task): boolean =>
  !!recurrenceMasterId || !!rruleString?.trim();

/** Whether a deletion has to ask which occurrences it means. */
export function isRecurringInstance(task: Task | null | undefined): boolean {
  return task?.recurrenceMasterId != null && !task.isRecurrenceTemplate;
}
