import type { Habit, HabitHeatmap, HabitStats } from '@/domain/habits/habit';
import { currentHeatmap } from '@/domain/habits/habitCounts';
import { habitApi } from '@/services/habits/habitApi';
import { calculateStatsFromHeatmap, getHabitTimeConfig } from '@/services/habits/habitDay';
import { findHeatmap, useHabitHistoryStore } from '@/store/habits/habitHistory';
import { useHabitListStore } from '@/store/habits/habitList';

/** The statistics of one habit from the service; the device keeps them. */
export async function getHabitStats(habitId: number): Promise<HabitStats> {
  const heatmap = await habitApi.heatmap(habitId);
  useHabitHistoryStore.getState().setHistory(habitId, heatmap);
  return statsOf(habitId, heatmap);
}

/** Those of all active habits, by their ids. */
export async function getAllHabitsStats(): Promise<Record<number, HabitStats>> {
  const heatmaps = Object.entries(await habitApi.heatmaps()).map(([id, heatmap]) => ({
    id: Number(id),
    heatmap,
  }));
  useHabitHistoryStore.getState().setHistories(heatmaps);
  return Object.fromEntries(heatmaps.map(({ id, heatmap }) => [id, statsOf(id, heatmap)]));
}

/** Before habits are replaced, the days that only they know go into what is held of their histories. */
export function keepDaysOf(habits: readonly Habit[]): void {
  const { histories, setHistories } = useHabitHistoryStore.getState();
  const byId = new Map(habits.map((habit) => [habit.id, habit]));
  const kept = histories.map((history) => {
    const habit = byId.get(history.id);
    const heatmap = habit ? currentHeatmap(history.heatmap, habit) : history.heatmap;
    return heatmap === history.heatmap ? history : { ...history, heatmap };
  });
  if (kept.some((history, index) => history !== histories[index])) setHistories(kept);
}

/** A check-in for a past day; the habit's last days are told by the service. */
export function addToHistory(habitId: number, day: string): void {
  const heatmap = findHeatmap(habitId);
  if (heatmap)
    useHabitHistoryStore.getState().setHistory(habitId, { ...heatmap, [day]: (heatmap[day] ?? 0) + 1 });
}

function statsOf(habitId: number, loaded: HabitHeatmap): HabitStats {
  const habit = useHabitListStore.getState().habits.find(({ id }) => id === habitId);
  const heatmap = habit ? currentHeatmap(loaded, habit) : loaded;
  return { ...calculateStatsFromHeatmap(heatmap), heatmap, ...getHabitTimeConfig() };
}
