import type { FocusSession } from '@/domain/focus/focusRecords';
import { secondsRun } from '@/domain/focus/sessionTime';
import { clock } from '@/platform/clock';
import { isAheadOfService } from '@/sync/focus/focusSteps';
import type { FocusStoreState } from './focusState';

/** An answer that took its time makes this device's clock look ahead: only a clear difference is one. */
const SLOW_ANSWER_MS = 5000;

type Clocks = Pick<FocusStoreState, 'serverNow' | 'timeOffset' | 'activeSession'>;

/**
 * What the service's clock changes. A session whose times were written by a wrong clock moves with it, so that it has
 * run as long as before.
 */
export function learnClock(state: FocusStoreState, serverNow: number): Clocks {
  const { timeOffset: known, activeSession, lastSyncedServerNow } = state;
  const offset = clock.now() - serverNow;
  const isSlow = lastSyncedServerNow > 0 && offset > known && offset - known < SLOW_ANSWER_MS;
  const timeOffset = isSlow ? known : offset;
  const isOwn = activeSession && timeOffset !== known && isAheadOfService(activeSession);
  return {
    serverNow,
    timeOffset,
    activeSession: isOwn
      ? { ...activeSession, lastStateChangeAt: moved(activeSession.lastStateChangeAt, known - timeOffset) }
      : activeSession,
  };
}

/** A time as it reads on a clock that is so much ahead. */
export const moved = (time: string, aheadMs: number): string =>
  new Date(Date.parse(time) + aheadMs).toISOString();

/** The service's clock, as far as this device knows it. */
export const serviceTime = ({ timeOffset }: Pick<FocusStoreState, 'timeOffset'>): number =>
  clock.now() - timeOffset;

/** What the clock shows of a session: its rest, or how long a countup has run. */
export function shownSeconds(session: FocusSession, now: number): number {
  const run = secondsRun(session, now);
  return session.mode === 'countup' ? run : Math.max(0, (session.plannedDurationSec ?? 0) - run);
}
