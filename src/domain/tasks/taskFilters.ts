import { byAge } from '@/domain/records/sortedBy';
import { getCurrentDayKey, movedBy, toDate, userClockAt } from '@/domain/time/dayStart';
import { formatMinutes, normalizeTime, toDayKey } from '@/domain/time/wallTime';
import { clock } from '@/platform/clock';
import { isLate, lastWholeDay } from './overdue';
import { isFinished, PRIORITY_WEIGHT, type Task } from './task';
import { sortByDueDate } from './taskOrder';
import type { TaskFilterType } from './taskQuery';

/**
 * The open tasks that a filter keeps, from those that the device holds. Steps of a checklist are no rows of a task
 * list. Without `todayDate` the day follows the zone and the day-start minute.
 */
export function getFilteredIncompleteTasks(
  tasks: Task[],
  filter: TaskFilterType,
  todayDate?: string | null,
  timeZone?: string | null,
  dayStartMinute = 0,
): Task[] {
  if (filter === 'RECURRING') return tasks;
  const kept = tasks.filter(keptBy(filter, todayDate, timeZone, dayStartMinute));
  if (filter !== 'TODAY') return sortByDueDate(kept);
  const { start } = computeTodayBoundaries(
    todayDate || getCurrentDayKey(timeZone, dayStartMinute),
    dayStartMinute,
  );
  return kept
    .map((task) => spanOf(task, start, dayStartMinute))
    .sort(inOrderOfDay)
    .map(({ task }) => task);
}

/** Which open tasks a filter keeps: for whoever counts them, without putting them in order. */
export function keptBy(
  filter: TaskFilterType,
  todayDate?: string | null,
  timeZone?: string | null,
  dayStartMinute = 0,
): (task: Task) => boolean {
  const time = userClockAt(clock.now(), timeZone, dayStartMinute);
  // Only the one that is asked for works out its days.
  const isOfFilter = {
    ALL: () => () => true,
    RECURRING: () => () => true,
    COMPLETED: () => () => false,
    CANCELLED: () => () => false,
    PENDING: () => (task: Task) => task.status === 'PENDING' && !isLate(task, time),
    IN_PROGRESS: () => (task: Task) => task.status === 'IN_PROGRESS',
    TODAY: () => isOfDay(todayDate || time.today, dayStartMinute),
    THIS_WEEK: () => isOfWeek(time.today, dayStartMinute),
  }[filter]();
  return (task) => !task.parentId && isOfFilter(task);
}

/** From the day's start to the last second before the next one, as texts that tasks' wall times compare with. */
export function computeTodayBoundaries(day: string, dayStartMinute = 0): { start: string; end: string } {
  if (dayStartMinute <= 0) return { start: `${day} 00:00:00`, end: `${day} 23:59:59` };
  return {
    start: `${day} ${formatMinutes(dayStartMinute)}:00`,
    end: `${daysLater(day, 1)} ${formatMinutes(dayStartMinute - 1)}:59`,
  };
}

interface Span {
  task: Task;
  start: string | null;
  due: string | null;
  isOverdue: boolean;
}

function isOfDay(day: string, dayStartMinute: number) {
  const { start, end } = computeTodayBoundaries(day, dayStartMinute);
  return (task: Task): boolean => {
    const span = spanOf(task, start, dayStartMinute);
    return span.isOverdue || touches(span, start, end) || (!span.due && !!span.start && span.start < start);
  };
}

/** The week ends on Sunday at midnight whatever the day-start minute. */
function isOfWeek(today: string, dayStartMinute: number) {
  const weekday = toDate(today)?.getDay() ?? 1;
  const monday = daysLater(today, -((weekday + 6) % 7));
  const { start } = computeTodayBoundaries(monday, dayStartMinute);
  const end = `${daysLater(monday, 6)} 23:59:59`;
  return (task: Task): boolean => {
    const span = spanOf(task, start, dayStartMinute);
    return span.isOverdue || touches(span, start, end);
  };
}

function spanOf(task: Task, windowStart: string, dayStartMinute: number): Span {
  let start = normalizeTime(task.startAtLocal) ?? normalizeTime(task.startAt);
  let due = normalizeTime(task.dueAtLocal) ?? normalizeTime(task.dueAt);
  const lastDay = due && lastWholeDay(start, due);
  if (lastDay) {
    // Whole days begin and end when the user's days do. Those without a start stand at the top of their day.
    const last = computeTodayBoundaries(lastDay, dayStartMinute);
    due = start ? last.end : last.start;
    start = start && start.slice(0, 10) + last.start.slice(10);
  }
  return { task, start, due, isOverdue: !!due && due < windowStart && !isFinished(task.status) };
}

/** A task with one time is a span of one moment; one without any touches nothing. */
function touches({ start, due }: Span, windowStart: string, windowEnd: string): boolean {
  const from = start ?? due;
  const to = due ?? start;
  return !!from && !!to && from <= windowEnd && to >= windowStart;
}

const inOrderOfDay = (a: Span, b: Span): number => compareSpans(a, b) || byAge(a.task, b.task);

/** What is late comes last, the latest of it first; the rest by due time, then by priority. */
function compareSpans(a: Span, b: Span): number {
  if (a.isOverdue !== b.isOverdue) return a.isOverdue ? 1 : -1;
  if (a.isOverdue) return compareTexts(b.due ?? '', a.due ?? '');
  if (!a.due !== !b.due) return a.due ? -1 : 1;
  return compareTexts(a.due ?? '', b.due ?? '') || weight(b.task) - weight(a.task);
}

const compareTexts = (a: string, b: string) => (a < b ? -1 : a > b ? 1 : 0);
const weight = (task: Task) => PRIORITY_WEIGHT[task.priority] ?? 0;

function daysLater(day: string, days: number): string {
  const date = toDate(day);
  return date ? toDayKey(movedBy(date, days)) : day;
}
