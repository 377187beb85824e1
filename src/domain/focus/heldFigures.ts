import { dayNumber } from '@/domain/calendar/dateKeys';
import type { FocusHistoryRecord } from './focusHistory';
import { focusDays } from './insights/focusSessions';

/** What the device's own sessions come to, for as long as the service has told nothing. */
export function heldFigures(records: readonly FocusHistoryRecord[], today: string) {
  const days = focusDays(records);
  const sessions = [...days.values()].flat();
  const now = dayNumber(today);
  // Today may still bring one.
  const last = days.has(now) ? now : now - 1;
  let currentStreak = 0;
  while (days.has(last - currentStreak)) currentStreak++;
  return {
    totalFocusTime: sessions.reduce((sum, { item }) => sum + item.elapsedSec, 0),
    completedSessions: sessions.length,
    currentStreak,
  };
}
