/*
 * Turns the controls of the repeat editor into the text of a recurrence rule. The preset decides
 * the path: none gives null, a custom rule is passed through, and the others are put together from
 * frequency, interval, days and end. Both kinds of rule text go through `normalizeRruleInput`
 * before they are returned.
 */
import { toDayKey } from '@/domain/time/wallTime';
import type { RepeatFields } from './repeatFields';
import {
  normalizeMonthlyWeekPosition,
  type RepeatPreset,
  type SimpleRepeatPreset,
  WEEKDAY_TOKENS,
} from './repeatPresets';
import { normalizeRruleInput } from './repeatRule';

interface RepeatChoice extends RepeatFields {
  preset: RepeatPreset;
  /** The rule in use; a custom one is written nowhere else. */
  recurrenceRule?: string | null;
  /** The day on which the series begins. */
  getReferenceDate: () => Date;
}

/** The rule that the repeat editor's controls describe, or null for none. */
export function buildRepeatRule(choice: RepeatChoice): string | null {
  const { preset } = choice;
  if (preset === 'none') return null;
  // The other controls have no say in a custom rule; one that is empty after normalizing counts as
  // none.
  if (preset === 'custom') return normalizeRruleInput(choice.recurrenceRule) || null;
  // An empty, zero or unreadable interval counts as 1, which is then left out of the rule.
  const interval = Number(choice.repeatInterval) || 1;
  const parts = [
    `FREQ=${preset.toUpperCase()}`,
    interval > 1 && `INTERVAL=${interval}`,
    ...DAYS[preset](choice),
    endPart(choice),
  ];
  // Parts that don't apply are false or null and drop out here. Every 2 weeks on days 1 and 3, 5
  // times, is joined as FREQ=WEEKLY;INTERVAL=2;BYDAY=MO,WE;COUNT=5.
  return normalizeRruleInput(parts.filter(Boolean).join(';'));
}

/** Which days of each period a rule names. */
const DAYS: Record<SimpleRepeatPreset, (choice: RepeatChoice) => string[]> = {
  daily: () => [],
  // With no weekday chosen, the series repeats on the weekday it begins on. Days are numbered as
  // in `getDay`, from 0 for Sunday.
  weekly({ selectedWeekdays, getReferenceDate }) {
    const days = selectedWeekdays.length > 0 ? selectedWeekdays : [getReferenceDate().getDay()];
    return [`BYDAY=${days.map((day) => WEEKDAY_TOKENS[day]).join(',')}`];
  },
  // BYSETPOS picks one of the month's matching days: BYDAY=TU with BYSETPOS=2 is the second
  // Tuesday.
  monthly({ monthlyType, monthlyDayOfMonth, monthlyDayOfWeek, monthlyWeekOfMonth }) {
    if (monthlyType === 'DAY_OF_MONTH') return [`BYMONTHDAY=${monthlyDayOfMonth}`];
    return [
      `BYDAY=${WEEKDAY_TOKENS[monthlyDayOfWeek] ?? 'MO'}`,
      `BYSETPOS=${normalizeMonthlyWeekPosition(monthlyWeekOfMonth)}`,
    ];
  },
  yearly: ({ yearlyMonth, yearlyDayOfMonth }) => [`BYMONTH=${yearlyMonth}`, `BYMONTHDAY=${yearlyDayOfMonth}`],
};

/**
 * An end date of 30 May 2030 gives UNTIL=20300530. A missing date or a count of zero leaves the
 * series without an end.
 */
function endPart({ endType, endDate, endCount }: RepeatFields): string | null {
  if (endType === 'ON_DATE' && endDate) return `UNTIL=${toDayKey(endDate).replaceAll('-', '')}`;
  return endType === 'AFTER_COUNT' && endCount > 0 ? `COUNT=${endCount}` : null;
}
