import { act, renderHook } from '@testing-library/react-native';
import type { Task, TaskStatus } from '@/domain/tasks/task';
import { makeTask } from '@/domain/tasks/taskFixture';
import { useCompletionPromptStore } from '@/store/tasks/completionPrompt';
import { useTaskListData } from './useTaskListData';

jest.mock('@/components/shell/LocalizationProvider', () => {
  const t = (key: string) => key;
  return { useLocalization: () => ({ t }) };
});

const open = [1, 2, 3].map((id) => makeTask({ id }));

/** A list from whose view a task goes with its tick. */
function openList(onToggleStatus = jest.fn(async (_id: number, _status: TaskStatus) => {})) {
  const view = renderHook(
    ({ tasks }: { tasks: Task[] }) =>
      useTaskListData({ tasks, category: '', projectId: null, isToday: true, doses: [], onToggleStatus }),
    { initialProps: { tasks: open } },
  );
  const told = () =>
    view.result.current.rows.map(({ task }) => `${task?.id}${task?.status === 'COMPLETED' ? ' done' : ''}`);
  const toggle = async (id: number, status: TaskStatus, tasks: Task[]) => {
    await act(() => view.result.current.toggle(id, status));
    view.rerender({ tasks });
  };
  return { told, toggle, onToggleStatus };
}

beforeEach(() => jest.useFakeTimers());

test('a ticked task stays in its place for a second, and a note is offered', async () => {
  const list = openList();
  await list.toggle(
    2,
    'COMPLETED',
    open.filter(({ id }) => id !== 2),
  );
  expect(list.told()).toEqual(['1', '2 done', '3']);
  expect(useCompletionPromptStore.getState().target).toEqual({ taskId: 2, subject: 'Task 2' });
  await act(() => jest.advanceTimersByTimeAsync(999));
  expect(list.told()).toHaveLength(3);
  await act(() => jest.advanceTimersByTimeAsync(1));
  expect(list.told()).toEqual(['1', '3']);
});

test('a tick that is taken back at once leaves nothing behind', async () => {
  const list = openList();
  await list.toggle(
    2,
    'COMPLETED',
    open.filter(({ id }) => id !== 2),
  );
  await list.toggle(2, 'PENDING', open);
  expect(list.told()).toEqual(['1', '2', '3']);
  await act(() => jest.advanceTimersByTimeAsync(500));
  await list.toggle(
    2,
    'COMPLETED',
    open.filter(({ id }) => id !== 2),
  );
  await act(() => jest.advanceTimersByTimeAsync(600));
  expect(list.told()).toEqual(['1', '2 done', '3']);
  expect(list.onToggleStatus.mock.calls.map(([, status]) => status)).toEqual([
    'COMPLETED',
    'PENDING',
    'COMPLETED',
  ]);
});

test('a tick for a task that has left the list does nothing', async () => {
  const list = openList();
  await list.toggle(9, 'COMPLETED', open);
  expect(list.onToggleStatus).not.toHaveBeenCalled();
});
