/*
 * Builds the actions that change the task lists, given the store's `set` and `get`. Most changes
 * are computed inside `set` from the data of that moment, and lists that change together are set
 * together, so nobody sees a task in both or in neither. Refreshes work around tasks flagged
 * `_isOptimistic`: those are gathered from both lists first, and the service's copies of them are
 * left out. Single tasks go by their status through `upserted`, which also settles which of two
 * changes is the newer.
 */
import { type MergeOptions, mergeIncrementalTasks, replaceAllTasks } from '@/domain/tasks/mergeTaskLists';
import { isFinished, type PepTalks, type Task, type TaskStatus } from '@/domain/tasks/task';
import { getFilteredIncompleteTasks } from '@/domain/tasks/taskFilters';
import {
  dedupeByIdOrClientId,
  findSameTask,
  findTask,
  putFirst,
  removeFromList,
  replaceInList,
  upsertIntoList,
} from '@/domain/tasks/taskLists';
import { winsOver } from '@/domain/tasks/taskMerge';
import type { TaskFilterType } from '@/domain/tasks/taskQuery';
import { clock } from '@/platform/clock';
import { initialState, type TaskListData } from './taskListData';

export interface TaskListActions {
  setInitialized(isInitialized: boolean): void;
  setHasHydrated(hasHydrated: boolean): void;
  updateLastSyncAt(): void;

  /** Replaces the open list, but for tasks that the service has not confirmed yet. */
  setIncompleteTasks(tasks: Task[]): void;
  addIncompleteTask(task: Task): void;
  updateIncompleteTask(id: number, task: Task): void;
  removeIncompleteTask(id: number): void;

  /** Replaces the finished list, but for tasks that the service has not confirmed yet. */
  setCompletedTasks(tasks: Task[], hasMore: boolean, page: number): void;
  /**
   * Adds a further page behind the loaded ones and skips tasks that are already held.
   */
  appendCompletedTasks(tasks: Task[], hasMore: boolean, page: number): void;
  /**
   * Keeps the unconfirmed tasks and resets the paging, so that loading starts from the beginning.
   */
  clearCompletedTasks(): void;
  updateCompletedTask(id: number, task: Task): void;

  /** Removes a task from the open, the finished and the repeating ones. */
  removeTaskById(id: number): void;
  setRecurringTasks(tasks: Task[]): void;
  removeRecurringTask(id: number): void;
  moveTaskToCompleted(id: number): void;
  /**
   * Does nothing when the task is not in the finished list.
   */
  moveTaskToIncomplete(id: number, status: TaskStatus): void;
  /** Merges a task into the list that its status calls for, and takes it out of the other. */
  upsertTask(task: Task): void;
  updateTaskPepTalks(id: number, pepTalks: PepTalks): void;

  getFilteredIncompleteTasks(
    filter: TaskFilterType,
    todayDate?: string | null,
    timeZone?: string | null,
    dayStartMinute?: number,
  ): Task[];
  mergeIncrementalTasks(tasks: readonly Task[], deletedIds: readonly number[], options?: MergeOptions): void;
  replaceAllTasks(tasks: readonly Task[]): void;
  clearAll(): void;
}

type SetData = (change: Partial<TaskListData> | ((data: TaskListData) => Partial<TaskListData>)) => void;

