/** A finished focus session as the history shows it. */
export interface FocusHistoryRecord {
  id: number;
  mode: 'focus' | 'countup';
  elapsedSec: number;
  /** The start of the session, which names it until the service has given it an id. */
  createdAt: string;
  finishedAt: string | null;
  summary: string | null;
  task: { id: number; title: string; category: string | null; tags: string[] } | null;
  habit: { id: number; title: string; icon: string; color: string } | null;
  /** Changed on this device and not confirmed by the service yet. */
  _isOptimistic?: boolean;
  /** The change that will confirm it. */
  _pendingUpdateId?: string;
}

/** The orders in which a day's sessions can be seen: the last first, or the longest. */
export const FOCUS_ORDERS = {
  finishedAt: (a: FocusHistoryRecord, b: FocusHistoryRecord) => endOf(b) - endOf(a),
  elapsedSec: (a: FocusHistoryRecord, b: FocusHistoryRecord) =>
    b.elapsedSec - a.elapsedSec || endOf(b) - endOf(a),
};

const endOf = ({ finishedAt, createdAt }: FocusHistoryRecord) => Date.parse(finishedAt || createdAt);

/** Lays records of the service over the device's own; what the user has changed meanwhile stays as they left it. */
export function mergeFocusRecords(
  held: readonly FocusHistoryRecord[],
  incoming: readonly FocusHistoryRecord[],
  deletedIds: readonly number[] = [],
): FocusHistoryRecord[] {
  const records = new Map(held.map((record) => [record.id, record]));
  const unconfirmed = new Map(held.filter(({ id }) => id < 0).map((record) => [record.createdAt, record]));
  for (const record of incoming) {
    const known = records.get(record.id) ?? unconfirmed.get(record.createdAt);
    if (known && known.id !== record.id) records.delete(known.id);
    // Who has said nothing here may have said it on another device.
    const summary = known?.summary ?? record.summary;
    records.set(record.id, known?._isOptimistic ? { ...record, ...ownPartOf(known), summary } : record);
  }
  for (const id of deletedIds) records.delete(id);
  return [...records.values()].sort(FOCUS_ORDERS.finishedAt);
}

const ownPartOf = ({ elapsedSec, _isOptimistic, _pendingUpdateId }: FocusHistoryRecord) => ({
  elapsedSec,
  _isOptimistic,
  _pendingUpdateId,
});
