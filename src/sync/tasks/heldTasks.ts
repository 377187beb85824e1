import type { Task } from '@/domain/tasks/task';
import { findSameTask, upsertIntoList } from '@/domain/tasks/taskLists';
import { mergeTaskWithLww } from '@/domain/tasks/taskMerge';
import { findSubtask, useSubtaskStore } from '@/store/tasks/subtasks';
import { useTaskListStore } from '@/store/tasks/taskList';
import { isDeleted, noteDeleted } from './deletedTasks';

type TaskKey = Pick<Task, 'id'> & Partial<Pick<Task, 'clientId' | 'parentId'>>;

/** A task wherever the device holds it: in a list, among the repeating ones or as a step of another. */
export function findHeldTask(task: TaskKey): Task | undefined {
  const { incompleteTasks, completedTasks, recurringTasks } = useTaskListStore.getState();
  const key = { id: task.id, clientId: task.clientId };
  return (
    findSameTask(incompleteTasks, key) ??
    findSameTask(completedTasks, key) ??
    findSameTask(recurringTasks, key) ??
    findStep(task)
  );
}

/**
 * Puts a task where it belongs: a step into its parent's checklist, a template among the repeating tasks, any other
 * into the list that its status calls for. One that was deleted meanwhile stays away.
 */
export function fileTask(task: Task): void {
  const { recurringTasks, setRecurringTasks, upsertTask } = useTaskListStore.getState();
  if (isDeleted(task)) {
    forgetTask(task);
  } else if (task.parentId) {
    const held = findStep(task);
    dropFromLists(task);
    // The store lays whatever comes last over a step; a late answer to an earlier change is not the newest.
    useSubtaskStore.getState().upsertSubtask(task.parentId, held ? mergeTaskWithLww(held, task) : task);
  } else if (task.isRecurrenceTemplate) {
    setRecurringTasks(upsertIntoList(recurringTasks, task));
  } else {
    upsertTask(task);
  }
}

/** Removes a deleted task everywhere; no late answer brings it back. */
export function forgetTask(...tasks: TaskKey[]): void {
  for (const task of tasks) {
    noteDeleted([task.id, task.clientId]);
    dropFromLists(task);
    const step = findStep(task);
    if (step) useSubtaskStore.getState().removeSubtaskById(step.id);
  }
}

/** Takes a deleted step out of its parent's count, which the service tells anew only with some later pull. */
export function uncountStep({ parentId, status }: Task): void {
  const parent = parentId ? findHeldTask({ id: parentId }) : undefined;
  const { subTasks = 0, completedSubTasks = 0 } = parent?._count ?? {};
  if (!parent || subTasks === 0) return;
  const isDone = status === 'COMPLETED';
  const _count = {
    subTasks: subTasks - 1,
    completedSubTasks: Math.max(0, completedSubTasks - Number(isDone)),
  };
  fileTask({ ...parent, _count });
}

/** The lists may hold it under its id, and another copy under its client id. */
function dropFromLists({ id, clientId }: TaskKey): void {
  const lists = useTaskListStore.getState();
  for (const list of [lists.incompleteTasks, lists.completedTasks, lists.recurringTasks]) {
    for (const key of [{ id }, { id: 0, clientId }]) {
      const held = findSameTask(list, key);
      if (held) lists.removeTaskById(held.id);
    }
  }
}

function findStep({ id, clientId, parentId }: TaskKey): Task | undefined {
  if (!parentId) return findSubtask(id)?.subtask;
  const steps = useSubtaskStore.getState().subtasksByParentId[parentId];
  return steps?.find((step) => step.id === id || (!!clientId && step.clientId === clientId));
}
