import { normalizeTaskTimeFields } from './normalizeTask';
import { isFinished, type Task } from './task';
import { findSameTask, findTask } from './taskLists';
import { mergeTaskWithLww, unlessSame, unlessSameList } from './taskMerge';
import { sortByCompletedTime, sortByDueDate } from './taskOrder';

export interface TaskLists {
  incompleteTasks: Task[];
  completedTasks: Task[];
}

type SetLists = (lists: TaskLists) => void;
type GetLists = () => TaskLists;

export interface MergeOptions {
  /** The tasks are all that the service holds: confirmed tasks that they do not name go. */
  isFullSync?: boolean;
}

/** Folds changes from the service into the lists, in one pass and one update. */
export function mergeIncrementalTasks(
  set: SetLists,
  get: GetLists,
  tasks: readonly Task[],
  deletedIds: readonly number[],
  { isFullSync = false }: MergeOptions = {},
): void {
  const { incompleteTasks, completedTasks } = get();
  const deleted = new Set(deletedIds);
  const named = isFullSync && tasks.length > 0 ? new Set(tasks.map((task) => task.id)) : null;
  const merged = new MergedTasks();
  const stays = (task: Task) =>
    !deleted.has(task.id) &&
    !merged.replaces(task) &&
    (!named || !task.id || !!task._isOptimistic || named.has(task.id));

  for (const raw of tasks) {
    const task = asHeld(raw);
    const held = findTask(incompleteTasks, task.id) ?? findTask(completedTasks, task.id);
    const existing = merged.get(task.id) ?? (held && stays(held) ? held : undefined);
    merged.put(existing ? mergeTaskWithLww(existing, task) : task);
  }
  set(sortedLists(get(), merged.newestFirst(), incompleteTasks.filter(stays), completedTasks.filter(stays)));
}

/** Puts the service's complete set in place of the lists; what it has not confirmed yet stays. */
export function replaceAllTasks(set: SetLists, get: GetLists, tasks: readonly Task[]): void {
  const { incompleteTasks, completedTasks } = get();
  const merged = new MergedTasks();
  for (const local of [...incompleteTasks, ...completedTasks]) {
    if (!local._isOptimistic) continue;
    const match = findSameTask(tasks, local);
    merged.put(match ? mergeTaskWithLww(local, asHeld(match)) : local);
  }
  const others = tasks
    .filter((task) => !merged.replaces(task))
    .map((task) => {
      const held = findTask(incompleteTasks, task.id) ?? findTask(completedTasks, task.id);
      return unlessSame(held, asHeld(task));
    });
  set(sortedLists(get(), [...merged.newestFirst(), ...others], [], []));
}

/** The results of a merge so far. Each takes the place of every entry with its id or its client id. */
class MergedTasks {
  private readonly byId = new Map<number, Task>();
  private readonly idByClientId = new Map<string, number>();

  get(id: number): Task | undefined {
    return this.byId.get(id);
  }

  put(task: Task): void {
    const twinId = task.clientId ? this.idByClientId.get(task.clientId) : undefined;
    if (twinId !== undefined) this.byId.delete(twinId);
    // Taken out first, so that the map's order stays the order of merging.
    this.byId.delete(task.id);
    this.byId.set(task.id, task);
    if (task.clientId) this.idByClientId.set(task.clientId, task.id);
  }

  replaces({ id, clientId }: Task): boolean {
    return this.byId.has(id) || (!!clientId && this.idByClientId.has(clientId));
  }

  newestFirst(): Task[] {
    return [...this.byId.values()].reverse();
  }
}

function sortedLists(held: TaskLists, merged: Task[], incomplete: Task[], completed: Task[]): TaskLists {
  const open = [...merged.filter((task) => !isFinished(task.status)), ...incomplete];
  const finished = [...merged.filter((task) => isFinished(task.status)), ...completed];
  return {
    incompleteTasks: unlessSameList(held.incompleteTasks, sortByDueDate(open)),
    completedTasks: unlessSameList(held.completedTasks, sortByCompletedTime(finished)),
  };
}

/** The service's record as the lists hold it, with its steps counted. */
function asHeld(served: Task): Task {
  const task = normalizeTaskTimeFields(served);
  const { subtasks } = task;
  if (!subtasks) return task;
  const subTasks = subtasks.length;
  const completedSubTasks = subtasks.filter((subtask) => subtask.status === 'COMPLETED').length;
  const counted = task._count;
  if (counted?.subTasks === subTasks && counted.completedSubTasks === completedSubTasks) return task;
  return { ...task, _count: { subTasks, completedSubTasks } };
}
