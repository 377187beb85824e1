import { z } from 'zod';
import { occurrenceAfter } from '../../../src/domain/tasks/occurrences';
import { WEEKDAY_TOKENS } from '../../../src/domain/tasks/repeatPresets';
import { normalizeRruleInput, validateRrule } from '../../../src/domain/tasks/repeatRule';
import { refuse } from '../../core/endpoint';
import { remembered } from '../../core/remembered';
import { DAY_MS, fromWall, onDayOf, toWall } from '../../core/wallClock';
import type { StoredTask } from './taskStore';

/** RFC 5545 without DTSTART; an empty one stands for no repetition. */
export const repeatRule = z
  .string()
  .max(500)
  .refine((rule) => !rule.trim() || isValid(rule), 'This repeat rule can’t be used')
  .transform((rule) => normalizeRruleInput(rule) || null);

/** Most people's tasks share a few rules. */
const isValid = remembered(1000, (rule) => inTime(() => validateRrule(rule).valid));

/** A rule's first date after a time, or null when the series has ended. */
export const nextOccurrence: typeof occurrenceAfter = (...asked) => inTime(() => occurrenceAfter(...asked));

/** Of the processor. While one request is worked on, everybody else waits; hundreds of ordinary rules take a tenth. */
const MOST_MICROSECONDS = 200_000;
let spent = 0;

/** Some rules are searched through for decades, and one request may bring hundreds of them. */
function inTime<T>(search: () => T): T {
  if (spent > MOST_MICROSECONDS) throw refuse(503, 'These repeat rules take too long');
  if (spent === 0) setImmediate(() => (spent = 0));
  const start = process.cpuUsage();
  try {
    return search();
  } finally {
    spent += process.cpuUsage(start).user;
  }
}

/** The same between moments, on the clocks of a zone. */
export function nextTime(rule: string, first: number, after: number, zone: string): number | null {
  const next = nextOccurrence(rule, toWall(first, zone), toWall(after, zone));
  return next && fromWall(next, zone);
}

/** A rule's dates before an end, but not more than `most`. */
export function timesBefore(end: number, rule: string, first: number, zone: string, most: number): number[] {
  const times: number[] = [];
  let at = nextTime(rule, first, first - 1, zone);
  for (; at && at < end && times.length < most; at = nextTime(rule, first, at, zone)) times.push(at);
  return times;
}

/** Whether a thing comes on a day, of which this is the end, be it once or in a series. */
export function comesOn({ rrule, startAt, dueAt }: StoredTask, day: number, zone: string): boolean {
  const next = nextTime(rrule ?? 'FREQ=DAILY;COUNT=1', Number(startAt ?? dueAt), day - DAY_MS, zone);
  return !!next && onDayOf(next, day, zone) === day;
}

/** The rule for the days that are left where a thing moves on some of them: "fridays at 5" says nothing of the mondays. */
export function otherDays(rule: string | null, moved = ''): string | undefined {
  const all = rule === 'FREQ=DAILY' ? `FREQ=WEEKLY;BYDAY=${WEEKDAY_TOKENS}` : `${rule}`;
  const [days = [], own = []] = [all, moved].map((one) => /(?<=BYDAY=)[A-Z,]+/.exec(one)?.[0].split(','));
  const left = days.filter((day) => !own.includes(day));
  const isPart = own.length && left.length && left.length + own.length === days.length;
  return isPart ? all.replace(`${days}`, `${left}`) : undefined;
}
