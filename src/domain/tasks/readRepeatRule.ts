import { WEEKDAY_TOKEN_TO_INDEX } from './repeatPresets';
import { parseRruleTokens, readUntil, splitTokenList } from './rruleTokens';

export type Frequency = 'DAILY' | 'WEEKLY' | 'MONTHLY' | 'YEARLY';

/** A rule of RFC 5545; empty lists and null leave the choice to the day on which it begins. */
export interface RepeatRule {
  frequency: Frequency;
  interval: number;
  count: number;
  /** The end of the last day. */
  until: number;
  weekStart: number;
  months: number[];
  monthDays: number[];
  yearDays: number[];
  weeks: number[];
  /** With the place of the day in its month or year; 0 for every one. */
  weekdays: { weekday: number; place: number }[];
  /** Which of a period's occurrences count. */
  places: number[];
  hours: number[];
  minute: number | null;
  second: number | null;
}

/** Null for a text that is no rule, or one finer than a day: that would keep the service busy, and nobody. */
export function readRepeatRule(text: string): RepeatRule | null {
  const tokens = parseRruleTokens(text);
  const isWellFormed = Object.entries(tokens).every(([name, value]) => SHAPES[name]?.test(value ?? ''));
  const hasNoPlaces = tokens.FREQ === 'DAILY' && tokens.BYSETPOS;
  if (!tokens.FREQ || !isWellFormed || hasNoPlaces) return null;
  const numbers = (value?: string) => splitTokenList(value).map(Number);
  const until = readUntil(tokens.UNTIL);
  return {
    frequency: tokens.FREQ as Frequency,
    interval: Number(tokens.INTERVAL ?? 1),
    count: Number(tokens.COUNT ?? Infinity),
    until: until ? Date.UTC(...until, 24) - 1 : Infinity,
    weekStart: WEEKDAY_TOKEN_TO_INDEX[tokens.WKST ?? 'MO'] ?? 1,
    months: numbers(tokens.BYMONTH),
    monthDays: numbers(tokens.BYMONTHDAY),
    yearDays: numbers(tokens.BYYEARDAY),
    weeks: numbers(tokens.BYWEEKNO),
    weekdays: splitTokenList(tokens.BYDAY).map((item) => ({
      weekday: WEEKDAY_TOKEN_TO_INDEX[item.slice(-2)] ?? 0,
      place: Number(item.slice(0, -2)),
    })),
    places: numbers(tokens.BYSETPOS),
    hours: [...new Set(numbers(tokens.BYHOUR))].sort((a, b) => a - b),
    minute: tokens.BYMINUTE ? Number(tokens.BYMINUTE) : null,
    second: tokens.BYSECOND ? Number(tokens.BYSECOND) : null,
  };
}

const list = (item: string) => new RegExp(`^${item}(,${item})*$`);
const WHOLE = /^[1-9]\d{0,3}$/;
const PLACES = list('[+-]?[1-9]\\d{0,2}');
const MINUTE = /^[0-5]?\d$/;

const SHAPES: Partial<Record<string, RegExp>> = {
  FREQ: /^(DAILY|WEEKLY|MONTHLY|YEARLY)$/,
  INTERVAL: WHOLE,
  COUNT: WHOLE,
  UNTIL: /^\d{8}(T\d{6}Z?)?$/,
  WKST: /^(SU|MO|TU|WE|TH|FR|SA)$/,
  BYMONTH: list('(0?[1-9]|1[0-2])'),
  BYMONTHDAY: PLACES,
  BYYEARDAY: PLACES,
  BYWEEKNO: PLACES,
  BYDAY: list('([+-]?[1-9]\\d?)?(SU|MO|TU|WE|TH|FR|SA)'),
  BYSETPOS: PLACES,
  BYHOUR: list('([01]?\\d|2[0-3])'),
  BYMINUTE: MINUTE,
  BYSECOND: MINUTE,
};
