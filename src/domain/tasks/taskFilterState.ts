import { getUserTimezone } from '@/domain/time/userTimezone';
import type { MessageKey } from '@/i18n';
import type { LocalTaskFilters } from './locallyFiltered';
import type { TaskPriority } from './task';
import type { TaskQuery, TaskSortField } from './taskQuery';

export type StatusFilter =
  '' | 'PENDING,IN_PROGRESS' | 'PENDING' | 'IN_PROGRESS' | 'COMPLETED' | 'CANCELLED' | 'THIS_WEEK' | 'TODAY';
export type PriorityFilter = '' | TaskPriority;
export type SortOrderFilter = keyof typeof SORT_ORDER_LABELS;

/** How the task list is filtered; an empty text is no filter. */
export interface TaskFilters extends LocalTaskFilters {
  search: string;
  status: StatusFilter;
  priority: PriorityFilter;
  isRecurringOnly: boolean;
  sortOrder: SortOrderFilter;
}

export const DEFAULT_SORT: SortOrderFilter = 'dueAt_asc';

export const NO_FILTERS: TaskFilters = {
  search: '',
  status: '',
  priority: '',
  category: '',
  projectId: null,
  isRecurringOnly: false,
  sortOrder: DEFAULT_SORT,
};

/** What somebody sees who opens their tasks. */
export const FIRST_FILTERS: TaskFilters = { ...NO_FILTERS, status: 'TODAY' };

/** The query of a set of filters on that day of the user's. There is no second way to build one, so that equal filters load nothing twice. */
export function taskQueryOf(
  { search, status, priority, isRecurringOnly, sortOrder }: TaskFilters,
  today: string,
): TaskQuery {
  return {
    ...(search && { search }),
    ...(priority && { priority }),
    ...(isRecurringOnly && { isRecurring: true }),
    ...sortOf(status === 'COMPLETED' ? 'completedAt_desc' : sortOrder),
    ...rangeOf(status, today),
  };
}

function sortOf(sortOrder: string): TaskQuery {
  if (!sortOrder) return {};
  const [sortBy, direction] = sortOrder.split('_') as [TaskSortField, 'asc' | 'desc'];
  return { sortBy, sortOrder: direction };
}

function rangeOf(status: StatusFilter, today: string): TaskQuery {
  if (status === 'THIS_WEEK') return { timeRange: 'this_week', timeRangeTimezone: getUserTimezone() };
  if (status === 'TODAY') return { todayDate: today, todayTimezone: getUserTimezone() };
  return status ? { status } : {};
}

/** Whether a list shows less than the two that everybody starts with, today's tasks and all. The order doesn't count. */
export const isNarrowed = (
  { search, status, priority, isRecurring, timeRange }: TaskQuery,
  { category, projectId }: LocalTaskFilters,
): boolean => !!(search || status || priority || isRecurring || timeRange || category) || projectId !== null;

export const hasActiveFilters = (filters: TaskFilters): boolean =>
  isNarrowed(taskQueryOf(filters, ''), filters) ||
  !!filters.status ||
  !['', DEFAULT_SORT].includes(filters.sortOrder);

export const STATUS_FILTER_LABELS: Record<StatusFilter, MessageKey> = {
  '': 'tasks.filter.all_status',
  'PENDING,IN_PROGRESS': 'tasks.filter.unfinished_tasks',
  PENDING: 'tasks.filter.pending',
  IN_PROGRESS: 'tasks.filter.in_progress',
  COMPLETED: 'tasks.filter.completed',
  CANCELLED: 'tasks.filter.cancelled',
  THIS_WEEK: 'tasks.filter.this_week',
  TODAY: 'tasks.filter.today',
};

export const PRIORITY_FILTER_LABELS: Record<PriorityFilter, MessageKey> = {
  '': 'tasks.filter.all_priority',
  URGENT: 'tasks.priority.URGENT',
  HIGH: 'tasks.priority.HIGH',
  MEDIUM: 'tasks.priority.MEDIUM',
  LOW: 'tasks.priority.LOW',
};

export const SORT_ORDER_LABELS = {
  dueAt_asc: 'tasks.filter.sort_due_date',
  '': 'tasks.filter.sort_default',
  updatedAt_desc: 'tasks.filter.sort_updated_newest',
  updatedAt_asc: 'tasks.filter.sort_updated_oldest',
  createdAt_desc: 'tasks.filter.sort_created_newest',
  createdAt_asc: 'tasks.filter.sort_created_oldest',
} as const satisfies Record<string, MessageKey>;
