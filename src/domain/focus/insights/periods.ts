import { addDaysToKey, getWeekdayIndex } from '@/domain/calendar/dateKeys';
import { toDayKey } from '@/domain/time/wallTime';

export type Timeframe = 'day' | 'week' | 'month' | 'year';

/** 0 is Sunday, 1 is Monday. */
export type WeekStart = 0 | 1;

/** Days of a zone that begin at a minute of their own. */
export interface OwnDays {
  timezone: string;
  dayStartMinute: number;
}

/** Calendar days as YYYY-MM-DD; the last one before `end` is still inside. However long they are, days are days. */
export interface Period {
  start: string;
  end: string;
  /** Left out, they are the device's. */
  days?: OwnDays;
}

/** The day, week, month or year of `today`, or the one that lies `offset` of them later. */
export function periodAt(
  timeframe: Timeframe,
  offset: number,
  today: string,
  weekStartsOn: WeekStart = 0,
): Period {
  if (timeframe === 'day') return days(addDaysToKey(today, offset), 1);
  if (timeframe === 'week') {
    const sinceStart = (getWeekdayIndex(today) - weekStartsOn + 7) % 7;
    return days(addDaysToKey(today, 7 * offset - sinceStart), 7);
  }
  const [year, month] = [Number(today.slice(0, 4)), Number(today.slice(5, 7)) - 1];
  const firstOf = (later: number) =>
    toDayKey(timeframe === 'month' ? new Date(year, month + later, 1) : new Date(year + later, 0, 1));
  return { start: firstOf(offset), end: firstOf(offset + 1) };
}

const days = (start: string, count: number): Period => ({ start, end: addDaysToKey(start, count) });
