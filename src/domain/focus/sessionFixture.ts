import type { FocusContext, FocusSession } from './focusRecords';
import { secondsLeft } from './sessionTime';

/** A session of 25 minutes that began just now, as the service tells of it. */
export function makeSession(fields: Partial<FocusSession> = {}): FocusSession {
  const { startedAt = new Date().toISOString(), mode = 'focus', plannedDurationSec = 1500 } = fields;
  const { elapsedSec = 0 } = fields;
  return {
    id: 7,
    userId: '',
    taskId: null,
    habitId: null,
    actionCardDeckId: null,
    actionCardKey: null,
    mode,
    status: 'RUNNING',
    plannedDurationSec,
    elapsedSec,
    remainingSec: secondsLeft({ mode, plannedDurationSec }, elapsedSec),
    startedAt,
    lastStateChangeAt: startedAt,
    finishedAt: null,
    ...fields,
  };
}

export const makeContext = (session: FocusSession | null = null): FocusContext => ({
  currentTask: null,
  currentHabit: null,
  session,
  serverNow: Date.now(),
});
