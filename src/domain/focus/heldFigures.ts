import { addDaysToKey } from '@/domain/calendar/dateKeys';
import type { FocusHistoryRecord } from './focusHistory';
import { focusDays } from './insights/focusSessions';

/** What the device's own sessions come to, for as long as the service has told nothing. */
export function heldFigures(records: readonly FocusHistoryRecord[], today: string) {
  const days = focusDays(records);
  const sessions = [...days.values()].flat();
  let currentStreak = 0;
  // Today may still bring one.
  for (
    let day = days.has(today) ? today : addDaysToKey(today, -1);
    days.has(day);
    day = addDaysToKey(day, -1)
  )
    currentStreak++;
  return {
    totalFocusTime: sessions.reduce((sum, { item }) => sum + item.elapsedSec, 0),
    completedSessions: sessions.length,
    currentStreak,
  };
}
