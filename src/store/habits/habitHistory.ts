import type { HabitHeatmap } from '@/domain/habits/habit';
import { userStore } from '@/store/userStore';

interface HabitHistory {
  id: number;
  heatmap: HabitHeatmap;
}

interface HabitHistoryState {
  /** As far as they were loaded. The habits themselves know their last days better: `currentHeatmap` joins both. */
  histories: HabitHistory[];
  setHistories(histories: HabitHistory[]): void;
  setHistory(id: number, heatmap: HabitHeatmap): void;
  removeHistory(id: number): void;
}

/** All check-ins of the user's habits by day. */
export const useHabitHistoryStore = userStore<HabitHistoryState>(
  (set) => ({
    histories: [],
    setHistories: (histories) => set({ histories }),
    setHistory: (id, heatmap) =>
      set(({ histories }) => ({ histories: [...without(histories, id), { id, heatmap }] })),
    removeHistory: (id) => set(({ histories }) => ({ histories: without(histories, id) })),
  }),
  { name: 'habit-history-store', fields: ['histories'] },
);

export const findHeatmap = (id: number): HabitHeatmap | undefined =>
  useHabitHistoryStore.getState().histories.find((history) => history.id === id)?.heatmap;

const without = (histories: HabitHistory[], id: number) => histories.filter((history) => history.id !== id);
