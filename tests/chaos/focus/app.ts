import { useFocusStore } from '@/store/focus/focus';
import { useFocusHistoryStore } from '@/store/focus/focusHistory';
import { useSettingsStore } from '@/store/shell/settings';
import { useTaskListStore } from '@/store/tasks/taskList';
import { syncIncremental } from '@/sync/syncEngine';

// The app's focus timer on a device of the chaos test: what its screens call, without the screens.

export { updateFocusHistoryRecordLocalFirst } from '@/sync/focus/focusRecordEdit';
export { createHabit } from '@/sync/habits/habitOperations';
export * from '../app';

export const timer = () => useFocusStore.getState();
export const chooseLength = (timeLeft: number) => useFocusStore.setState({ timeLeft });
export const history = () => useFocusHistoryStore.getState().records;
export const openTasks = () => useTaskListStore.getState().incompleteTasks;
export const pullSessions = () => syncIncremental(['focus'], undefined, { hasNews: true });
export const settings = () => useSettingsStore.getState();
