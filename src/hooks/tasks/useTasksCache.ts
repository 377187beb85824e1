// Nobody calls it yet: it is for a list that asks for pages of tasks, and has to go on without a network.

import { filterTasksOffline, paginateTasksOffline, sortTasksOffline } from '@/domain/tasks/offlineTasks';
import type { Task } from '@/domain/tasks/task';
import { sortByCompletedTime, sortByDueDate } from '@/domain/tasks/taskOrder';
import { PAGE_SIZE, type TaskQuery } from '@/domain/tasks/taskQuery';
import { useTaskListStore } from '@/store/tasks/taskList';

/** A page of the held tasks that answer a query; null when there are none, and for checklists. */
async function loadFromCache(
  query: TaskQuery,
  page: number,
  referenceDate: Date,
): Promise<{ tasks: Task[]; hasMore: boolean } | null> {
  if (query.parentId != null) return null;
  const { incompleteTasks, completedTasks } = useTaskListStore.getState();
  const held = [...sortByDueDate(incompleteTasks), ...sortByCompletedTime(completedTasks)];
  const matching = filterTasksOffline(held, { ...query, parentId: null }, referenceDate);
  const sorted = sortTasksOffline(matching, query.sortBy, query.sortOrder);
  const { pageItems, hasMore } = paginateTasksOffline(sorted, page, query.limit ?? PAGE_SIZE);
  return pageItems.length > 0 ? { tasks: pageItems, hasMore } : null;
}

/** The store holds every change by the time that anybody could report it here. */
const isHeld = async (..._change: unknown[]): Promise<void> => {};

const cache = {
  loadFromCache,
  saveToCache: isHeld,
  addTaskToCache: isHeld,
  removeTaskFromCache: isHeld,
  updateTaskStatusInCache: isHeld,
  updateTaskInCache: isHeld,
};

/** Answers task queries while the service can't. */
export const useTasksCache = () => cache;
