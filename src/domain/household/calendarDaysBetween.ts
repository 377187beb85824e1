import { getDeviceTimezone } from '@/domain/time/userTimezone';
import { dayNumberAt } from '@/domain/time/zoneClock';

const DAY_MS = 86_400_000;

/** By the calendar of a zone, where a day may have 23 or 25 hours; null when one of them is no date. */
export function calendarDaysBetween(from: Moment, to: Moment, zone: string): number | null {
  const days = dayOf(to, zone) - dayOf(from, zone);
  return Number.isNaN(days) ? null : days;
}

type Moment = string | number | null | undefined;

/** Of the moment that was asked for last: a list compares each of its things with the same one. */
let known = { moment: Number.NaN, zone: '', day: Number.NaN };

function dayOf(moment: Moment, zone: string): number {
  if (typeof moment === 'string') {
    // A day alone is the same one everywhere: it is read as its midnight in UTC.
    if (moment.length === 'YYYY-MM-DD'.length) return Math.round(Date.parse(moment) / DAY_MS);
    return dayAt(Date.parse(moment.replace(' ', 'T')), zone);
  }
  if (typeof moment !== 'number') return Number.NaN;
  if (moment !== known.moment || zone !== known.zone) known = { moment, zone, day: dayAt(moment, zone) };
  return known.day;
}

function dayAt(instant: number, zone: string): number {
  if (Number.isNaN(instant)) return instant;
  try {
    return dayNumberAt(instant, zone);
  } catch {
    return dayNumberAt(instant, getDeviceTimezone());
  }
}