export function createTaskListActions(set: SetData, get: () => TaskListData): TaskListActions {
  return {
    setInitialized: (isInitialized) => set({ isInitialized }),
    setHasHydrated: (hasHydrated) => set({ hasHydrated }),
    updateLastSyncAt: () => set({ lastSyncAt: clock.now() }),

    setIncompleteTasks: (tasks) =>
      set((data) => {
        // Taken from both lists, because a task ticked here may still come back as open in the
        // answer. With 2 finished and unconfirmed, an incoming open 2 is dropped.
        const unconfirmed = unconfirmedOf(data);
        const open = withoutThose(tasks, unconfirmed).filter(isOpen);
        // Unconfirmed finished tasks need no place here: they stay in `completedTasks`, which this
        // change leaves alone.
        return { incompleteTasks: [...unconfirmed.filter(isOpen), ...open] };
      }),
    addIncompleteTask(task) {
      if (task.status === 'COMPLETED') return;
      // Older copies under the same id or `clientId` go first, so the task is listed once, at the
      // front.
      set((data) => ({ incompleteTasks: putFirst(dedupeByIdOrClientId(data.incompleteTasks, task), task) }));
    },
    // The `id` given here replaces the one inside `task`.
    updateIncompleteTask: (id, task) =>
      set((data) => ({ incompleteTasks: upsertIntoList(data.incompleteTasks, { ...task, id }) })),
    removeIncompleteTask: (id) => set((data) => ({ incompleteTasks: withoutId(data.incompleteTasks, id) })),

    setCompletedTasks: (tasks, completedHasMore, completedPage) =>
      set((data) => {
        // An unconfirmed task that was reopened sits in the open list, and it too must keep its
        // finished copy out of the new page.
        const unconfirmed = unconfirmedOf(data);
        const finished = unconfirmed.filter((task) => isFinished(task.status));
        return {
          completedTasks: [...finished, ...withoutThose(tasks, unconfirmed)],
          completedHasMore,
          completedPage,
        };
      }),
    appendCompletedTasks: (tasks, completedHasMore, completedPage) =>
      set((data) => {
        // Two checks are needed: the first keeps out tasks that are unconfirmed in either list,
        // the second those that an earlier page brought. With 2 and 6 held, a page of 6 and 7 adds
        // only 7.
        const further = withoutThose(tasks, unconfirmedOf(data)).filter(
          (task) => !findSameTask(data.completedTasks, task),
        );
        return { completedTasks: [...data.completedTasks, ...further], completedHasMore, completedPage };
      }),
    clearCompletedTasks: () =>
      set((data) => ({
        completedTasks: data.completedTasks.filter((task) => task._isOptimistic),
        completedPage: 0,
        completedHasMore: true,
      })),
    updateCompletedTask: (id, task) =>
      set((data) => ({ completedTasks: upsertIntoList(data.completedTasks, { ...task, id }) })),

    removeTaskById: (id) =>
      set((data) => ({
        incompleteTasks: withoutId(data.incompleteTasks, id),
        completedTasks: withoutId(data.completedTasks, id),
        recurringTasks: withoutId(data.recurringTasks, id),
      })),
    setRecurringTasks: (recurringTasks) => set({ recurringTasks }),
    removeRecurringTask: (id) => set((data) => ({ recurringTasks: withoutId(data.recurringTasks, id) })),
    moveTaskToCompleted: (id) =>
      set((data) => {
        // Looks only in the open list, so a second call for the same task returns the data as it
        // is and leaves the first completion time alone.
        const task = findTask(data.incompleteTasks, id);
        if (!task) return data;
        // Read once, so that the three times are exactly equal.
        const now = timeNow();
        const completed = { completedAt: now, updatedAt: now, clientUpdatedAt: now };
        // The new fields come after `...task` and so replace its own; the rest, `_isOptimistic`
        // included, stays as it was.
        return {
          incompleteTasks: withoutId(data.incompleteTasks, id),
          completedTasks: putFirst(data.completedTasks, { ...task, status: 'COMPLETED', ...completed }),
        };
      }),
    moveTaskToIncomplete: (id, status) =>
      set((data) => {
        const task = findTask(data.completedTasks, id);
        if (!task) return data;
        const now = timeNow();
        // An open task has no completion time, so it is cleared along with the change of status.
        const reopened = { completedAt: null, updatedAt: now, clientUpdatedAt: now };
        return {
          completedTasks: withoutId(data.completedTasks, id),
          incompleteTasks: putFirst(data.incompleteTasks, { ...task, status, ...reopened }),
        };
      }),
    upsertTask: (task) => set((data) => upserted(data, task)),
    updateTaskPepTalks: (id, pepTalks) =>
      set((data) => {
        // Whatever is not in the open list is looked up in the finished one; if it is missing
        // there too, nothing changes.
        const list = findTask(data.incompleteTasks, id) ? 'incompleteTasks' : 'completedTasks';
        const task = findTask(data[list], id);
        if (!task) return data;
        // A language that is given replaces its earlier talks as a whole, and the other languages
        // stay.
        const updated = { ...task, pepTalks: { ...task.pepTalks, ...pepTalks } };
        return { [list]: replaceInList(data[list], task, updated) };
      }),

    // The call on the right is the imported function, since a property of this object does not
    // shadow it. The same goes for the two merging actions below.
    getFilteredIncompleteTasks: (...filter) => getFilteredIncompleteTasks(get().incompleteTasks, ...filter),
    mergeIncrementalTasks: (tasks, deletedIds, options) =>
      mergeIncrementalTasks(set, get, tasks, deletedIds, options),
    replaceAllTasks: (tasks) => replaceAllTasks(set, get, tasks),
    // The data is merged into the state, so the actions stay. Both flags, `hasHydrated` included,
    // go back to false.
    clearAll: () => set(initialState),
  };
}

/**
 * Keeps a task in one list only. The target follows from the status, and the other list is
 * searched for a copy that may be newer. For a finished task held since minute 30 and unconfirmed,
 * an open answer from minute 20 loses and is merged where the task already is; one from minute 30
 * wins and moves it.
 */
function upserted(data: TaskListData, task: Task): Partial<TaskListData> {
  const [target, other] = isFinished(task.status)
    ? (['completedTasks', 'incompleteTasks'] as const)
    : (['incompleteTasks', 'completedTasks'] as const);
  const held = findSameTask(data[other], task);
  // A late answer to an earlier change must not undo a newer one, such as a tick.
  if (held && !winsOver(task, held)) {
    // The losing answer is still merged into the held task, as it can bring news such as
    // `serverUpdatedAt`.
    return {
      [other]: upsertIntoList(data[other], task),
      [target]: dedupeByIdOrClientId(data[target], task),
    };
  }
  return {
    [other]: dedupeByIdOrClientId(data[other], task),
    [target]: upsertIntoList(data[target], task),
  };
}

const isOpen = (task: Task) => task.status === 'PENDING' || task.status === 'IN_PROGRESS';
const timeNow = () => new Date(clock.now()).toISOString();

/** The tasks that the service has not confirmed yet. */
const unconfirmedOf = ({ incompleteTasks, completedTasks }: TaskListData) =>
  [...incompleteTasks, ...completedTasks].filter((task) => task._isOptimistic);

/**
 * Tasks can match by `clientId` too, so one created here under a temporary id is recognised in the
 * service's copy.
 */
const withoutThose = (tasks: Task[], held: Task[]) => tasks.filter((task) => !findSameTask(held, task));

/**
 * Repeats until no task with the id is left, so it relies on `removeFromList` dropping the one
 * found. Without a match the same array comes back, and selectors of that list see no change.
 */
function withoutId(list: Task[], id: number): Task[] {
  const task = findTask(list, id);
  return task ? withoutId(removeFromList(list, task), id) : list;
}
