/** A finished focus session as the history shows it. */
export interface FocusHistoryRecord {
  id: number;
  mode: 'focus' | 'countup';
  elapsedSec: number;
  createdAt: string;
  finishedAt: string | null;
  summary: string | null;
  task: { id: number; title: string; category: string | null; tags: string[] } | null;
  habit: { id: number; title: string; icon: string; color: string } | null;
  /** Finished on this device and not confirmed by the service yet. */
  _isOptimistic?: boolean;
  _pendingUpdateId?: string;
}

/** The orders in which a day's sessions can be seen: the last first, or the longest. */
export const FOCUS_ORDERS = {
  finishedAt: (a: FocusHistoryRecord, b: FocusHistoryRecord) => endOf(b) - endOf(a),
  elapsedSec: (a: FocusHistoryRecord, b: FocusHistoryRecord) =>
    b.elapsedSec - a.elapsedSec || endOf(b) - endOf(a),
};

const endOf = ({ finishedAt, createdAt }: FocusHistoryRecord) => Date.parse(finishedAt || createdAt);
