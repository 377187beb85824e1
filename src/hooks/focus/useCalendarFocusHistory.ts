import type { FOCUS_ORDERS } from '@/domain/focus/focusHistory';
import { sessionsOfDay } from '@/domain/focus/sessionsOfDay';
import { useFocusHistoryStore } from '@/store/focus/focusHistory';

/** The sessions that ended on a calendar day; none until the history has been read back. */
export function useCalendarFocusHistory(date: string, order: keyof typeof FOCUS_ORDERS) {
  const records = useFocusHistoryStore((state) => (state.hasHydrated ? state.records : null));
  return records ? sessionsOfDay(records, date, order) : undefined;
}
