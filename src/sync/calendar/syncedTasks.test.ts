import { AxiosError, type AxiosResponse } from 'axios';
import { makeTask } from '@/domain/tasks/taskFixture';
import { replaceClock } from '@/platform/clock';
import { createTask, getTask, rescheduleTaskToToday, updateTask } from '@/services/tasks/taskApi';
import { useSyncStore } from '@/store/shell/sync';
import { useTaskListStore } from '@/store/tasks/taskList';
import { loadTemplates } from '@/sync/tasks/loadTasks';
import { syncedTasks } from './syncedTasks';

jest.mock('@/sync/tasks/loadTasks', () => ({ loadTemplates: jest.fn() }));
jest.mock('@/services/tasks/taskApi', () => ({
  createTask: jest.fn(),
  getTask: jest.fn(),
  rescheduleTaskToToday: jest.fn(),
  updateTask: jest.fn(async (id, changes) => ({ id, ...changes })),
}));

const PULLED = '2030-05-01T08:00:00.000Z';
const series = makeTask({ id: 2, rruleString: 'FREQ=DAILY', isRecurrenceTemplate: true, dueAt: PULLED });

const templates = (isReached: boolean) => jest.mocked(loadTemplates).mockResolvedValue(isReached);

beforeEach(() => {
  // Nobody waits in a test.
  replaceClock({ setTimeout: (task) => setTimeout(task, 0) });
  templates(true);
  useSyncStore.getState().reset();
  useTaskListStore.setState({ incompleteTasks: [makeTask()], completedTasks: [], recurringTasks: [] });
});

test('the list is complete only once all pages are there, with the series', async () => {
  const { updateAllLastSyncAt, setBackfillCursor } = useSyncStore.getState();
  expect(await syncedTasks().all()).toBeNull();
  updateAllLastSyncAt(PULLED);
  setBackfillCursor('tasks', 'page 2');
  expect(await syncedTasks().all()).toBeNull();
  setBackfillCursor('tasks', null);
  expect(await syncedTasks().all()).toHaveLength(1);
  templates(false);
  expect(await syncedTasks().all()).toBeNull();
  useTaskListStore.setState({ recurringTasks: [series] });
  expect(await syncedTasks().all()).toHaveLength(2);
});

test('a task is gone when the service says so, not when it can’t be reached', async () => {
  const answer = (status: number) => new AxiosError('', '', undefined, null, { status } as AxiosResponse);
  jest.mocked(getTask).mockRejectedValueOnce(answer(404)).mockRejectedValueOnce(answer(503));
  expect(await syncedTasks().find({ id: 1 })).toBeNull();
  await expect(syncedTasks().find({ id: 1 })).rejects.toThrow();
});

test('a change is older than whatever the user has done since the task was read', async () => {
  await syncedTasks().change(makeTask({ updatedAt: PULLED }), { title: 'New' });
  expect(updateTask).toHaveBeenLastCalledWith(1, {
    title: 'New',
    clientUpdatedAt: '2030-05-01T08:00:00.001Z',
  });
});

test('"no repeat" is said of a series’ open date', async () => {
  useTaskListStore.setState({ incompleteTasks: [makeTask({ id: 3, recurrenceMasterId: 2 })] });
  await syncedTasks().change(series, { rruleString: null });
  const changes = expect.objectContaining({ rruleString: null, dueAt: PULLED });
  expect(updateTask).toHaveBeenLastCalledWith(3, changes);
});

test('a series that began long ago is not late', async () => {
  const first = makeTask({ id: 3, recurrenceMasterId: 2, dueAt: '2020-05-01T08:00:00.000Z' });
  const next = { ...first, dueAt: '2099-05-01T08:00:00.000Z' };
  jest.mocked(createTask).mockResolvedValue(first);
  jest.mocked(rescheduleTaskToToday).mockResolvedValue(next);
  expect(await syncedTasks().create({ title: 'Gym', clientId: 'c' })).toMatchObject({ dueAt: next.dueAt });
  jest.mocked(createTask).mockResolvedValue({ ...first, recurrenceMasterId: null });
  expect(await syncedTasks().create({ title: 'Gym', clientId: 'c' })).toMatchObject({ dueAt: first.dueAt });
});
