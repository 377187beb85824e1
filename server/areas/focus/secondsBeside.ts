import { beginningOf } from '../../../src/domain/focus/sessionTime';

interface Work {
  startedAt: string;
  finishedAt: string | null;
  elapsedSec: number;
}

/** Clocks are a little apart: a session that follows another one at once has all its time for itself. */
const CLOCKS_APART_SEC = 30;

/**
 * What of a session counts beside others of its user: devices that hadn't heard of each other may have counted the same
 * minutes. Nobody knows where in a session its pauses were, so only what can't have fitted in is left out.
 */
export function secondsBeside(session: Work, others: readonly Work[]): number {
  const { elapsedSec } = session;
  const own = spanOf(session);
  let room = own.end - own.begin;
  for (const other of others) {
    const { begin, end } = spanOf(other);
    const shared = Math.max(0, Math.min(own.end, end) - Math.max(own.begin, begin));
    const apart = end - begin - shared;
    room -= Math.max(0, other.elapsedSec - apart);
  }
  return elapsedSec - room > CLOCKS_APART_SEC ? Math.max(0, Math.round(room)) : elapsedSec;
}

function spanOf({ startedAt, finishedAt, elapsedSec }: Work) {
  const end = Date.parse(finishedAt ?? startedAt) / 1000;
  return { begin: beginningOf(startedAt, finishedAt, elapsedSec) / 1000, end };
}
