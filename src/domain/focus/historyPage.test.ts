import type { Comment } from '@/domain/tasks/comment';
import type { FocusHistoryRecord } from './focusHistory';
import { historyPage } from './historyPage';

const at = (hour: number) => new Date(Date.UTC(2026, 2, 1, hour)).toISOString();
const sessions = [1, 2, 3, 4].map(
  (id) => ({ id, elapsedSec: (id % 3) * 60, createdAt: at(id), finishedAt: at(id) }) as FocusHistoryRecord,
);
const notes = [0, 2, 3].map((id) => ({ id, createdAt: at(id) }) as Comment);

test.each([
  ['finishedAt', 2, [4, 3], [3], true],
  ['finishedAt', 4, [4, 3, 2, 1], [0, 2, 3], false],
  ['elapsedSec', 3, [2, 4, 1], [], true],
] as const)(
  'by %s the first %i sessions are %j, among the notes %j',
  (order, count, ids, noteIds, hasMore) => {
    const page = historyPage(sessions, notes, { order, count });
    expect([page.records.map(({ id }) => id), page.notes.map(({ id }) => id), page.hasMore]).toEqual([
      ids,
      noteIds,
      hasMore,
    ]);
  },
);
