import { dateKeyOf } from '@/domain/calendar/dateKeys';
import type { FocusHistoryRecord } from '@/domain/focus/focusHistory';
import { sessionDays, sessionsOfDay } from '@/domain/focus/sessionsOfDay';
import { type Load, loadAhead } from '@/platform/loadAhead';
import { onSignOutWipe } from '@/services/auth/signOutWipe';
import { useFocusHistoryStore } from '@/store/focus/focusHistory';
import { Cache } from '@/sync/localCache';

const KEPT_MS = 300_000;

/** Days whose sessions have changed since they were written. */
const changedDays = new Set<string>();
let endWriting = () => {};

onSignOutWipe(() => {
  endWriting();
  changedDays.clear();
});

/**
 * Brings the days of these sessions up to date in the cache, each in both of its orders. One day is written after the
 * other while the app is idle, as a new device learns of a year of them at once.
 */
export async function updateCalendarFocusHistoryCache(
  records: FocusHistoryRecord[],
  deletedIds: number[],
): Promise<void> {
  for (const day of sessionDays(records).keys()) changedDays.add(dateKeyOf(day));
  if (changedDays.size > 0) {
    endWriting();
    endWriting = loadAhead(writes());
  }
  // Nothing says on which day a deleted session was.
  if (deletedIds.length > 0) await dropCalendarFocusHistoryCache();
}

export const dropCalendarFocusHistoryCache = (): Promise<void> =>
  Cache.invalidatePattern('calendar_focus_history_*');

function* writes(): Generator<Load> {
  for (const day of changedDays) {
    yield () => {
      changedDays.delete(day);
      return writeDay(day);
    };
  }
}

async function writeDay(day: string): Promise<void> {
  const { records } = useFocusHistoryStore.getState();
  await Promise.all(
    (['finishedAt', 'elapsedSec'] as const).map((order) =>
      Cache.set(`calendar_focus_history_${day}_${order}`, sessionsOfDay(records, day, order), KEPT_MS),
    ),
  );
}
