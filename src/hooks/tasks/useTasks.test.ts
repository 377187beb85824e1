import { act, renderHook } from '@testing-library/react-native';
import type { AppUser } from '@/domain/account/appUser';
import { makeTask } from '@/domain/tasks/taskFixture';
import type { TaskPage } from '@/domain/tasks/taskQuery';
import { clearKeptRecords, wipeLocalData } from '@/services/auth/wipeLocalData';
import { getRecurrenceTemplates } from '@/services/tasks/recurrenceTemplateApi';
import { createTask, getTask, getTasks } from '@/services/tasks/taskApi';
import { useAuthStore } from '@/store/account/auth';
import { useTaskListStore } from '@/store/tasks/taskList';
import { useTask } from './useTask';
import { useTasks } from './useTasks';

jest.mock('@/services/tasks/taskApi', () => ({
  getTasks: jest.fn(),
  getTask: jest.fn(),
  createTask: jest.fn(async () => null),
}));
jest.mock('@/services/tasks/recurrenceTemplateApi', () => ({ getRecurrenceTemplates: jest.fn() }));

const ask = jest.mocked(getTasks);
const settle = () => act(() => jest.advanceTimersByTimeAsync(0));
const idsOf = (tasks: { id: number }[]) => tasks.map(({ id }) => id);
const page = (
  ids: number[],
  number = 1,
  totalPages = 1,
  status: 'PENDING' | 'COMPLETED' = 'PENDING',
): TaskPage => ({
  tasks: ids.map((id) => makeTask({ id, status, priority: id === 2 ? 'HIGH' : 'LOW' })),
  pagination: { page: number, totalPages },
});

async function open() {
  const { result } = renderHook(useTasks);
  await settle();
  return result;
}

beforeEach(async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
  useAuthStore.setState({ user: { id: 'u1' } as AppUser });
  await wipeLocalData();
  await clearKeptRecords();
  ask.mockReset().mockResolvedValue(page([1, 2]));
});

test('the first screen of a run fetches the open tasks, the others read them', async () => {
  const screen = await open();
  expect(idsOf(screen.current.tasks)).toEqual([1, 2]);
  expect(screen.current.loading).toBe(false);
  await open();
  expect(ask.mock.calls).toEqual([[{ status: 'PENDING,IN_PROGRESS', limit: 500 }]]);

  await act(() => screen.current.updateFilters({ priority: 'HIGH', search: ' TASK 2' }));
  expect(idsOf(screen.current.tasks)).toEqual([2]);
});

test('at no moment there seem to be no tasks while the first ones arrive', async () => {
  const seemsEmpty: boolean[] = [];
  renderHook(() => {
    const { loading, tasks } = useTasks();
    seemsEmpty.push(!loading && tasks.length === 0);
  });
  await settle();
  expect(seemsEmpty).toContain(false);
  expect(seemsEmpty).not.toContain(true);
});

test('no list has failed before its first answer, also where tasks of another day are held', async () => {
  useTaskListStore.setState({ incompleteTasks: [makeTask({ id: 5 })] });
  const hasFailed: boolean[] = [];
  renderHook(() => {
    hasFailed.push(!useTasks().loading && !useTaskListStore.getState().isInitialized);
  });
  await settle();
  expect(hasFailed).not.toContain(true);
});

test('without the service the tasks of the last run are the list; signed out nobody is asked', async () => {
  useTaskListStore.setState({ incompleteTasks: [makeTask({ id: 5 })] });
  ask.mockRejectedValue(new Error('Network Error'));
  const screen = await open();
  expect(idsOf(screen.current.tasks)).toEqual([5]);
  expect(useTaskListStore.getState().isInitialized).toBe(true);

  ask.mockClear();
  await act(() => useAuthStore.setState({ user: null }));
  await act(() => screen.current.updateFilters({ status: 'COMPLETED' }));
  expect(ask).not.toHaveBeenCalled();
  expect(screen.current.loading).toBe(false);
});

test.each([
  ['all there are', 1, [1, 2]],
  ['the first of two pages', 2, [1, 2, 5]],
])('of the held tasks go those that %s does not name', async (_, pages, ids) => {
  useTaskListStore.setState({ incompleteTasks: [makeTask({ id: 5 })] });
  ask.mockResolvedValue(page([1, 2], 1, pages));
  expect(idsOf((await open()).current.tasks).sort()).toEqual(ids);
});

test('a task added while the list loads does not go with the answer', async () => {
  let answer = (_page: TaskPage) => {};
  ask.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  const screen = await open();
  expect(screen.current.loading).toBe(true);
  await act(() => screen.current.addTask({ title: 'New' }));
  await act(async () => answer(page([1])));
  expect(screen.current.tasks.map(({ title }) => title)).toContain('New');
  expect(screen.current.loading).toBe(false);
});

test('a screen that was opened with the id of this device still gets the task', async () => {
  const screen = await open();
  jest.mocked(createTask).mockResolvedValueOnce(makeTask({ id: 7 }));
  const { id } = await act(() => screen.current.addTask({ title: 'New' }));
  await settle();
  expect(renderHook(() => useTask(id)).result.current?.id).toBe(7);
  await act(() => screen.current.getTaskDetail(id));
  expect(getTask).toHaveBeenCalledWith(7);
});

test('a look at the finished tasks does not cost the open ones their answer', async () => {
  let answer = (_page: TaskPage) => {};
  ask.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  ask.mockResolvedValue(page([11], 1, 1, 'COMPLETED'));
  const screen = await open();
  await act(() => screen.current.updateFilters({ status: 'COMPLETED' }));
  await act(async () => answer(page([])));
  expect(useTaskListStore.getState().isInitialized).toBe(true);
});

test('finished tasks come page by page until there are no more', async () => {
  const screen = await open();
  ask
    .mockClear()
    .mockImplementation(async ({ page: number = 1 } = {}) => page([number + 10], number, 2, 'COMPLETED'));
  const filters = { status: 'COMPLETED', sortBy: 'completedAt', sortOrder: 'desc' } as const;
  await act(() => screen.current.updateFilters(filters));
  await act(() => screen.current.updateFilters({ ...filters }));
  expect(screen.current.hasMore).toBe(true);
  await act(() => screen.current.loadMoreTasks());
  await act(() => screen.current.loadMoreTasks());
  expect(ask.mock.calls.map(([query]) => query?.page)).toEqual([1, 2]);
  expect(ask).toHaveBeenCalledWith({ ...filters, page: 1, limit: 20 });
  expect(idsOf(screen.current.tasks)).toEqual([11, 12]);
  expect(screen.current.hasMore).toBe(false);
});

test('the repeating tasks have a view of their own', async () => {
  const screen = await open();
  jest.mocked(getRecurrenceTemplates).mockResolvedValue([makeTask({ id: 30, rruleString: 'FREQ=DAILY' })]);
  await act(() => screen.current.updateFilters({ isRecurring: true }));
  expect(screen.current.tasks).toMatchObject([{ id: 30, isRecurrenceTemplate: true }]);
});
