import { FOCUS_ORDERS, type FocusHistoryRecord } from '@/domain/focus/focusHistory';
import { toDayKey } from '@/domain/time/wallTime';
import { useFocusHistoryStore } from '@/store/focus/focusHistory';

/** The sessions that ended on a calendar day; none until the history has been read back. */
export function useCalendarFocusHistory(date: string, order: keyof typeof FOCUS_ORDERS) {
  const records = useFocusHistoryStore((state) => (state.hasHydrated ? state.records : null));
  return records?.filter((record) => dayOf(record) === date).sort(FOCUS_ORDERS[order]);
}

const dayOf = ({ finishedAt, createdAt }: FocusHistoryRecord) => toDayKey(new Date(finishedAt || createdAt));
