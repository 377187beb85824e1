import { dateKeyOf, daysBetween, daysFrom } from '@/domain/calendar/dateKeys';
import { twoDigits } from '@/domain/time/wallTime';
import type { FocusHistoryRecord } from '../focusHistory';
import { daysWithin } from './byDay';
import { focusDays } from './focusSessions';
import type { Period, Timeframe } from './periods';

/** An hour of a day, or a day of a week or month. */
export interface FocusStatsPeriod {
  /** "07", or "03/31". */
  label: string;
  focusSeconds: number;
  focusMinutes: number;
  sessions: number;
}

/** How the focus of a period is spread over its hours or days. A day's hours begin with the one given. */
export function focusStats(
  records: readonly FocusHistoryRecord[],
  timeframe: Timeframe,
  period: Period,
  dayStartHour = 0,
): FocusStatsPeriod[] {
  const isDay = timeframe === 'day';
  const keys = isDay
    ? hoursFrom(dayStartHour)
    : daysFrom(period.start, daysBetween(period.start, period.end));
  const found = new Map(
    keys.map((key) => {
      const label = isDay ? key : key.slice(5).replace('-', '/');
      return [key, { label, focusSeconds: 0, focusMinutes: 0, sessions: 0 }];
    }),
  );
  for (const [day, sessions] of daysWithin(focusDays(records, period.days), period)) {
    for (const { item, hour } of sessions) {
      const sums = found.get(isDay ? twoDigits(hour) : dateKeyOf(day));
      if (!sums) continue;
      sums.focusSeconds += item.elapsedSec;
      sums.focusMinutes = Math.round(sums.focusSeconds / 60);
      sums.sessions++;
    }
  }
  return [...found.values()];
}

/** The 24 hours of a day as two digits. */
const hoursFrom = (first: number): string[] =>
  Array.from({ length: 24 }, (_, place) => twoDigits((first + place) % 24));
