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

/** When the session was over: now, or earlier for one that was paused or a countdown that has run out unseen. */
export function endOf(session: Timing, now: number): number {
  const { status, elapsedSec, lastStateChangeAt } = session;
  if (status === 'PAUSED') return Date.parse(lastStateChangeAt);
  const ran = secondsRun(session, now) - elapsedSec;
  const isCut = ran < secondsSinceChange(session, now);
  return isCut ? Date.parse(lastStateChangeAt) + ran * 1000 : now;
}

/** Who ends it by hand in its last moment means the same. */
const LAST_MOMENT_SEC = 2;

/** What is left of a countdown that has run for so long; null for what counts up. */
export const secondsLeft = (
  { mode, plannedDurationSec }: Pick<FocusSession, 'mode' | 'plannedDurationSec'>,
  elapsedSec: number,
): number | null =>
  mode === 'countup' || plannedDurationSec === null ? null : Math.max(0, plannedDurationSec - elapsedSec);

/** Whether a countdown was ended because its time was up. Beside other work it may count for less than it ran. */
export const hasRunOut = ({
  status,
  remainingSec,
}: Pick<Timing, 'status'> & Pick<FocusSession, 'remainingSec'>) =>
  status === 'FINISHED' && remainingSec !== null && remainingSec <= LAST_MOMENT_SEC;

/** Longer than that, a correction is a slip of the finger. */
export const LONGEST_SESSION_SEC = 24 * 3600;

/** When a finished session began. Its end stands: one that is corrected to have lasted longer began earlier. */
export const beginningOf = (startedAt: string, finishedAt: string | null, elapsedSec: number): number =>
  Math.min(Date.parse(startedAt), finishedAt ? Date.parse(finishedAt) - elapsedSec * 1000 : Infinity);

const secondsSinceChange = ({ status, lastStateChangeAt }: Timing, now: number): number =>
  status === 'RUNNING' ? Math.max(0, Math.floor((now - Date.parse(lastStateChangeAt)) / 1000)) : 0;
