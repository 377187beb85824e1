import { mergeIncrementalTasks, type TaskLists } from '@/domain/tasks/mergeTaskLists';
import type { Task } from '@/domain/tasks/task';
import { findTask } from '@/domain/tasks/taskLists';
import { userStore } from '@/store/userStore';
import { createTaskListActions, type TaskListActions } from './taskListActions';
import { initialState, type TaskListData } from './taskListData';

export { initialState } from './taskListData';

export type TaskListState = TaskListData & TaskListActions;

/**
 * The device's copy of the user's tasks. What the service has not confirmed yet survives every refresh, and a task
 * is in the open or the finished list as its status says.
 */
export const useTaskListStore = userStore<TaskListState>(
  (set, get) => ({ ...initialState, ...createTaskListActions(set, get) }),
  {
    name: 'task-list-store',
    fields: ['incompleteTasks', 'completedTasks', 'recurringTasks', 'lastSyncAt'],
    merge: underNewerTasks,
  },
);

export const useIncompleteTasks = (): Task[] => useTaskListStore((state) => state.incompleteTasks);
export const useCompletedTasks = (): Task[] => useTaskListStore((state) => state.completedTasks);

/** A task of the open or the finished list, found without going through them. */
export function findListedTask(id: number): Task | undefined {
  const { incompleteTasks, completedTasks } = useTaskListStore.getState();
  return findTask(incompleteTasks, id) ?? findTask(completedTasks, id);
}

const actions = pickActions(useTaskListStore.getState());

/** The same object each time; it does not subscribe. */
export const useTaskListActions = (): TaskListActions => actions;

/** What came into the store before it was read back must not go again. */
function underNewerTasks(stored: Partial<TaskListState>, state: TaskListState): Partial<TaskListState> {
  const newer = [...state.incompleteTasks, ...state.completedTasks];
  if (newer.length === 0) return stored;
  let lists = stored as TaskLists;
  mergeIncrementalTasks(
    (merged) => {
      lists = merged;
    },
    () => lists,
    newer,
    [],
  );
  return { ...stored, ...lists };
}

function pickActions(state: TaskListState): TaskListActions {
  return {
    setInitialized: state.setInitialized,
    setHasHydrated: state.setHasHydrated,
    updateLastSyncAt: state.updateLastSyncAt,
    setIncompleteTasks: state.setIncompleteTasks,
    addIncompleteTask: state.addIncompleteTask,
    updateIncompleteTask: state.updateIncompleteTask,
    removeIncompleteTask: state.removeIncompleteTask,
    removeTaskById: state.removeTaskById,
    setCompletedTasks: state.setCompletedTasks,
    appendCompletedTasks: state.appendCompletedTasks,
    clearCompletedTasks: state.clearCompletedTasks,
    moveTaskToCompleted: state.moveTaskToCompleted,
    moveTaskToIncomplete: state.moveTaskToIncomplete,
    updateCompletedTask: state.updateCompletedTask,
    upsertTask: state.upsertTask,
    updateTaskPepTalks: state.updateTaskPepTalks,
    getFilteredIncompleteTasks: state.getFilteredIncompleteTasks,
    mergeIncrementalTasks: state.mergeIncrementalTasks,
    replaceAllTasks: state.replaceAllTasks,
    clearAll: state.clearAll,
    setRecurringTasks: state.setRecurringTasks,
    removeRecurringTask: state.removeRecurringTask,
  };
}
