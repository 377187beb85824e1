import { act, renderHook } from '@testing-library/react-native';
import { makeTask } from '@/domain/tasks/taskFixture';
import { useSubtaskStore } from '@/store/tasks/subtasks';
import { useTaskListStore } from '@/store/tasks/taskList';
import { useFocusSubtasks } from './useFocusSubtasks';

jest.mock('@/sync/tasks/taskMutations');

const task = makeTask({ id: 7, _count: { subTasks: 4, completedSubTasks: 0 } });
const titles = ['Then rest', '10.Sell', '2. Sand', '1. Saw'];

test('numbered steps come in their order, and ticking one leads to the next that is open', () => {
  useTaskListStore.getState().setIncompleteTasks([task]);
  useSubtaskStore.getState().setSubtasks(
    7,
    titles.map((title, at) => makeTask({ id: 70 + at, title, parentId: 7 })),
  );
  const { result, rerender } = renderHook(useFocusSubtasks, {
    initialProps: { currentTask: task, subtaskRefreshTrigger: 0 },
  });
  const tick = (id: number) => act(() => result.current.handleSubtaskComplete(id));
  const untick = (id: number) => act(() => result.current.handleSubtaskUncomplete(id));
  const state = () => {
    const { allSubtasks, currentSubtask, fullTaskDetail } = result.current;
    const done = allSubtasks.map(({ status }) => (status === 'COMPLETED' ? 'x' : '-')).join('');
    return [done, currentSubtask?.title, fullTaskDetail?._count?.completedSubTasks];
  };
  expect(result.current.allSubtasks.map(({ title }) => title)).toEqual([...titles].reverse());

  tick(73);
  tick(71);
  expect(state()).toEqual(['x-x-', '2. Sand', 2]);
  untick(73);
  expect(state()).toEqual(['--x-', '2. Sand', 1]);
  rerender({ currentTask: task, subtaskRefreshTrigger: 1 });
  expect(state().slice(0, 2)).toEqual(['--x-', '1. Saw']);
});
