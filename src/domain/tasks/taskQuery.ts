import type { Task, TaskPriority, TaskStatus } from './task';

/** What a task list asks for. The service reads the first part; the device answers all of it from what it holds. */
export interface TaskQuery {
  /** One status, or several joined by commas. */
  status?: string;
  /** From 1. */
  page?: number;
  limit?: number;
  /** A task's id for its subtasks, null for top-level tasks, absent for any. */
  parentId?: number | null;
  recurrenceMasterId?: number | null;
  sortBy?: TaskSortField;
  sortOrder?: 'asc' | 'desc';

  search?: string;
  priority?: TaskPriority;
  /** Due on that day. */
  dueAt?: string;
  /** Due between two dates joined by a comma. */
  dueAtRange?: string;
  todayDate?: string;
  todayTimezone?: string;
  timeRange?: TaskTimeRange;
  timeRangeTimezone?: string;
  isRecurring?: boolean;
}

export type TaskSortField = 'dueAt' | 'completedAt' | 'createdAt' | 'priority' | 'updatedAt';
type TaskTimeRange = 'recent_7_days' | 'recent_30_days' | 'this_week' | 'this_month';

export type TaskFilterType = 'RECURRING' | 'TODAY' | 'THIS_WEEK' | 'ALL' | TaskStatus;

/** A page of the service's task list; more follow while `page` is below `totalPages`. */
export interface TaskPage {
  tasks: Task[];
  pagination: { page: number; totalPages: number };
}

export const PAGE_SIZE = 20;
export const ALL_STATUSES: readonly TaskStatus[] = ['PENDING', 'IN_PROGRESS', 'COMPLETED', 'CANCELLED'];

export function getTaskFilterType(query: TaskQuery): TaskFilterType {
  const { status = '' } = query;
  if (query.isRecurring) return 'RECURRING';
  if (query.todayDate) return 'TODAY';
  if (query.timeRange === 'this_week') return 'THIS_WEEK';
  if (ALL_STATUSES.includes(status as TaskStatus)) return status as TaskStatus;
  const asksForOpen = status.includes('PENDING') || status.includes('IN_PROGRESS');
  return status.includes('COMPLETED') && !asksForOpen ? 'COMPLETED' : 'ALL';
}

export const isCompletedOnlyFilter = (query: TaskQuery): boolean => getTaskFilterType(query) === 'COMPLETED';

export function normalizeStatuses(text: string): TaskStatus[] {
  const asked = text.split(',').map((part) => part.trim().toUpperCase());
  const known = asked.filter((part): part is TaskStatus => ALL_STATUSES.includes(part as TaskStatus));
  return [...new Set(known)];
}

export const sanitizeCacheKeyPart = (text: string): string => text.replace(/[^\w-]/g, '_');

/** Under which key the answer to a top-level query may be kept; null for one that is not kept. */
export function buildFilterCacheKey(query: TaskQuery): string | null {
  const { parentId, todayDate, todayTimezone, timeRange, timeRangeTimezone } = query;
  if (parentId != null) return null;
  if (todayDate) return `today_${todayDate}_${sanitizeCacheKeyPart(todayTimezone || 'default')}`;
  if (timeRange) return `time_${timeRange}_${sanitizeCacheKeyPart(timeRangeTimezone || 'default')}`;
  const statuses = normalizeStatuses(query.status ?? '');
  return statuses.length > 0 ? `status_${statuses.join('_')}` : null;
}
