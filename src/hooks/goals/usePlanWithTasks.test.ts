import { act, renderHook } from '@testing-library/react-native';
import type { Plan } from '@/domain/goals/plan';
import { makeTask } from '@/domain/tasks/taskFixture';
import { useSubtaskStore } from '@/store/tasks/subtasks';
import { usePlanWithTasks } from './usePlanWithTasks';

test('a step that is ticked under its task is ticked in the plan too', () => {
  const tasks = [{ id: 2, title: 'Eggs', status: 'PENDING' }];
  const plan = { status: 'ACTIVE', progress: 0, tasks } as Plan;
  const { result } = renderHook(() => usePlanWithTasks(plan));
  expect(result.current?.progress).toBe(0);
  const step = makeTask({ id: 2, parentId: 1, status: 'COMPLETED' });
  act(() => useSubtaskStore.getState().setSubtasks(1, [step]));
  expect(result.current?.progress).toBe(100);
});
