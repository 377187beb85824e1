import type { Comment } from '@/domain/tasks/comment';
import type { FocusHistoryRecord } from './focusHistory';
import { timelineEntries } from './historyTimeline';

const session = (id: number, finishedAt: string) => ({ id, finishedAt }) as FocusHistoryRecord;
const note = (id: number, createdAt: string) => ({ id, createdAt }) as Comment;
const shown = (...[records, comments]: [FocusHistoryRecord[], Comment[]]) =>
  timelineEntries(records, comments, 'en').map((entry) => [
    entry.kind === 'session' ? entry.record.id : entry.comment.id,
    entry.date,
  ]);

test('notes stand among the sessions by their times, below the date of their day', () => {
  const records = [session(1, '2026-03-02T12:00:00Z'), session(2, '2026-03-01T12:00:00Z')];
  expect(shown(records, [note(3, '2026-03-02T13:00:00Z'), note(4, '2026-03-01T12:00:00Z')])).toEqual([
    [3, 'March 2, 2026'],
    [1, undefined],
    [2, 'March 1, 2026'],
    [4, undefined],
  ]);
  // The longest first, for instance.
  expect(shown([...records].reverse(), []).map(([id]) => id)).toEqual([2, 1]);
});
