import { userNow } from '@/domain/time/convertTime';
import { localToFakeUtc } from '@/domain/time/zoneClock';
import { occurrenceAfter } from './occurrences';
import { readRepeatRule } from './readRepeatRule';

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

const wallOf = (text: string | null | undefined): number =>
  Date.parse(`${(text ?? '').trim().replace(' ', 'T')}${(text ?? '').includes(':') ? 'Z' : ''}`);
