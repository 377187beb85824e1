import { useMemo } from 'react';
import type { Habit, HabitHeatmap, HabitHeatmaps } from '@/domain/habits/habit';
import { currentHeatmap } from '@/domain/habits/habitCounts';
import { useHabitHistoryStore } from '@/store/habits/habitHistory';
import { useHabits } from '@/store/habits/habitList';

/**
 * The days of all habits whose histories the device holds, right also for taps that the service does not know yet. Those
 * of a habit stay the same object until they change. `loadHabitHistories` and `loadHabitHistory` bring them.
 */
export function useHabitHeatmaps(isShown = true): HabitHeatmaps {
  const habits = useHabits();
  const histories = useHabitHistoryStore((state) => state.histories);
  return useMemo(() => {
    if (!isShown) return {};
    const byId = new Map(habits.map((habit) => [habit.id, habit]));
    // The service has yet to hear of these: they know all of their days themselves.
    const made = habits
      .filter(({ id }) => id < 0)
      .map(({ id, recentDays = NONE }) => ({ id, heatmap: recentDays }));
    return Object.fromEntries(
      [...histories, ...made].map(({ id, heatmap }) => [id, heatmapOf(heatmap, byId.get(id))]),
    );
  }, [isShown, habits, histories]);
}

const NONE: HabitHeatmap = {};

/** By the loaded histories. */
const known = new WeakMap<HabitHeatmap, { recentDays?: HabitHeatmap; heatmap: HabitHeatmap }>();

function heatmapOf(history: HabitHeatmap, habit: Habit | undefined): HabitHeatmap {
  if (!habit) return history;
  const { recentDays } = habit;
  const last = known.get(history);
  if (last && last.recentDays === recentDays) return last.heatmap;
  const heatmap = currentHeatmap(history, habit);
  known.set(history, { recentDays, heatmap });
  return heatmap;
}
