import type { Task } from '@/domain/tasks/task';
import { findTask } from '@/domain/tasks/taskLists';
import { findSubtask, useSubtaskStore } from '@/store/tasks/subtasks';
import { useTaskListStore } from '@/store/tasks/taskList';
import { currentTaskId } from '@/sync/tasks/serviceIds';
import { useTask } from './useTask';

/** A task as the device holds it now, also the template of a series or a step of another task. */
export function useHeldTask(id: number): Task | undefined {
  const listed = useTask(id);
  const template = useTaskListStore(({ recurringTasks }) => findTask(recurringTasks, id));
  const step = useSubtaskStore(() => findSubtask(currentTaskId(id))?.subtask);
  return listed ?? template ?? step;
}
