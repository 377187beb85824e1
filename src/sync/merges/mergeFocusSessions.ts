import { FOCUS_ORDERS, type FocusHistoryRecord } from '@/domain/focus/focusHistory';
import type { SyncFocusSession } from '@/domain/sync/syncWire';
import { toDayKey } from '@/domain/time/wallTime';
import { useFocusHistoryStore } from '@/store/focus/focusHistory';
import { Cache } from '@/sync/localCache';
import { whenReadBack } from '@/sync/readBack';

export async function mergeFocusSessions(
  updated: SyncFocusSession[],
  deletedIds: number[],
  isWhole: boolean,
): Promise<void> {
  await whenReadBack(useFocusHistoryStore);
  const { setRecords, mergeRecords, markFullSyncComplete } = useFocusHistoryStore.getState();
  const records = updated.map(mapSyncFocusSessionToHistoryRecord).filter((record) => record !== null);
  if (isWhole) {
    setRecords(records);
    markFullSyncComplete();
  } else if (records.length > 0 || deletedIds.length > 0) {
    mergeRecords(records, deletedIds);
  }
  await updateCalendarFocusHistoryCache(records, deletedIds);
}

const KEPT_MS = 300_000;

/** Brings the days that the calendar has looked at up to date, each in both of its orders. */
export async function updateCalendarFocusHistoryCache(
  records: FocusHistoryRecord[],
  deletedIds: number[],
): Promise<void> {
  // Nothing says on which day a deleted session was.
  if (deletedIds.length > 0) await Cache.invalidatePattern('calendar_focus_history_*');
  const days = new Map<string, FocusHistoryRecord[]>();
  for (const record of records) {
    const day = toDayKey(new Date(record.finishedAt || record.createdAt));
    days.set(day, [...(days.get(day) ?? []), record]);
  }
  await Promise.all(
    [...days].flatMap(([day, ofDay]) =>
      Object.entries(FOCUS_ORDERS).map(async ([order, compare]) => {
        const key = `calendar_focus_history_${day}_${order}`;
        const held = (await Cache.get<FocusHistoryRecord[]>(key)) ?? [];
        const byId = new Map([...held, ...ofDay].map((record) => [record.id, record]));
        for (const id of deletedIds) byId.delete(id);
        await Cache.set(key, [...byId.values()].sort(compare), KEPT_MS);
      }),
    ),
  );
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
