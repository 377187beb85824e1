import type { Comment } from '@/domain/tasks/comment';
import { FOCUS_ORDERS, type FocusHistoryRecord } from './focusHistory';

/** The first sessions in that order, and the notes of the same time: those below belong to what is not shown yet. */
export function historyPage(
  all: readonly FocusHistoryRecord[],
  comments: readonly Comment[],
  { order, count }: { order: keyof typeof FOCUS_ORDERS; count: number },
) {
  const records = [...all].sort(FOCUS_ORDERS[order]).slice(0, count);
  const hasMore = all.length > records.length;
  const last = records.at(-1);
  const from = hasMore && last ? Date.parse(last.finishedAt || last.createdAt) : 0;
  const notes = comments.filter(({ createdAt }) => Date.parse(createdAt) >= from);
  return { records, notes: order === 'finishedAt' ? notes : [], hasMore };
}
