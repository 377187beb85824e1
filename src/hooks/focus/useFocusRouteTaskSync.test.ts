import { act, renderHook } from '@testing-library/react-native';
import { makeTask } from '@/domain/tasks/taskFixture';
import { useTaskListStore } from '@/store/tasks/taskList';
import { useFocusRouteTaskSync } from './useFocusRouteTaskSync';

let mockParams: { taskId?: string; taskTitle?: string } = {};
let mockIsFocused = false;
jest.mock('expo-router', () => ({
  useIsFocused: () => mockIsFocused,
  useNavigation: () => ({
    setParams: (changed: object) => {
      mockParams = { ...mockParams, ...changed };
    },
  }),
}));
jest.mock('@/components/shell/LocalizationProvider', () => ({
  useLocalization: () => ({ t: (key: string) => key }),
}));

test('the task with which the tab was opened is chosen once, when the tab is seen', async () => {
  useTaskListStore.getState().setIncompleteTasks([makeTask({ id: 5, title: 'Taxes' })]);
  const chosen: string[] = [];
  const { rerender } = renderHook(() =>
    useFocusRouteTaskSync(mockParams, (task) => chosen.push(`${task.id} ${task.title}`)),
  );
  const open = async (params: typeof mockParams, isFocused = true) => {
    [mockParams, mockIsFocused] = [params, isFocused];
    await act(async () => rerender({}));
  };
  await open({ taskId: '5', taskTitle: 'Old name' }, false);
  expect(chosen).toEqual([]);
  await open(mockParams);
  await open(mockParams, false);
  await open(mockParams);
  await open({ taskId: '6', taskTitle: 'Tea' });
  await open({ taskId: '5' });
  await open({ taskId: '7' });
  await open({ taskId: 'x' });
  expect(chosen).toEqual(['5 Taxes', '6 Tea', '5 Taxes', '7 tasks.untitled_task']);
});
