import type { Comment } from '@/domain/tasks/comment';
import { formatDateOnly } from '@/domain/time/dateTexts';
import type { FocusHistoryRecord } from './focusHistory';

/** A finished session, or what somebody noted when they were done. */
export type TimelineEntry = { time: string; date?: string } & (
  | { kind: 'session'; record: FocusHistoryRecord }
  | { kind: 'note'; comment: Comment }
);

/**
 * Sessions in the order in which they are given; notes come in among them by their times, the newest first. The first
 * of each day carries its date.
 */
export function timelineEntries(
  records: readonly FocusHistoryRecord[],
  comments: readonly Comment[],
  locale: string,
): TimelineEntry[] {
  const sessions = records.map((record) => ({
    kind: 'session' as const,
    time: record.finishedAt || record.createdAt,
    record,
  }));
  const notes = comments.map((comment) => ({ kind: 'note' as const, time: comment.createdAt, comment }));
  const entries: TimelineEntry[] = [...sessions, ...notes];
  if (notes.length > 0) entries.sort((a, b) => Date.parse(b.time) - Date.parse(a.time));
  const dates = entries.map(({ time }) => formatDateOnly(new Date(time), locale));
  return entries.map((entry, place) =>
    dates[place] === dates[place - 1] ? entry : { ...entry, date: dates[place] },
  );
}
