import { byAge } from '@/domain/records/sortedBy';
import { getCurrentDayKey, movedBy, toDate } from '@/domain/time/dayStart';
import { isTaskOverdue } from '@/domain/time/overdue';
import { normalizeTime, toDayKey, twoDigits } from '@/domain/time/wallTime';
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
  const rows = () => tasks.filter((task) => !task.parentId);
  switch (filter) {
    case 'ALL':
      return sortByDueDate(rows());
    case 'PENDING':
      return sortByDueDate(rows().filter((task) => task.status === 'PENDING' && !isTaskOverdue(task)));
    case 'IN_PROGRESS':
      return sortByDueDate(rows().filter((task) => task.status === 'IN_PROGRESS'));
    case 'TODAY':
      return tasksOfDay(rows(), todayDate || getCurrentDayKey(timeZone, dayStartMinute), dayStartMinute);
    case 'THIS_WEEK':
      return tasksOfWeek(sortByDueDate(rows()), getCurrentDayKey(timeZone, dayStartMinute), dayStartMinute);
    case 'COMPLETED':
      return NONE;
    default:
      return tasks;
  }
}

const NONE: Task[] = [];

/** From the day's start to the last second before the next one, as texts that tasks' wall times compare with. */
export function computeTodayBoundaries(day: string, dayStartMinute = 0): { start: string; end: string } {
  if (dayStartMinute <= 0) return { start: `${day} 00:00:00`, end: `${day} 23:59:59` };
  return {
    start: `${day} ${timeOfDay(dayStartMinute)}:00`,
    end: `${daysLater(day, 1)} ${timeOfDay(dayStartMinute - 1)}:59`,
  };
}

interface Span {
  task: Task;
  start: string | null;
  due: string | null;
  isOverdue: boolean;
}

function tasksOfDay(tasks: Task[], day: string, dayStartMinute: number): Task[] {
  const { start, end } = computeTodayBoundaries(day, dayStartMinute);
  return tasks
    .map((task) => spanOf(task, start))
    .filter(
      (span) =>
        span.isOverdue || touches(span, start, end) || (!span.due && !!span.start && span.start < start),
    )
    .sort(inOrderOfDay)
    .map(({ task }) => task);
}

/** The week ends on Sunday at midnight whatever the day-start minute; its tasks keep their order. */
function tasksOfWeek(tasks: Task[], today: string, dayStartMinute: number): Task[] {
  const weekday = toDate(today)?.getDay() ?? 1;
  const monday = daysLater(today, -((weekday + 6) % 7));
  const { start } = computeTodayBoundaries(monday, dayStartMinute);
  const end = `${daysLater(monday, 6)} 23:59:59`;
  return tasks.filter((task) => {
    const span = spanOf(task, start);
    return span.isOverdue || touches(span, start, end);
  });
}

function spanOf(task: Task, windowStart: string): Span {
  const start = normalizeTime(task.startAtLocal) ?? normalizeTime(task.startAt);
  const due = normalizeTime(task.dueAtLocal) ?? normalizeTime(task.dueAt);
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
const timeOfDay = (minute: number) => `${twoDigits(Math.floor(minute / 60))}:${twoDigits(minute % 60)}`;

function daysLater(day: string, days: number): string {
  const date = toDate(day);
  return date ? toDayKey(movedBy(date, days)) : day;
}
