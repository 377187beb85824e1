import { type RruleTokens, readWholeNumber, splitTokenList } from './rruleTokens';

/**
 * The part of a rule for days of each month, as people mean them: a month that lacks the day has it on its last. The
 * 31st is the last day of all of them, and the 30th the latest of 28, 29 and 30.
 */
export function everyMonthOn(days: readonly number[]): string {
  const sorted = [...new Set(days)].sort((a, b) => a - b);
  const early = sorted.filter((day) => day > 0 && day <= 28);
  const late = sorted.filter((day) => day > 28);
  const isLast = sorted.some((day) => day === 31 || day === -1);
  if (isLast || late.length === 0)
    return `BYMONTHDAY=${[...sorted.filter((day) => day > 0 && day < 31), ...(isLast ? [-1] : [])]}`;
  const ends = [28, 29, 30].filter((day) => day <= Math.max(...late));
  const places = [...early.map((_, at) => at + 1), ...late.map((_, at) => -at - 1)];
  return `BYMONTHDAY=${[...new Set([...early, ...ends])]};BYSETPOS=${places}`;
}

/** The days that a monthly rule names, as a long month has them. */
export function monthDaysOf({ BYMONTHDAY, BYDAY, BYSETPOS }: RruleTokens): number[] {
  const days = splitTokenList(BYMONTHDAY).flatMap((item) => readWholeNumber(item) ?? []);
  const places = BYDAY ? [] : splitTokenList(BYSETPOS).flatMap((item) => readWholeNumber(item) ?? []);
  return places.length > 0 ? places.flatMap((place) => days.at(place > 0 ? place - 1 : place) ?? []) : days;
}
