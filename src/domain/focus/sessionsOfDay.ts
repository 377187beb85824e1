import { dayNumber } from '@/domain/calendar/dateKeys';
import { FOCUS_ORDERS, type FocusHistoryRecord } from './focusHistory';
import { sorterByDay } from './insights/byDay';

/** The sessions by the device's calendar day on which they ended. */
export const sessionDays = sorterByDay<FocusHistoryRecord>(
  ({ finishedAt, createdAt }) => finishedAt || createdAt,
);

export const sessionsOfDay = (
  records: readonly FocusHistoryRecord[],
  day: string,
  order: keyof typeof FOCUS_ORDERS,
): FocusHistoryRecord[] =>
  (sessionDays(records).get(dayNumber(day)) ?? []).map(({ item }) => item).sort(FOCUS_ORDERS[order]);
