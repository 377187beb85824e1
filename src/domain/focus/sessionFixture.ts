import type { FocusContext, FocusSession } from './focusRecords';

/** A session of 25 minutes that began just now, as the service tells of it. */
export function makeSession(fields: Partial<FocusSession> = {}): FocusSession {
  const { startedAt = new Date().toISOString() } = fields;
  return {
    id: 7,
    userId: '',
    taskId: null,
    habitId: null,
    actionCardDeckId: null,
    actionCardKey: null,
    mode: 'focus',
    status: 'RUNNING',
    plannedDurationSec: 1500,
    elapsedSec: 0,
    remainingSec: null,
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
