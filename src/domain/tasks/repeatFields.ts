import { monthDaysOf } from './monthDays';
import {
  type MonthlyWeekPosition,
  normalizeMonthlyWeekPosition,
  type RepeatPreset,
  WEEKDAY_TOKEN_TO_INDEX,
} from './repeatPresets';
import {
  parseRruleTokens,
  type RruleTokens,
  readUntil,
  readWholeNumber,
  splitTokenList,
} from './rruleTokens';

/** What the controls of the repeat editor show. Weekdays are numbers, Sunday 0. */
export interface RepeatRuleState {
  repeatPreset: RepeatPreset;
  /** The rule as text while the preset is "custom"; else empty. */
  customRecurrenceInput: string;
  /** Of a weekly rule, ascending. */
  selectedWeekdays: number[];
  /** Empty while its field is. */
  repeatInterval: number | '';
  monthlyType: 'DAY_OF_MONTH' | 'DAY_OF_WEEK';
  /** -1 is the last day. */
  monthlyDayOfMonth: number;
  monthlyWeekOfMonth: MonthlyWeekPosition;
  monthlyDayOfWeek: number;
  /** 1 to 12. */
  yearlyMonth: number;
  yearlyDayOfMonth: number;
  endType: 'NEVER' | 'ON_DATE' | 'AFTER_COUNT';
  /** The last day, at midnight on the device's clock. */
  endDate: Date | null;
  endCount: number;
}

export type RepeatFields = Omit<RepeatRuleState, 'repeatPreset' | 'customRecurrenceInput'>;

export const FIRST_REPEAT_FIELDS: RepeatFields = {
  selectedWeekdays: [],
  repeatInterval: 1,
  monthlyType: 'DAY_OF_MONTH',
  monthlyDayOfMonth: 1,
  monthlyWeekOfMonth: 1,
  monthlyDayOfWeek: 1,
  yearlyMonth: 1,
  yearlyDayOfMonth: 1,
  endType: 'NEVER',
  endDate: null,
  endCount: 10,
};

/**
 * A rule as the controls show it. What it leaves to its first day is read from the reference date; what it says nothing
 * about stays as it was, ready for another preset.
 */
export function readRepeatFields(
  rule: string | null | undefined,
  current: RepeatFields,
  reference: Date,
): RepeatFields {
  if (!rule) return FIRST_REPEAT_FIELDS;
  const tokens = parseRruleTokens(rule);
  const interval = readWholeNumber(tokens.INTERVAL) ?? 1;
  return {
    ...current,
    selectedWeekdays: [],
    repeatInterval: interval > 0 ? interval : 1,
    ...readEnd(tokens, current),
    ...READERS[tokens.FREQ ?? '']?.(tokens, reference),
  };
}

type Reader = (tokens: RruleTokens, reference: Date) => Partial<RepeatFields>;

const READERS: Partial<Record<string, Reader>> = {
  WEEKLY({ BYDAY }, reference) {
    const days = splitTokenList(BYDAY).flatMap((item) => weekdayOf(item) ?? []);
    const selectedWeekdays = [...new Set(days)].sort((a, b) => a - b);
    return { selectedWeekdays: selectedWeekdays.length > 0 ? selectedWeekdays : [reference.getDay()] };
  },

  MONTHLY(tokens, reference) {
    const { BYMONTHDAY, BYDAY, BYSETPOS } = tokens;
    if (BYDAY === undefined || splitTokenList(BYMONTHDAY).length === 1) {
      const monthlyDayOfMonth = BYMONTHDAY ? monthDaysOf(tokens)[0] : reference.getDate();
      return { monthlyType: 'DAY_OF_MONTH', ...(monthlyDayOfMonth !== undefined && { monthlyDayOfMonth }) };
    }
    const item = splitTokenList(BYDAY)[0] ?? 'MO';
    return {
      monthlyType: 'DAY_OF_WEEK',
      monthlyDayOfWeek: weekdayOf(item) ?? 1,
      monthlyWeekOfMonth: normalizeMonthlyWeekPosition(
        readWholeNumber(BYSETPOS) ?? readWholeNumber(item) ?? 1,
      ),
    };
  },

  YEARLY({ BYMONTH, BYMONTHDAY }, reference) {
    const month = BYMONTH ? readWholeNumber(BYMONTH) : reference.getMonth() + 1;
    const day = BYMONTHDAY ? readWholeNumber(BYMONTHDAY) : reference.getDate();
    return {
      ...(month !== null && month >= 1 && month <= 12 && { yearlyMonth: month }),
      ...(day !== null && day >= 1 && day <= 31 && { yearlyDayOfMonth: day }),
    };
  },
};

function readEnd({ COUNT, UNTIL }: RruleTokens, current: RepeatFields): Partial<RepeatFields> {
  const { endType, endDate, endCount } = FIRST_REPEAT_FIELDS;
  const never = { endType, endDate, endCount };
  if (COUNT !== undefined) {
    const count = readWholeNumber(COUNT) ?? 0;
    return count > 0 ? { endType: 'AFTER_COUNT', endDate, endCount: count } : never;
  }
  if (UNTIL !== undefined) {
    const date = lastDay(UNTIL);
    return date ? { endType: 'ON_DATE', endDate: date, endCount } : never;
  }
  // Somebody who has chosen "on a date" is about to choose the date.
  return current.endType === 'ON_DATE' && !current.endDate ? { endCount } : never;
}

/** The day that an UNTIL names, at midnight on the device's clock. */
function lastDay(text: string): Date | null {
  const until = readUntil(text);
  const date = until ? new Date(...until) : new Date(text.trim());
  return Number.isNaN(date.getTime()) ? null : toDateOnly(date);
}

export const toDateOnly = (date: Date): Date => new Date(date.getFullYear(), date.getMonth(), date.getDate());

/** Of an item such as MO or -1FR. */
const weekdayOf = (item: string) => WEEKDAY_TOKEN_TO_INDEX[item.slice(-2)];
