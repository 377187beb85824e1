import type { Habit } from '@/domain/habits/habit';
import { currentHeatmap } from '@/domain/habits/habitCounts';
import { habitApi } from '@/services/habits/habitApi';
import { findHeatmap, useHabitHistoryStore } from '@/store/habits/habitHistory';

/** The days of one habit from the service; the device keeps them. */
export async function loadHabitHistory(habitId: number): Promise<void> {
  useHabitHistoryStore.getState().setHistory(habitId, await habitApi.heatmap(habitId));
}

/** Those of all active habits. */
export async function loadHabitHistories(): Promise<void> {
  const heatmaps = Object.entries(await habitApi.heatmaps());
  useHabitHistoryStore
    .getState()
    .setHistories(heatmaps.map(([id, heatmap]) => ({ id: Number(id), heatmap })));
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
