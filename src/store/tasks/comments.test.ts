import { AxiosError } from 'axios';
import type { AppUser } from '@/domain/account/appUser';
import type { Comment } from '@/domain/tasks/comment';
import { makeTask } from '@/domain/tasks/taskFixture';
import { flushPersisted } from '@/platform/persistStorage';
import { apiClient } from '@/services/http/apiClient';
import { useAuthStore } from '@/store/account/auth';
import { queuedWrites } from '@/sync/queuedWrites';
import { requestQueue } from '@/sync/requestQueue';
import { sendQueuedWith } from '@/sync/writeHandlers';
import { useCommentsStore } from './comments';
import { useTaskListStore } from './taskList';

jest.mock('@/services/http/apiClient', () => ({ apiClient: { get: jest.fn(), post: jest.fn() } }));
const post = jest.mocked(apiClient.post);
const get = jest.mocked(apiClient.get);

const store = () => useCommentsStore.getState();
const onService = (fields: Partial<Comment>): Comment => ({
  id: 1,
  taskId: null,
  habitId: null,
  subject: 's',
  content: 'c',
  createdAt: '2024-05-10T10:00:00Z',
  updatedAt: '2024-05-10T10:00:00Z',
  task: null,
  habit: null,
  ...fields,
});

beforeAll(() => sendQueuedWith(queuedWrites));
beforeEach(async () => {
  jest.useFakeTimers({ now: new Date('2024-05-10T12:00:00Z') });
  jest.spyOn(console, 'log').mockImplementation();
  useAuthStore.setState({ user: { id: 'u1' } as AppUser });
  useTaskListStore.getState().setIncompleteTasks([makeTask({ id: 5, title: 'Its title' })]);
  await requestQueue.clearAll();
  store().clearAll();
  post.mockReset().mockRejectedValue(new AxiosError('Network Error'));
});
afterAll(flushPersisted);

test("a note is there at once, survives a load and gives way to the service's copy", async () => {
  store().add({ subject: 'Done', taskId: 5 }, '  went well ');
  store().add({ subject: 'Done', taskId: 5 }, '   ');
  expect(store().comments).toMatchObject([
    { taskId: 5, habitId: null, content: 'went well', task: { id: 5, title: 'Its title' } },
  ]);
  get.mockResolvedValue({ data: { data: [onService({ id: 3 })] } } as never);
  await store().load();
  expect(store().comments.map(({ id }) => id)).toEqual([expect.any(Number), 3]);

  await jest.advanceTimersByTimeAsync(100);
  post.mockResolvedValue({
    data: { data: onService({ id: 4, createdAt: '2024-05-10T12:00:00Z' }) },
  } as never);
  await jest.advanceTimersByTimeAsync(5000);
  expect(store().comments.map(({ id }) => id)).toEqual([4, 3]);
  const body = { taskId: 5, habitId: null, subject: 'Done', content: 'went well' };
  // The service may have kept the first one, and knows the second by its id.
  const [first, second] = post.mock.calls;
  const requestId = expect.any(String);
  expect(first?.slice(0, 2)).toEqual(['/api/comments', body]);
  expect(first?.[2]?.headers).toEqual({ 'x-request-id': requestId });
  expect(second?.[2]?.headers).toEqual(first?.[2]?.headers);
  expect(second?.[1]).toEqual(body);
});

test('a note on something that is gone goes too', async () => {
  post.mockRejectedValue(new AxiosError('x', '', undefined, null, { status: 404 } as never));
  store().add({ subject: 'Done', habitId: 9 }, 'note');
  await jest.advanceTimersByTimeAsync(0);
  expect([store().comments, requestQueue.length]).toEqual([[], 0]);
});

test('a note on a task that the service does not know yet waits for it, or goes without it', async () => {
  post.mockResolvedValue({ data: { data: onService({ id: 4 }) } } as never);
  const create = await requestQueue.enqueue(
    'task_create',
    { opId: 'op', clientUpdatedAt: '', optimisticTask: makeTask({ id: -7 }) },
    { isBeingSent: true },
  );
  store().add({ subject: 'Done', taskId: -7 }, 'note');
  await jest.advanceTimersByTimeAsync(20_000);
  expect(post).not.toHaveBeenCalled();
  expect(requestQueue.getSnapshot()[1]?.retryCount).toBe(0);

  await requestQueue.remove(create);
  await jest.advanceTimersByTimeAsync(5000);
  expect(post.mock.lastCall?.[1]).toMatchObject({ taskId: null });
  expect(requestQueue.length).toBe(0);
});
