import { dayNumber } from '@/domain/calendar/dateKeys';
import { getDeviceTimezone } from '@/domain/time/userTimezone';
import { dayNumberAt } from '@/domain/time/zoneClock';

/** By the calendar of a zone, where a day may have 23 or 25 hours; null when one of them is no date. */
export function calendarDaysBetween(from: Moment, to: Moment, zone: string): number | null {
  const [first = null, last = null] = [from, to].map((moment) => dayOf(moment, zone));
  return first === null || last === null ? null : last - first;
}

type Moment = string | number | null | undefined;

function dayOf(moment: Moment, zone: string): number | null {
  // A day alone is the same one everywhere.
  if (typeof moment === 'string' && /^\d{4}-\d\d-\d\d$/.test(moment)) return dayNumber(moment);
  const instant = typeof moment === 'number' ? moment : Date.parse(moment?.replace(' ', 'T') ?? '');
  if (Number.isNaN(instant)) return null;
  try {
    return dayNumberAt(instant, zone);
  } catch {
    return dayNumberAt(instant, getDeviceTimezone());
  }
}
