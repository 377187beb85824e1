import { useFocusStore } from '@/store/focus/focus';
import { useFocusHistoryStore } from '@/store/focus/focusHistory';
import { useFocusScreensStore } from '@/store/focus/focusScreens';
import { useHabitListStore } from '@/store/habits/habitList';
import { useSettingsStore } from '@/store/shell/settings';
import { useTaskListStore } from '@/store/tasks/taskList';
import { syncIncremental } from '@/sync/syncEngine';

// The app's focus timer on a device of the chaos test: what its screens call, without the screens.

export { getCurrentHabitDayKey } from '@/services/habits/habitDay';
export { updateFocusHistoryRecordLocalFirst } from '@/sync/focus/focusRecordEdit';
export { createHabit, getHabits, logHabit } from '@/sync/habits';
export * from '../app';
export { openFocusTab } from './focusTab';

// A focus screen deals with each end: the test in its place.
useFocusScreensStore.getState().bringToFront(Symbol('test'));

export const timer = () => useFocusStore.getState();
export const chooseLength = (timeLeft: number) => useFocusStore.setState({ timeLeft });
export const history = () => useFocusHistoryStore.getState().records;
export const openTasks = () => useTaskListStore.getState().incompleteTasks;
export const pullSessions = () => syncIncremental(['focus'], undefined, { hasNews: true });
export const settings = () => useSettingsStore.getState();
export const habits = () => useHabitListStore.getState().habits;
