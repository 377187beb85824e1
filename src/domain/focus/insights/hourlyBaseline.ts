import { addDaysToKey } from '@/domain/calendar/dateKeys';
import type { FocusHistoryRecord } from '../focusHistory';
import { focusStats } from './focusStats';

const DAYS = 30;

interface HourlyBaseline {
  hour: number;
  avgSeconds: number;
  avgMinutes: number;
}

/** How much of each hour was focus on an average day of the 30 before today, days without any included. */
export function hourlyBaseline(
  records: readonly FocusHistoryRecord[],
  today: string,
  dayStartHour = 0,
): HourlyBaseline[] {
  const month = { start: addDaysToKey(today, -DAYS), end: today };
  return focusStats(records, 'day', month, dayStartHour).map(({ label, focusSeconds }) => {
    const avgSeconds = Math.round(focusSeconds / DAYS);
    return { hour: Number(label), avgSeconds, avgMinutes: Math.round(avgSeconds / 60) };
  });
}
