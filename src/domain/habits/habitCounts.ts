import { getWeekDates } from '@/domain/calendar/dateKeys';
import type { Habit, HabitHeatmap, LocalTap } from './habit';
import type { HabitDayKey } from './habitDay';

/** The habit with the counts that it has on that day; the same object when they are right already. */
export function countedFor(habit: Habit, today: HabitDayKey): Habit {
  const { recentDays } = habit;
  if (!recentDays) return habit;
  const todayCount = recentDays[today] ?? 0;
  const weeklyCount = getWeekDates(today).filter((day) => (recentDays[day] ?? 0) > 0).length;
  const isCompletedToday = todayCount > 0;
  const isRight =
    habit.todayCount === todayCount &&
    habit.weeklyCount === weeklyCount &&
    habit.isCompletedToday === isCompletedToday;
  return isRight ? habit : { ...habit, todayCount, weeklyCount, isCompletedToday };
}

/** The habit with more or fewer check-ins on that day. */
export function withCheckIns(habit: Habit, day: HabitDayKey, change: number, today = day): Habit {
  const { recentDays = { [today]: habit.todayCount } } = habit;
  const count = Math.max(0, (recentDays[day] ?? 0) + change);
  return countedFor({ ...habit, recentDays: { ...recentDays, [day]: count } }, today);
}

/** The same for a tap that the service does not know yet. */
export function withTap(habit: Habit, tap: LocalTap, today: HabitDayKey): Habit {
  return { ...withCheckIns(habit, tap.date, tap.change, today), _taps: [...(habit._taps ?? []), tap] };
}

/** What was loaded of a habit's history, with the last days as the habit itself tells them. */
export function currentHeatmap(history: HabitHeatmap, { recentDays = {} }: Habit): HabitHeatmap {
  const others = Object.entries(recentDays).filter(([day, count]) => (history[day] ?? 0) !== count);
  if (others.length === 0) return history;
  // One copy for all of them: a history has hundreds of days.
  const heatmap = { ...history };
  for (const [day, count] of others) {
    if (count > 0) heatmap[day] = count;
    else delete heatmap[day];
  }
  return heatmap;
}
