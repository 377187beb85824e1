import type { FocusHistoryRecord } from '../focusHistory';
import { daysWithin, sorterByDay } from './byDay';
import type { Period } from './periods';

/** A session counts wholly where it ended. */
export const focusDays = sorterByDay<FocusHistoryRecord>(({ mode, finishedAt, createdAt }) =>
  mode === 'focus' || mode === 'countup' ? finishedAt || createdAt : null,
);

/** The sessions of that period, the newest first. */
export const sessionsWithin = (records: readonly FocusHistoryRecord[], period: Period) =>
  daysWithin(focusDays(records, period.days), period).flatMap(([, sessions]) =>
    sessions.map(({ item }) => item),
  );
