import { userNow } from '@/domain/time/convertTime';
import { localToFakeUtc } from '@/domain/time/wallTime';
import { occurrenceAfter } from './occurrences';
import { readRepeatRule } from './readRepeatRule';
import type { Task } from './task';

const DAY_MS = 86_400_000;

/**
 * By how many days a late occurrence moves to the first date of its series that isn't over; 0 where only the service
 * knows. Times are wall times in the user's zone; a task with a start and a due time is over when it is due.
 */
export function computeBackOnTrackShiftDays(
  rruleString: string | null | undefined,
  localStartOrDue: string | null | undefined,
  localDue = localStartOrDue,
): number {
  const first = wallOf(localStartOrDue);
  const length = Math.max(0, wallOf(localDue) - first) || 0;
  const rule = rruleString ? readRepeatRule(rruleString) : null;
  // A counted series may have ended, and an occurrence that was moved doesn't tell where the others are.
  const isKnown =
    !!rule && rule.count === Infinity && occurrenceAfter(rruleString ?? '', first, first - 1) === first;
  if (!isKnown) return 0;
  const now = localToFakeUtc(userNow()).getTime();
  const next = occurrenceAfter(rruleString ?? '', first, Math.max(first, now - length));
  return next === null ? 0 : Math.floor(next / DAY_MS) - Math.floor(first / DAY_MS);
}

/**
 * The late occurrence on its next date; null where only the service knows that. It is no newer than the task: what the
 * service says of it comes next.
 */
export function movedToNextDate(task: Task): Task | null {
  const { rruleString, startAt, dueAt, startAtLocal, dueAtLocal } = task;
  const days = computeBackOnTrackShiftDays(rruleString, startAtLocal || dueAtLocal, dueAtLocal || undefined);
  if (days === 0) return null;
  return {
    ...task,
    startAt: shiftIsoDateString(startAt, days),
    dueAt: shiftIsoDateString(dueAt, days),
    startAtLocal: shiftLocalDateString(startAtLocal, days),
    dueAtLocal: shiftLocalDateString(dueAtLocal, days),
  };
}

const wallOf = (text: string | null | undefined): number =>
  Date.parse(`${(text ?? '').trim().replace(' ', 'T')}${(text ?? '').includes(':') ? 'Z' : ''}`);

/** Moves a wall time by whole days; what is no date stays as it is. */
export function shiftLocalDateString(text: string | null | undefined, days: number): string | null {
  const [date = '', ...time] = (text ?? '').split(' ');
  const [year, month, day] = date.split('-').map((part) => Number.parseInt(part, 10));
  if (!year || !month || !day) return text ?? null;
  const moved = new Date(Date.UTC(year, month - 1, day + days)).toISOString().slice(0, 10);
  return [moved, ...time].join(' ');
}

/** Moves an instant by whole days. */
export function shiftIsoDateString(text: string | null | undefined, days: number): string | null {
  const instant = Date.parse(text ?? '');
  return Number.isNaN(instant) ? (text ?? null) : new Date(instant + days * DAY_MS).toISOString();
}
