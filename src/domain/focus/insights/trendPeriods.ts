import { daysBetween } from '@/domain/calendar/dateKeys';
import type { Task } from '@/domain/tasks/task';
import type { FocusHistoryRecord } from '../focusHistory';
import { daysWithin, sorterByDay } from './byDay';
import { focusDays } from './focusSessions';
import { type Period, periodAt } from './periods';
import { toHundredths } from './trend';

export type Granularity = 'week' | 'month' | 'year';

export interface TrendPeriod extends Period {
  /** Hours of focus on a day with focus, or tasks done on any day. */
  average: number;
  daysWithData: number;
}

/** How many periods a trend looks back, the current one included. */
export const getDefaultCount = (granularity: Granularity): number =>
  ({ week: 7, month: 12, year: 5 })[granularity];

/** How long the user focuses on a day on which they do. */
export function capacityPeriods(
  records: readonly FocusHistoryRecord[],
  granularity: Granularity,
  today: string,
): TrendPeriod[] {
  const days = focusDays(records);
  return periodsUntil(today, granularity).map((period) => {
    const within = daysWithin(days, period);
    const seconds = within.flatMap(([, sessions]) => sessions.map(({ item }) => item.elapsedSec));
    const total = seconds.reduce((sum, value) => sum + value, 0);
    const average = within.length > 0 ? toHundredths(total / within.length / 3600) : 0;
    return { ...period, average, daysWithData: within.length };
  });
}

/** How many tasks are done on a day, be it one with or without any. */
export function completionPeriods(
  completedTasks: readonly Task[],
  granularity: Granularity,
  today: string,
): TrendPeriod[] {
  const days = completionDays(completedTasks);
  return periodsUntil(today, granularity).map((period) => {
    const within = daysWithin(days, period);
    const total = within.reduce((sum, [, tasks]) => sum + tasks.length, 0);
    const average = toHundredths(total / daysBetween(period.start, period.end));
    return { ...period, average, daysWithData: within.length };
  });
}

const completionDays = sorterByDay<Task>((task) => {
  const isCounted = task.status === 'COMPLETED' && !task.parentId && !task.isRecurrenceTemplate;
  return isCounted ? task.completedAt || task.updatedAt : null;
});

/** The oldest first. */
function periodsUntil(today: string, granularity: Granularity): Period[] {
  const count = getDefaultCount(granularity);
  return Array.from({ length: count }, (_, place) => periodAt(granularity, place + 1 - count, today));
}
