import type { FocusSession } from '@/domain/socket/protocol';

interface Timing
  extends Pick<FocusSession, 'mode' | 'plannedDurationSec' | 'elapsedSec' | 'lastStateChangeAt'> {
  status: string;
}

/** Whole seconds worked by then. A countdown stops at its end, however late somebody looks. */
export function secondsRun(session: Timing, now: number): number {
  const total = session.elapsedSec + secondsSinceChange(session, now);
  const { mode, plannedDurationSec } = session;
  return mode === 'countup' || plannedDurationSec === null ? total : Math.min(total, plannedDurationSec);
}

/** When the session was over: now, or earlier for a countdown that has run out unseen. */
export function endOf(session: Timing, now: number): number {
  const { elapsedSec, lastStateChangeAt } = session;
  const ran = secondsRun(session, now) - elapsedSec;
  const isCut = ran < secondsSinceChange(session, now);
  return isCut ? Date.parse(lastStateChangeAt) + ran * 1000 : now;
}

const secondsSinceChange = ({ status, lastStateChangeAt }: Timing, now: number): number =>
  status === 'RUNNING' ? Math.max(0, Math.floor((now - Date.parse(lastStateChangeAt)) / 1000)) : 0;
