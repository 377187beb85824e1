import isEqual from 'fast-deep-equal';
import type { FocusHistoryRecord } from '@/domain/focus/focusHistory';
import type { SyncFocusSession } from '@/domain/sync/syncWire';
import { useFocusHistoryStore } from '@/store/focus/focusHistory';
import {
  dropCalendarFocusHistoryCache,
  updateCalendarFocusHistoryCache,
} from '@/sync/focus/calendarFocusHistoryCache';
import { whenReadBack } from '@/sync/readBack';

export async function mergeFocusSessions(
  updated: SyncFocusSession[],
  deletedIds: number[],
  isWhole: boolean,
): Promise<void> {
  await whenReadBack(useFocusHistoryStore);
  const { setRecords, mergeRecords, markFullSyncComplete, ...history } = useFocusHistoryStore.getState();
  const held = new Map(history.records.map((record) => [record.id, record]));
  const pulled = updated.map(mapSyncFocusSessionToHistoryRecord).filter((record) => record !== null);
  // A whole history is mostly known. What is kept as it stands needs no sorting and no storing.
  const records = pulled.map((record) => {
    const known = held.get(record.id);
    return known && isEqual(known, record) ? known : record;
  });
  // Without any, nothing is known of how the others stand.
  if (records.length === 0 && deletedIds.length === 0) return;
  if (!isWhole) {
    mergeRecords(records, deletedIds);
    return updateCalendarFocusHistoryCache(records, deletedIds);
  }
  const changed = records.filter((record) => record !== held.get(record.id));
  if (changed.length > 0 || records.length !== held.size) setRecords(records);
  markFullSyncComplete();
  await dropCalendarFocusHistoryCache();
  await updateCalendarFocusHistoryCache(changed, deletedIds);
}

/** Null for what is no part of the history: a session that still runs, or a break. */
export function mapSyncFocusSessionToHistoryRecord(session: SyncFocusSession): FocusHistoryRecord | null {
  const { id, mode, elapsedSec, createdAt, finishedAt } = session;
  if (session.status !== 'FINISHED' || (mode !== 'focus' && mode !== 'countup')) return null;
  const summary = session.summary ?? null;
  return {
    id,
    mode,
    elapsedSec,
    createdAt,
    finishedAt,
    summary,
    task: taskOf(session),
    habit: habitOf(session),
  };
}

function taskOf({ taskId, taskTitle, taskCategory, taskTags }: SyncFocusSession): FocusHistoryRecord['task'] {
  if (!taskId || !taskTitle) return null;
  return { id: taskId, title: taskTitle, category: taskCategory ?? null, tags: taskTags ?? [] };
}

function habitOf(session: SyncFocusSession): FocusHistoryRecord['habit'] {
  const { habitId, habitTitle, habitIcon, habitColor } = session;
  if (!habitId || !habitTitle) return null;
  return { id: habitId, title: habitTitle, icon: habitIcon ?? '', color: habitColor ?? '' };
}
