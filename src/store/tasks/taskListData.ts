import type { Task } from '@/domain/tasks/task';

export interface TaskListData {
  /** Top-level tasks that are open. */
  incompleteTasks: Task[];
  /** Completed and cancelled tasks, newest first, as far as their pages were loaded. */
  completedTasks: Task[];
  /** The last page of finished tasks that was loaded. */
  completedPage: number;
  completedHasMore: boolean;
  /** The templates of repeating tasks. */
  recurringTasks: Task[];
  /** A first list was loaded in this run. */
  isInitialized: boolean;
  /** The stored lists have been read back. */
  hasHydrated: boolean;
  /** When the open list was last loaded from the service, in milliseconds. */
  lastSyncAt: number | null;
}

export const initialState: TaskListData = {
  incompleteTasks: [],
  completedTasks: [],
  completedPage: 0,
  completedHasMore: true,
  recurringTasks: [],
  isInitialized: false,
  hasHydrated: false,
  lastSyncAt: null,
};
