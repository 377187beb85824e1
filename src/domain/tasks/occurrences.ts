import { type RepeatRule, readRepeatRule } from './readRepeatRule';

/**
 * A rule's first occurrence after a time, or null when the series has ended. A rule is a text of RFC 5545, kept as
 * whoever wrote it, and only this works out its dates, for the device and the service; `REPEAT_RULE_CASES` holds both
 * to the common library's answers. Times are wall times: so nine o'clock stays nine o'clock when the clocks change. The
 * common libraries look for a day that never comes, such as 30 February, until the year 9999; here the search ends with
 * people's patience.
 */
export function occurrenceAfter(text: string, first: number, after: number): number | null {
  const rule = readRepeatRule(text);
  return rule && search(rule, first, after);
}

/** Whether a rule names days that exist, from whatever day it may begin. */
export const canOccur = (rule: RepeatRule): boolean =>
  search({ ...rule, interval: 1, count: Infinity, until: Infinity }, 0, -1) !== null;

const DAY_MS = 86_400_000;

/** Leap days on the same weekday can lie 40 years apart; nobody waits longer for a task. */
const PATIENCE_MS = 41 * 366 * DAY_MS;

function search(rule: RepeatRule, first: number, after: number): number | null {
  const { places } = rule;
  // Only who counts has to start at the beginning.
  const from = rule.count < Infinity ? first : Math.max(first, after);
  const end = Math.min(rule.until, from + PATIENCE_MS);
  const times = timesOfDay(rule, first);
  let left = rule.count;
  for (const days of periods(withDefaults(rule, new Date(first)), first, from, end)) {
    const found = days.flatMap((day) => times.map((time) => day * DAY_MS + time));
    for (const [at, time] of found.entries()) {
      if (time < first || (places.length > 0 && !isAt(places, at + 1, found.length))) continue;
      if (time > end || left-- === 0) return null;
      if (time > after) return time;
    }
  }
  return null;
}

/** What a rule leaves open comes from the first day. */
function withDefaults(rule: RepeatRule, first: Date): RepeatRule {
  const { frequency, months, monthDays, yearDays, weeks, weekdays } = rule;
  if (frequency === 'DAILY' || [monthDays, yearDays, weeks, weekdays].some(({ length }) => length > 0)) {
    return rule;
  }
  if (frequency === 'WEEKLY') return { ...rule, weekdays: [{ weekday: first.getUTCDay(), place: 0 }] };
  return {
    ...rule,
    months: frequency === 'YEARLY' && months.length === 0 ? [first.getUTCMonth() + 1] : months,
    monthDays: [first.getUTCDate()],
  };
}

function timesOfDay({ hours, minute, second }: RepeatRule, first: number): number[] {
  const date = new Date(first);
  return (hours.length > 0 ? hours : [date.getUTCHours()]).map((hour) => {
    const time = date.setUTCHours(hour, minute ?? date.getUTCMinutes(), second ?? date.getUTCSeconds());
    return time - Math.floor(time / DAY_MS) * DAY_MS;
  });
}

/** The days that a rule names, together for each of its days, weeks, months or years that the interval doesn't skip. */
function* periods(rule: RepeatRule, first: number, from: number, end: number): Generator<number[]> {
  const begin = periodOf(rule, Math.floor(first / DAY_MS));
  const start = startOfPeriod(rule, Math.floor(from / DAY_MS));
  let period = begin;
  let days: number[] = [];
  for (let year = yearOf(start); year <= yearOf(end / DAY_MS); year++) {
    for (const day of matchingDays(rule, year, start)) {
      const next = periodOf(rule, day);
      if (next < begin || (next - begin) % rule.interval !== 0) continue;
      if (next !== period) {
        yield days;
        days = [];
        period = next;
      }
      days.push(day);
    }
  }
  yield days;
}

function periodOf({ frequency, weekStart }: RepeatRule, day: number): number {
  if (frequency === 'DAILY') return day;
  if (frequency === 'WEEKLY') return Math.floor((day - weekStartOf(0, weekStart)) / 7);
  return frequency === 'YEARLY' ? yearOf(day) : yearOf(day) * 12 + new Date(day * DAY_MS).getUTCMonth();
}

/** The first day of a day's period. */
function startOfPeriod({ frequency, weekStart }: RepeatRule, day: number): number {
  if (frequency === 'DAILY') return day;
  if (frequency === 'WEEKLY') return weekStartOf(day, weekStart);
  return firstDay(yearOf(day), frequency === 'YEARLY' ? 0 : new Date(day * DAY_MS).getUTCMonth());
}

/** One by one: mostly the first is all that is asked for. */
function* matchingDays(rule: RepeatRule, year: number, start: number): Generator<number> {
  const { frequency, months, monthDays, yearDays, weeks, weekdays, weekStart } = rule;
  const yearStart = firstDay(year);
  const yearLength = firstDay(year + 1) - yearStart;
  const hasPlaces = frequency === 'MONTHLY' || frequency === 'YEARLY';
  const isPlaceInMonth = frequency === 'MONTHLY' || months.length > 0;
  for (let month = 0; month < 12; month++) {
    if (months.length > 0 && !months.includes(month + 1)) continue;
    const monthStart = firstDay(year, month);
    const monthLength = firstDay(year, month + 1) - monthStart;
    for (let inMonth = Math.max(1, start - monthStart + 1); inMonth <= monthLength; inMonth++) {
      const day = monthStart + inMonth - 1;
      const inYear = day - yearStart + 1;
      if (monthDays.length > 0 && !isAt(monthDays, inMonth, monthLength)) continue;
      if (yearDays.length > 0 && !isAt(yearDays, inYear, yearLength)) continue;
      if (weeks.length > 0 && !isAt(weeks, ...weekOfYear(day, weekStart))) continue;
      const isNamed = ({ weekday, place }: RepeatRule['weekdays'][number]) => {
        if (weekday !== weekdayOf(day)) return false;
        if (!place || !hasPlaces) return true;
        const [at, length] = isPlaceInMonth ? [inMonth, monthLength] : [inYear, yearLength];
        return place === (place > 0 ? Math.ceil(at / 7) : -Math.ceil((length - at + 1) / 7));
      };
      if (weekdays.length === 0 || weekdays.some(isNamed)) yield day;
    }
  }
}

/** Days are counted from 1 January 1970, a Thursday. */
const weekdayOf = (day: number) => (((day + 4) % 7) + 7) % 7;
const weekStartOf = (day: number, weekStart: number) => day - ((weekdayOf(day) - weekStart + 7) % 7);
const yearOf = (day: number) => new Date(day * DAY_MS).getUTCFullYear();
const firstDay = (year: number, month = 0) => new Date(0).setUTCFullYear(year, month, 1) / DAY_MS;

/** The number of a day's week, and how many the year has; a week belongs to the year in which its middle lies. */
function weekOfYear(day: number, weekStart: number): [number, number] {
  const middle = weekStartOf(day, weekStart) + 3;
  const year = yearOf(middle);
  const week = Math.floor((middle - firstDay(year)) / 7) + 1;
  return [week, week + Math.floor((firstDay(year + 1) - 1 - middle) / 7)];
}

/** Whether a list names a position, counted from the front or, below zero, from the end. */
const isAt = (list: number[], position: number, length: number) =>
  list.includes(position) || list.includes(position - length - 1);
