import type { Task } from '@/domain/tasks/task';
import { getUserTimezone } from '@/domain/time/userTimezone';
import { toDayKey } from '@/domain/time/wallTime';
import { fromWall, zoneClock } from '@/domain/time/zoneClock';
import { addDaysToKey } from './dateKeys';

export const DAY_MINUTES = 1440;
/** The least length of a block whose start and end the user has set. */
export const MIN_BLOCK_MINUTES = 15;

/** Where the calendar shows a task: as a block of minutes on one day, or over whole days, both included. */
export type TaskPlacement =
  | { kind: 'timed'; date: string; start: number; end: number }
  | { kind: 'allday'; start: string; end: string };

export interface TaskDayRange {
  start: string;
  end: string;
}

/** A day and its minute; minute 0 stands for a day without a time. */
interface DateStamp {
  date: string;
  minutes: number;
}

type Schedule = Pick<Task, 'startAt' | 'startAtLocal' | 'dueAt' | 'dueAtLocal'>;

/** Null for a task without dates. Instants without wall time are read in the given zone, else in the device's. */
export function getTaskPlacement(task: Schedule, timeZone?: string): TaskPlacement | null {
  const { start, due } = stampsOf(task, timeZone);
  if (!start || !due) {
    const only = start ?? due;
    if (!only) return null;
    return only.minutes === 0 ? allDay(only.date, only.date) : pointBlock(only, start ? 60 : 30);
  }
  const isLater = due.date > start.date;
  // Who means midnight at both ends means whole days, and the last one ends there.
  if (isMidnight(start, task.startAt, timeZone) && isMidnight(due, task.dueAt, timeZone)) {
    return allDay(start.date, isLater ? addDaysToKey(due.date, -1) : start.date);
  }
  if (isLater) return timed(start.date, Math.min(start.minutes, LAST_START), DAY_MINUTES);
  if (start.date === due.date && due.minutes > start.minutes) {
    return timed(start.date, start.minutes, Math.max(due.minutes, start.minutes + MIN_BLOCK_MINUTES));
  }
  return pointBlock(start, 30);
}

/** All days that a task touches; a block that goes on overnight is drawn on its first one only. */
export function getTaskDayRange(task: Schedule, timeZone?: string): TaskDayRange | null {
  const placement = getTaskPlacement(task, timeZone);
  if (!placement) return null;
  if (placement.kind === 'allday') return { start: placement.start, end: placement.end };
  const { due } = stampsOf(task, timeZone);
  const start = placement.date;
  if (!due || due.date <= start) return { start, end: start };
  return { start, end: due.minutes === 0 ? addDaysToKey(due.date, -1) : due.date };
}

/** Whole days stand before the first minute. */
export const startMinuteOf = (placement: TaskPlacement): number =>
  placement.kind === 'timed' ? placement.start : -1;

/** When it begins by the clock: in the late evening its block stands above that, to have room. */
export function beginMinuteOf(task: Schedule): number {
  const { start, due } = stampsOf(task);
  return (start ?? due)?.minutes ?? 0;
}

export function parseStamp(text: string | null | undefined, timeZone?: string): DateStamp | null {
  const trimmed = text?.trim();
  if (!trimmed) return null;
  if (trimmed.includes('T') && ENDS_WITH_ZONE.test(trimmed)) {
    const instant = new Date(trimmed);
    if (!Number.isNaN(instant.getTime())) return zonedStamp(instant, timeZone);
  }
  const [, date, hours = 0, minutes = 0] = WALL_TIME.exec(trimmed) ?? [];
  return date ? { date, minutes: Number(hours) * 60 + Number(minutes) } : null;
}

function zonedStamp(instant: Date, timeZone?: string): DateStamp {
  try {
    if (timeZone) {
      const shown = zoneClock(instant.getTime(), timeZone);
      const minutes = shown.getUTCHours() * 60 + shown.getUTCMinutes();
      return { date: shown.toISOString().slice(0, 10), minutes };
    }
  } catch {
    // A zone that the device doesn't know.
  }
  return { date: toDayKey(instant), minutes: instant.getHours() * 60 + instant.getMinutes() };
}

/** Where the clocks skip midnight, a day begins at one. */
function isMidnight({ date, minutes }: DateStamp, instant: string | null | undefined, timeZone?: string) {
  if (minutes !== 60 || !instant) return minutes === 0;
  const zone = timeZone ?? getUserTimezone();
  return fromWall(Date.parse(date), zone) === Date.parse(instant);
}

const stampsOf = (task: Schedule, timeZone?: string) => ({
  start: parseStamp(task.startAtLocal || task.startAt, timeZone),
  due: parseStamp(task.dueAtLocal || task.dueAt, timeZone),
});

/** Also what begins late in the evening has room for its title. */
const pointBlock = ({ date, minutes }: DateStamp, length: number) => {
  const start = Math.min(minutes, LAST_START);
  return timed(date, start, Math.min(DAY_MINUTES, start + length));
};

const timed = (date: string, start: number, end: number): TaskPlacement => ({
  kind: 'timed',
  date,
  start,
  end,
});
const allDay = (start: string, end: string): TaskPlacement => ({ kind: 'allday', start, end });

const LAST_START = DAY_MINUTES - MIN_BLOCK_MINUTES;
const ENDS_WITH_ZONE = /(?:[zZ]|[+-]\d{2}:?\d{2})$/;
const WALL_TIME = /^(\d{4}-\d{2}-\d{2})(?:[T ](\d{2}):(\d{2}))?/;
