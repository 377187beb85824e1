import { clock } from '@/platform/clock';
import { formatMinutes, readDate } from './wallTime';
import { fakeUtcToLocal, fromWall, zoneClock } from './zoneClock';

// Functions that work in a time zone answer with a date whose device-local fields show the wall time there. It
// compares with other such dates and gives day keys, but is no instant. Weeks begin on Monday.

export function toDate(value: string | number | Date | null | undefined): Date | null {
  if (value === null || value === undefined || value === '') return null;
  const date = typeof value === 'string' ? readDate(value) : new Date(value);
  return Number.isNaN(date.getTime()) ? null : date;
}

export function startOfDay(date: Date): Date {
  return new Date(date.getFullYear(), date.getMonth(), date.getDate());
}

export function endOfDay(date: Date): Date {
  return new Date(date.getFullYear(), date.getMonth(), date.getDate(), 23, 59, 59, 999);
}

export function isSameDay(one: Date, other: Date): boolean {
  return (
    one.getDate() === other.getDate() &&
    one.getMonth() === other.getMonth() &&
    one.getFullYear() === other.getFullYear()
  );
}

export const isWithinRange = (date: Date, start: Date, end: Date): boolean => start <= date && date <= end;

/** Like `isWithinRange`, but the end belongs to the next day. */
export const isWithinRangeWithDayStart = (date: Date, start: Date, end: Date): boolean =>
  start <= date && date < end;

/** Midnight of the calendar day that an instant has in a zone. */
export function convertToTimezoneDayStart(date: Date, timeZone?: string | null): Date {
  if (!timeZone) return startOfDay(date);
  try {
    return startOfDay(fakeUtcToLocal(zoneClock(date.getTime(), timeZone)));
  } catch (error) {
    console.log('[Tasks] Failed to convert date to timezone day start:', error);
    return startOfDay(date);
  }
}

export function getStartOfWeekInTimezone(date: Date, timeZone?: string | null): Date {
  return mondayOf(convertToTimezoneDayStart(date, timeZone));
}

export function getEndOfWeekInTimezone(date: Date, timeZone?: string | null): Date {
  return endOfDay(movedBy(getStartOfWeekInTimezone(date, timeZone), 6));
}

export function getStartOfMonthInTimezone(date: Date, timeZone?: string | null): Date {
  const day = convertToTimezoneDayStart(date, timeZone);
  return new Date(day.getFullYear(), day.getMonth(), 1);
}

export function getEndOfMonthInTimezone(date: Date, timeZone?: string | null): Date {
  const day = convertToTimezoneDayStart(date, timeZone);
  return endOfDay(new Date(day.getFullYear(), day.getMonth() + 1, 0));
}

/** The day that a task query treats as today, at midnight. */
export function getTodayReferenceDate(
  query: { todayDate?: string | null; todayTimezone?: string | null },
  now: Date,
): Date {
  const text = query.todayDate?.trim();
  const date = toDate(text);
  if (!text || !date) return startOfDay(now);
  const isDayOnly = /^\d{4}-\d\d-\d\d$/.test(text);
  return isDayOnly || !query.todayTimezone
    ? startOfDay(date)
    : convertToTimezoneDayStart(date, query.todayTimezone);
}

/**
 * When the user's current day began: today at the day-start minute, or yesterday at it while the zone's clock is
 * still before that.
 */
export function getTodayStartTime(timeZone?: string | null, dayStartMinute = 0): Date {
  const day = currentDay(timeZone, dayStartMinute);
  return new Date(
    day.getUTCFullYear(),
    day.getUTCMonth(),
    day.getUTCDate(),
    Math.floor(dayStartMinute / 60),
    dayStartMinute % 60,
  );
}

/** The instant at which it began. */
export function todayStartInstant(timeZone: string, dayStartMinute = 0): number {
  const day = Math.floor(currentDay(timeZone, dayStartMinute).getTime() / 86_400_000) * 86_400_000;
  return fromWall(day + dayStartMinute * 60_000, timeZone);
}

export const getTodayStartWithDayStart = getTodayStartTime;

/** The Monday of the user's current week, at the day-start minute. */
export function getStartOfWeekWithDayStart(timeZone?: string | null, dayStartMinute = 0): Date {
  return mondayOf(getTodayStartTime(timeZone, dayStartMinute));
}

/** The user's current day as YYYY-MM-DD. */
export function getCurrentDayKey(timeZone?: string | null, dayStartMinute = 0): string {
  return currentDay(timeZone, dayStartMinute).toISOString().slice(0, 10);
}

/** What the user's clock and calendar say, as texts: tasks' wall times compare with them. */
export interface UserClock {
  /** YYYY-MM-DD HH:mm:ss. */
  now: string;
  /** When the user's current day began, in the same form. */
  dayStart: string;
  /** The date of that day: until the day-start minute it is still yesterday's. */
  today: string;
}

export function userClockAt(instant: number, timeZone?: string | null, dayStartMinute = 0): UserClock {
  const shown = shownAt(instant, timeZone);
  const today = dayOf(shown, dayStartMinute).toISOString().slice(0, 10);
  return {
    now: shown.toISOString().slice(0, 19).replace('T', ' '),
    dayStart: `${today} ${formatMinutes(dayStartMinute)}:00`,
    today,
  };
}

/** The same calendar moment `days` later. */
export function movedBy(date: Date, days: number): Date {
  const moved = new Date(date);
  moved.setDate(moved.getDate() + days);
  return moved;
}

/** Reckoned in UTC fields, which no clock change of the device can shift. */
const dayOf = (shown: Date, dayStartMinute: number) => new Date(shown.getTime() - dayStartMinute * 60_000);

const currentDay = (timeZone: string | null | undefined, dayStartMinute: number) =>
  dayOf(shownAt(clock.now(), timeZone), dayStartMinute);

function shownAt(instant: number, timeZone: string | null | undefined): Date {
  if (timeZone) {
    try {
      return zoneClock(instant, timeZone);
    } catch (error) {
      console.log('[dateUtils] Failed to use timezone, falling back to local', error);
    }
  }
  return new Date(instant - new Date(instant).getTimezoneOffset() * 60_000);
}

const mondayOf = (date: Date): Date => movedBy(date, -((date.getDay() + 6) % 7));
