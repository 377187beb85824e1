import { changedChecklists } from '@/domain/tasks/checklists';
import { normalizeTaskFromApi } from '@/domain/tasks/normalizeTask';
import type { Task } from '@/domain/tasks/task';
import { useSubtaskStore } from '@/store/tasks/subtasks';
import { useTaskListStore } from '@/store/tasks/taskList';
import { whenReadBack } from '@/sync/readBack';
import { noteDeleted, withoutDeleted } from './deletedTasks';
import { fileTask } from './heldTasks';
import { layQueuedOverHeld } from './queuedOverHeld';
import { adoptCreated } from './serviceIds';
import { dropChangesOf } from './taskQueue';

/** Takes in tasks that were pulled; `isWhole` when they are all that the service holds. */
export async function mergeTasks(
  updated: (Task | null)[],
  deletedIds: number[],
  isWhole: boolean,
): Promise<void> {
  await whenReadBack(useTaskListStore, useSubtaskStore);
  noteDeleted(deletedIds);
  dropChangesOf(deletedIds);
  const tasks = withoutDeleted(updated.filter((task) => task !== null).map(normalizeTaskFromApi));
  adoptCreated(tasks);

  // Steps and templates have places of their own; a pull names steps inside of their tasks.
  const rows = tasks.filter((task) => !task.parentId);
  const { replaceAllTasks, mergeIncrementalTasks } = useTaskListStore.getState();
  if (isWhole) replaceAllTasks(rows);
  else mergeIncrementalTasks(rows, deletedIds);

  holdChecklists(tasks, deletedIds);
  for (const task of tasks) if (task.parentId) fileTask(task);
  layQueuedOverHeld();
}

/** Puts the checklists that come inside of tasks in place of the device's. */
export function holdChecklists(tasks: readonly Task[], deletedIds: readonly number[] = []): void {
  const { subtasksByParentId, setManySubtasks } = useSubtaskStore.getState();
  const lists = changedChecklists(subtasksByParentId, tasks, deletedIds);
  for (const parentId in lists) lists[parentId] = withoutDeleted(lists[parentId] ?? []);
  setManySubtasks(lists);
}
