import { renderHook } from '@testing-library/react-native';
import { makeTask } from '@/domain/tasks/taskFixture';
import type { TaskQuery } from '@/domain/tasks/taskQuery';
import { useSettingsStore } from '@/store/shell/settings';
import { useTaskListStore } from '@/store/tasks/taskList';
import { useTaskDerivedState } from './useTaskDerivedState';

test('a task is in time as long as it is at home, wherever the phone is', () => {
  // In New York it is half past seven in the evening, here the next day.
  jest.useFakeTimers({ now: new Date('2024-05-10T23:30:00Z') });
  useSettingsStore.getState().applyServerUpdate({ timezone: 'America/New_York' });
  useTaskListStore.setState({ incompleteTasks: [makeTask({ dueAtLocal: '2024-05-10 21:00:00' })] });
  const { result } = renderHook(() => useTaskDerivedState({ status: 'PENDING' }));
  expect(result.current.sortedTasks).toHaveLength(1);
});

test('who asks for the tasks to come finds as many as are counted, also when one got late meanwhile', async () => {
  jest.useFakeTimers({ now: new Date('2024-05-10T12:00:00Z') });
  useSettingsStore.getState().applyServerUpdate({ timezone: 'UTC' });
  useTaskListStore.setState({ incompleteTasks: [makeTask({ dueAtLocal: '2024-05-10 12:05:00' })] });
  const view = await renderHook(useTaskDerivedState, { initialProps: { status: 'TODAY' } as TaskQuery });
  expect(view.result.current.computedStats.pending).toBe(1);
  jest.setSystemTime(new Date('2024-05-10T12:10:00Z'));
  await view.rerender({ status: 'PENDING' });
  expect(view.result.current.sortedTasks).toHaveLength(0);
  expect(view.result.current.computedStats.pending).toBe(0);
});
