import { dayNumber } from '@/domain/calendar/dateKeys';
import { getDeviceTimezone } from '@/domain/time/userTimezone';
import { dayNumberAt } from '@/domain/time/zoneClock';

/** By the calendar of a zone, where a day may have 23 or 25 hours; null when one of them is no date. */
export function calendarDaysBetween(from: Moment, to: Moment, zone: string): number | null {
  const first = dayOf(from, zone);
  const last = dayOf(to, zone);
  return first === null || last === null ? null : last - first;
}

type Moment = string | number | null | undefined;

/** Of the moment that was asked for last: a list compares each of its things with the same one. */
let known = { moment: Number.NaN, zone: '', day: null as number | null };

function dayOf(moment: Moment, zone: string): number | null {
  if (typeof moment === 'string') {
    // A day alone is the same one everywhere.
    const isDay = moment.length === 10 && /^\d{4}-\d\d-\d\d$/.test(moment);
    return isDay ? dayNumber(moment) : dayAt(Date.parse(moment.replace(' ', 'T')), zone);
  }
  if (typeof moment !== 'number') return null;
  if (moment !== known.moment || zone !== known.zone) known = { moment, zone, day: dayAt(moment, zone) };
  return known.day;
}

function dayAt(instant: number, zone: string): number | null {
  if (Number.isNaN(instant)) return null;
  try {
    return dayNumberAt(instant, zone);
  } catch {
    return dayNumberAt(instant, getDeviceTimezone());
  }
}
