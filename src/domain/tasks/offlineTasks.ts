import { toLocalTimeText } from '@/domain/time/convertTime';
import {
  convertToTimezoneDayStart,
  endOfDay,
  getEndOfMonthInTimezone,
  getEndOfWeekInTimezone,
  getStartOfMonthInTimezone,
  getStartOfWeekInTimezone,
  getTodayReferenceDate,
  isSameDay,
  isWithinRange,
  movedBy,
  startOfDay,
  toDate,
} from '@/domain/time/dayStart';
import { getUserTimezone } from '@/domain/time/userTimezone';
import { normalizeTime } from '@/domain/time/wallTime';
import { isFinished, PRIORITY_WEIGHT, type Task } from './task';
import type { TaskQuery, TaskSortField } from './taskQuery';

type Keeps = (task: Task) => boolean;

/** The tasks that a query asks for, from those that the device holds. */
export function filterTasksOffline(tasks: readonly Task[], query: TaskQuery, now: Date): Task[] {
  const conditions = [
    byParent(query),
    byStatus(query),
    byPriority(query),
    bySearch(query),
    byDueDay(query),
    byDueRange(query),
    byToday(query, now),
    byTimeRange(query, now),
  ].filter((condition) => condition !== null);
  return tasks.filter((task) => conditions.every((keeps) => keeps(task)));
}

/** Equal tasks keep their order; undated ones come last when ascending, first when descending. */
export function sortTasksOffline(
  tasks: Task[],
  sortBy?: TaskSortField | null,
  sortOrder: 'asc' | 'desc' = 'asc',
): Task[] {
  if (!sortBy) return tasks;
  const direction = sortOrder === 'desc' ? -1 : 1;
  const rankOf = (task: Task) =>
    sortBy === 'priority' ? PRIORITY_WEIGHT[task.priority] : (timeTextOf(task, sortBy) ?? UNDATED);
  return tasks
    .map((task) => ({ task, rank: rankOf(task) }))
    .sort((a, b) => (a.rank === b.rank ? 0 : a.rank < b.rank ? -direction : direction))
    .map(({ task }) => task);
}

/** Behind every time. */
const UNDATED = '~';

export function paginateTasksOffline(
  tasks: readonly Task[],
  page: number,
  size: number,
): { pageItems: Task[]; hasMore: boolean } {
  const end = Math.max(page, 1) * size;
  return { pageItems: tasks.slice(end - size, end), hasMore: end < tasks.length };
}

/** Whether a task belongs to a day: due, completed or classed there, or late and still open. */
export function matchesTodayFilter(task: Task, referenceDay: Date): boolean {
  const { timeCategory } = task;
  if (timeCategory?.isDueToday || timeCategory?.wasCompletedToday) return true;
  const due = dateOf(task, 'dueAt');
  const completed = dateOf(task, 'completedAt');
  if (due && isSameDay(due, referenceDay)) return true;
  if (completed && isSameDay(completed, referenceDay)) return true;
  return !!due && due < startOfDay(referenceDay) && !isFinished(task.status);
}

export function matchesTimeRange(
  task: Task,
  timeRange: string | undefined,
  referenceDate: Date,
  timeZone?: string | null,
): boolean {
  return !timeRange || inTimeRange(timeRange, referenceDate, timeZone)(task);
}

function inTimeRange(timeRange: string, referenceDate: Date, timeZone?: string | null): Keeps {
  const zone = timeZone?.trim() || getUserTimezone();
  const today = convertToTimezoneDayStart(referenceDate, zone);
  const window = windowOf(timeRange, today);
  return (task) => {
    const dates = [dateOf(task, 'dueAt'), dateOf(task, 'startAt'), dateOf(task, 'completedAt')].filter(
      (date) => date !== null,
    );
    if (dates.length === 0) return false;
    const { timeCategory } = task;
    const isOfWeek = !!timeCategory?.isDueThisWeek || !!timeCategory?.wasCompletedThisWeek;
    if (!window || (timeRange === 'this_week' && isOfWeek)) return true;
    return dates.some((date) => isWithinRange(date, window.start, window.end));
  };
}

/** The bounds of a range around a day of the user's; null for a range that the device does not know. */
function windowOf(timeRange: string, today: Date): { start: Date; end: Date } | null {
  switch (timeRange) {
    case 'recent_7_days':
      return { start: movedBy(today, -7), end: endOfDay(today) };
    case 'recent_30_days':
      return { start: movedBy(today, -30), end: endOfDay(today) };
    case 'this_week':
      return { start: getStartOfWeekInTimezone(today), end: getEndOfWeekInTimezone(today) };
    case 'this_month':
      return { start: getStartOfMonthInTimezone(today), end: getEndOfMonthInTimezone(today) };
    default:
      return null;
  }
}

function byParent({ parentId }: TaskQuery): Keeps | null {
  if (parentId === undefined) return null;
  return (task) => (task.parentId ?? null) === parentId;
}

function byStatus({ status }: TaskQuery): Keeps | null {
  if (!status) return null;
  const asked = new Set(status.split(',').map((part) => part.trim().toUpperCase()));
  return (task) => asked.has(task.status);
}

function byPriority({ priority }: TaskQuery): Keeps | null {
  return priority ? (task) => task.priority === priority : null;
}

function bySearch({ search }: TaskQuery): Keeps | null {
  return search ? matchesSearch(search.toLowerCase()) : null;
}

/** Whether a task's title or description contains a term, which is given in lower case. */
export function matchesSearch(term: string): Keeps {
  return ({ title, description }) =>
    (title ?? '').toLowerCase().includes(term) || (description ?? '').toLowerCase().includes(term);
}

function byDueDay({ dueAt }: TaskQuery): Keeps | null {
  if (!dueAt) return null;
  const day = toDate(dueAt);
  return (task) => {
    const due = dateOf(task, 'dueAt');
    return !!day && !!due && isSameDay(due, day);
  };
}

function byDueRange({ dueAtRange }: TaskQuery): Keeps | null {
  const [first, last] = (dueAtRange ?? '').split(',').map((part) => toDate(part.trim()));
  if (!first || !last) return null;
  const start = startOfDay(first);
  const end = endOfDay(last);
  return (task) => {
    const due = dateOf(task, 'dueAt');
    return !!due && isWithinRange(due, start, end);
  };
}

function byToday(query: TaskQuery, now: Date): Keeps | null {
  if (!query.todayDate) return null;
  const day = getTodayReferenceDate(query, now);
  return (task) => matchesTodayFilter(task, day);
}

function byTimeRange({ timeRange, timeRangeTimezone }: TaskQuery, now: Date): Keeps | null {
  return timeRange ? inTimeRange(timeRange, now, timeRangeTimezone) : null;
}

const LOCAL_COPIES = {
  dueAt: 'dueAtLocal',
  startAt: 'startAtLocal',
  completedAt: 'completedAtLocal',
  createdAt: 'createdAtLocal',
  updatedAt: 'updatedAtLocal',
} as const satisfies Partial<Record<keyof Task, keyof Task>>;

/** A task's date from its wall-clock copy, else from the service's instant. */
function dateOf(task: Task, field: keyof typeof LOCAL_COPIES): Date | null {
  return toDate(task[LOCAL_COPIES[field]] || task[field]);
}

/** The same as text: wall times compare so, and a date for each task costs a phone more than all the rest. */
const timeTextOf = (task: Task, field: keyof typeof LOCAL_COPIES): string | null =>
  normalizeTime(task[LOCAL_COPIES[field]]) ?? toLocalTimeText(task[field]);
