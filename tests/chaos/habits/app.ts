import { getCurrentHabitDayKey } from '@/services/habits/habitDay';
import { useHabitListStore } from '@/store/habits/habitList';
import { useSettingsStore } from '@/store/shell/settings';
import { getHabits, loadHabitHistories } from '@/sync/habits';
import { requestQueue } from '@/sync/requestQueue';
import { syncIncremental } from '@/sync/syncEngine';

// The app's habits on a device of the chaos test: what its screens call, without the screens.

export {
  createHabit,
  decrementHabitLog,
  deleteHabit,
  loadHabitHistories,
  logHabit,
  reorderHabits,
  updateHabit,
} from '@/sync/habits';
export * from '../app';

export const today = getCurrentHabitDayKey;
export const habits = () => useHabitListStore.getState().habits;
export const queue = () => requestQueue.getSnapshot();

/** The device hears of the user's settings by and by. */
export const hearOf = (settings: { timezone: string; dayStartMinute: number }) =>
  useSettingsStore.setState((state) => ({ settings: { ...state.settings, ...settings } }));

export const pull = () => syncIncremental(['habits'], undefined, { hasNews: true });

const load = (work: () => Promise<unknown>) => () => work().catch(() => undefined);
export const refresh = {
  open: load(getHabits),
  done: load(getHabits),
  templates: load(loadHabitHistories),
  steps: load(getHabits),
};
