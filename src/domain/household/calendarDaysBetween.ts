import { getDaysDifference } from '@/domain/time/calendarDays';
import { convertToTimezoneDayStart } from '@/domain/time/dayStart';
import { readDate } from '@/domain/time/wallTime';

/** By the calendar of a zone, where a day may have 23 or 25 hours; null when one of them is no date. */
export function calendarDaysBetween(from: Moment, to: Moment, zone: string): number | null {
  const [first, last] = [from, to].map((moment) => dayOf(moment, zone));
  return first && last ? getDaysDifference(first, last) : null;
}

type Moment = string | number | null | undefined;

function dayOf(moment: Moment, zone: string): Date | null {
  // A day alone is the same one everywhere.
  if (typeof moment === 'string' && /^\d{4}-\d\d-\d\d$/.test(moment)) return readDate(moment);
  const date = new Date((typeof moment === 'string' ? moment.replace(' ', 'T') : moment) || Number.NaN);
  return Number.isNaN(date.getTime()) ? null : convertToTimezoneDayStart(date, zone);
}
