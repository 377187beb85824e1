import { AxiosError, type AxiosResponse } from 'axios';
import type { AppUser } from '@/domain/account/appUser';
import type { Habit } from '@/domain/habits/habit';
import { makeHabit } from '@/domain/habits/habitFixture';
import { flushPersisted } from '@/platform/persistStorage';
import { wipeLocalData } from '@/services/auth/wipeLocalData';
import { apiClient } from '@/services/http/apiClient';
import { websocketService } from '@/services/socket/websocketService';
import { useAuthStore } from '@/store/account/auth';
import { findHeatmap, useHabitHistoryStore } from '@/store/habits/habitHistory';
import { useHabitListStore } from '@/store/habits/habitList';
import { useSettingsStore } from '@/store/shell/settings';
import { queuedWrites } from '@/sync/queuedWrites';
import { onWriteRefused } from '@/sync/refusedWrites';
import { requestQueue } from '@/sync/requestQueue';
import { sendQueuedWith } from '@/sync/writeHandlers';
import {
  archiveHabit,
  createHabit,
  decrementHabitLog,
  deleteHabit,
  logHabit,
  noteCheckIn,
  reorderHabits,
  updateHabit,
} from '.';
import { followHabits } from './followHabits';
import { takeInHabits } from './heldHabits';
import { restoreUnsentHabits } from './unsentHabits';

jest.mock('@/services/http/apiClient', () => ({
  apiClient: { get: jest.fn(), post: jest.fn(), put: jest.fn(), patch: jest.fn() },
}));
const { get, post, put, patch } = jest.mocked(apiClient);

const lost = new AxiosError('Network Error');
const refused = new AxiosError('No', '400', undefined, undefined, { status: 400, data: {} } as AxiosResponse);
const shown = () => useHabitListStore.getState().habits;
const today = () => shown().map(({ todayCount }) => todayCount);
const answer = (data: unknown) => ({ data: { success: true, data } }) as never;
/** Lets the next request wait for its answer until the returned function gives it. */
function holdAnswer(write: { mockReturnValueOnce(answer: never): unknown }): (data: unknown) => void {
  let give: (data: unknown) => void = () => {};
  const held = new Promise((resolve) => {
    give = (data) => resolve(answer(data));
  });
  write.mockReturnValueOnce(held as never);
  return give;
}
const sent = () => post.mock.calls.map(([path, body]) => [path, (body as { note?: string }).note]);

beforeAll(() => sendQueuedWith(queuedWrites));
beforeEach(async () => {
  // A minute before midnight.
  jest.useFakeTimers({ now: new Date('2026-05-10T23:59:00Z') });
  jest.spyOn(console, 'log').mockImplementation();
  useAuthStore.setState({ user: { id: 'u1' } as AppUser });
  // What the service has said in the last test.
  await wipeLocalData();
  useSettingsStore.setState(({ settings }) => ({
    settings: { ...settings, timezone: 'UTC', dayStartMinute: 0 },
  }));
  await requestQueue.clearAll();
  useHabitListStore.getState().setHabits([makeHabit({ id: 7 })]);
  for (const write of [post, put, patch]) write.mockReset().mockRejectedValue(lost);
});
afterAll(async () => {
  await requestQueue.clearAll();
  await flushPersisted();
});

test('taps without a network count at once, and leave in their order with their day, their name and their note', async () => {
  const checkIn = await logHabit(7);
  await decrementHabitLog(7);
  await noteCheckIn(checkIn, 'In the rain');
  expect([checkIn, today()]).toEqual([{ entryId: null, logDate: null }, [0]]);
  const [, , { headers: first } = {}] = post.mock.calls[0] ?? [];

  post.mockReset().mockResolvedValue(answer({ entryId: 3 }));
  await jest.advanceTimersByTimeAsync(10 * 60_000);
  expect(sent()).toEqual([
    ['/api/habits/7/log', 'In the rain'],
    ['/api/habits/7/log/decrement', undefined],
  ]);
  const [, body, { headers } = {}] = post.mock.calls[0] ?? [];
  expect([body, headers]).toMatchObject([
    { date: '2026-05-10', at: '2026-05-10T23:59:00.000Z' },
    first as object,
  ]);
  expect(requestQueue.length).toBe(0);
});

test('a tap that waits counts once after an archive that did not get through, and after the next start', async () => {
  await logHabit(7);
  await expect(archiveHabit(7)).rejects.toBe(lost);
  expect(today()).toEqual([1]);
  await restoreUnsentHabits();
  expect(today()).toEqual([1]);
});

test('a late answer to a tap brings no habit back that another device has deleted', async () => {
  await logHabit(7);
  takeInHabits([], { deletedIds: [7] });
  post.mockResolvedValue(answer({ entryId: 3, habit: makeHabit({ id: 7 }) }));
  await jest.advanceTimersByTimeAsync(60_000);
  expect([shown(), requestQueue.length]).toEqual([[], 0]);
});

test('two quick taps on the last check-in take back one', async () => {
  await logHabit(7);
  await Promise.all([decrementHabitLog(7), decrementHabitLog(7)]);
  expect(requestQueue.getPendingCount('habit_decrement')).toBe(1);
});

test('a check-in for a past day keeps its name until it is answered: the service may have counted it', async () => {
  const names = () => post.mock.calls.map(([, body]) => (body as { opId: string }).opId);
  const forget = () => logHabit(7, { date: '2026-05-08' });
  await expect(forget()).rejects.toBe(lost);
  post.mockResolvedValue({ data: { success: true, data: { entryId: 3 } } } as never);
  await forget();
  await forget();
  const [first, second, third] = names();
  expect([second === first, third === first]).toEqual([true, false]);
});

test('a tap that the service refuses is told, and taken out of the count', async () => {
  post.mockRejectedValue(refused);
  get.mockResolvedValue(answer(makeHabit({ id: 7, recentDays: {} })));
  const tapped = logHabit(7);
  expect(today()).toEqual([1]);
  await expect(tapped).rejects.toBe(refused);
  await jest.advanceTimersByTimeAsync(0);
  expect([today(), requestQueue.length]).toEqual([[0], 0]);
});

test('a note about a check-in that the service has waits for the network, too', async () => {
  post.mockResolvedValue(answer({ entryId: 3 }));
  const checkIn = await logHabit(7);
  await noteCheckIn(checkIn, 'In the rain');
  await jest.advanceTimersByTimeAsync(10_000);
  expect(sent()).toEqual([
    ['/api/habits/7/log', undefined],
    ['/api/habits/7/log', 'In the rain'],
  ]);
  expect(today()).toEqual([1]);
});

test('what is said of a check-in while the queue sends it follows', async () => {
  const checkIn = await logHabit(7);
  const give = holdAnswer(post.mockReset().mockResolvedValue(answer({ entryId: 3 })));
  await jest.advanceTimersByTimeAsync(10_000);
  await noteCheckIn(checkIn, 'In the rain');
  give({ entryId: 3 });
  await jest.advanceTimersByTimeAsync(10_000);
  expect(sent()).toEqual([
    ['/api/habits/7/log', undefined],
    ['/api/habits/7/log', 'In the rain'],
  ]);
});

test('the late answer to an order changes nothing about a later one', async () => {
  const [first, second] = [7, 8].map((id, sortOrder) => makeHabit({ id, sortOrder }));
  useHabitListStore.getState().setHabits([first, second] as Habit[]);
  const order = () => shown().map(({ id }) => id);
  const give = holdAnswer(put);
  get.mockResolvedValue(answer([makeHabit({ id: 8, sortOrder: 0 }), makeHabit({ id: 7, sortOrder: 1 })]));
  const early = reorderHabits([8, 7]);
  await jest.advanceTimersByTimeAsync(0);
  const late = reorderHabits([7, 8]);
  give(null);
  await Promise.all([early, late]);
  expect(order()).toEqual([7, 8]);
});

test('a check-in of a habit that has just got its name is taken back only once the service has it', async () => {
  const { id } = await createHabit({ title: 'Run' });
  await logHabit(id);
  get.mockResolvedValue(answer(makeHabit({ id: 9, recentDays: {} })));
  post.mockReset().mockImplementationOnce(async (_, body) => {
    const [operation] = (body as { operations: { id: string }[] }).operations;
    return answer({ results: { [operation?.id ?? '']: { status: 'ok', serverId: 9 } } });
  });
  const give = holdAnswer(post);
  post.mockResolvedValue(answer({}));
  await jest.advanceTimersByTimeAsync(10_000);
  const takenBack = decrementHabitLog(id);
  await jest.advanceTimersByTimeAsync(10_000);
  const paths = () => post.mock.calls.map(([path]) => path);
  expect(paths()).toEqual(['/api/sync/push', '/api/habits/9/log']);
  give({ entryId: 3 });
  await jest.advanceTimersByTimeAsync(10_000);
  await takenBack;
  expect(paths().slice(2)).toEqual(['/api/habits/9/log/decrement']);
});

test('what the service says undoes neither what it has not heard of nor what is newer', async () => {
  const says = (minute: number, fields: Partial<Habit>) =>
    takeInHabits([
      makeHabit({ id: 7, recentDays: {}, serverUpdatedAt: `2026-05-11T00:0${minute}:00Z`, ...fields }),
    ]);
  says(2, { icon: 'book' });
  says(1, { icon: 'star' });
  expect(shown()).toMatchObject([{ icon: 'book' }]);
  await logHabit(7);
  await updateHabit(7, { title: 'Read more' });
  says(3, { title: 'Read', color: '#111111' });
  expect(shown()).toMatchObject([{ title: 'Read more', color: '#111111', todayCount: 1 }]);
});

test.each([
  ['says so once', false, 1],
  ['says nothing when it was deleted here, too', true, 0],
])('what was written into a habit that another device has deleted %s', async (_, isDeletedHere, times) => {
  const hear = jest.fn();
  const stop = onWriteRefused(hear);
  await updateHabit(7, { title: 'Read more' });
  await updateHabit(7, { title: 'Read much more' });
  if (isDeletedHere) await deleteHabit(7);
  post.mockImplementation(async (_path, body) => {
    const { operations } = body as { operations: { id: string }[] };
    return answer({ results: { [operations[0]?.id ?? '']: { status: 'ok', serverId: 7 } } });
  });
  get.mockRejectedValue(new AxiosError('No', '404', undefined, undefined, { status: 404 } as AxiosResponse));
  await jest.advanceTimersByTimeAsync(30_000);
  stop();
  get.mockReset();
  expect([shown(), requestQueue.length]).toEqual([[], 0]);
  expect(hear.mock.calls).toEqual(
    Array(times).fill([{ title: 'errors.change_refused', text: 'errors.change_gone_desc' }]),
  );
});

test('the days that a habit no longer tells stay in its history', () => {
  useHabitHistoryStore.getState().setHistory(7, { '2026-04-01': 1 });
  useHabitListStore.getState().setHabits([makeHabit({ id: 7, recentDays: { '2026-05-02': 2 } })]);
  const recentDays = { '2026-05-10': 0 };
  takeInHabits([makeHabit({ id: 7, recentDays, serverUpdatedAt: '2026-05-10T23:59:00Z' })]);
  expect(findHeatmap(7)).toEqual({ '2026-04-01': 1, '2026-05-02': 2 });
});

test('a check-in for a past day counts there, and fails without a network', async () => {
  const past = { date: '2026-05-01', note: 'By train' };
  await expect(logHabit(7, past)).rejects.toBe(lost);
  post.mockResolvedValue(answer({ entryId: 3 }));
  await logHabit(7, past);
  expect(post.mock.lastCall?.slice(0, 2)).toMatchObject(['/api/habits/7/log', past]);
  expect([today(), requestQueue.length]).toEqual([[0], 0]);
});

test('a habit made without a network takes its check-ins and its place along', async () => {
  const { id } = await createHabit({ title: 'Run' });
  await logHabit(id);
  put.mockResolvedValue(answer([]));
  await reorderHabits([7, id]);
  expect(put).not.toHaveBeenCalled();

  post.mockReset().mockImplementation(async (path, body) => {
    if (path !== '/api/sync/push') return answer({ entryId: 3 });
    const [operation] = (body as { operations: { id: string }[] }).operations;
    return answer({ results: { [operation?.id ?? '']: { status: 'ok', serverId: 9 } } });
  });
  const made = makeHabit({ id: 9, title: 'Run', recentDays: {} });
  get.mockImplementation(async (path) => answer(path === '/api/habits' ? [made] : made));
  await jest.advanceTimersByTimeAsync(60_000);
  expect(post.mock.calls.map(([path]) => path)).toEqual(['/api/sync/push', '/api/habits/9/log']);
  expect(put.mock.calls.map(([, body]) => body)).toMatchObject([{ habitIds: [7, 9] }]);
});

test('a habit that was made without a network can be archived as soon as there is one', async () => {
  const { id } = await createHabit({ title: 'Run' });
  const made = makeHabit({ id: 9, title: 'Run', recentDays: {} });
  get.mockResolvedValue(answer(made));
  post.mockReset().mockImplementation(async (path, body) => {
    if (path !== '/api/sync/push') return answer({ ...made, archivedAt: '2026-05-10T23:59:00Z' });
    const [operation] = (body as { operations: { id: string }[] }).operations;
    return answer({ results: { [operation?.id ?? '']: { status: 'ok', serverId: 9 } } });
  });
  const archived = archiveHabit(id);
  await jest.advanceTimersByTimeAsync(10_000);
  await archived;
  expect(post.mock.lastCall?.[0]).toBe('/api/habits/9/archive');
  expect(shown().map((habit) => habit.id)).toEqual([7]);
});

test('a page that was opened before the service named its habit still checks it in after a reload', async () => {
  useHabitListStore.getState().setHabits([makeHabit({ id: 7, localId: -7 })]);
  await logHabit(-7);
  expect(today()).toEqual([1]);
  expect(post.mock.lastCall?.[0]).toBe('/api/habits/7/log');
});

test('after a crash the list and the queue give each other the taps that one of them lacks', async () => {
  await logHabit(7);
  await requestQueue.clearAll();
  for (let starts = 0; starts < 2; starts++) await restoreUnsentHabits();
  expect([today(), requestQueue.length]).toEqual([[1], 1]);
  useHabitListStore.getState().setHabits([makeHabit({ id: 7 })]);
  for (let starts = 0; starts < 2; starts++) await restoreUnsentHabits();
  expect([today(), requestQueue.length]).toEqual([[1], 1]);

  const counted = makeHabit({
    id: 7,
    recentDays: { '2026-05-10': 1 },
    serverUpdatedAt: '2026-05-10T23:59:59Z',
  });
  post.mockResolvedValue(answer({ entryId: 3, habit: counted }));
  await jest.advanceTimersByTimeAsync(30_000);
  await restoreUnsentHabits();
  expect([today(), requestQueue.length]).toEqual([[1], 0]);
});

test('a habit that was made and deleted without a network stays away after the next start', async () => {
  const { id } = await createHabit({ title: 'Run' });
  const before = shown();
  await deleteHabit(id);
  const after = shown();
  // After a crash the stored list may be the one from before.
  for (const habits of [after, before]) {
    useHabitListStore.getState().setHabits(habits);
    await restoreUnsentHabits();
    expect(shown().map((habit) => habit.id)).toEqual([7]);
  }
});

test('what other devices do to a habit shows at once', async () => {
  const listen = jest.spyOn(websocketService, 'onHabitUpdate').mockReturnValue(() => {});
  const stop = followHabits();
  const hear = async (news: object) => listen.mock.lastCall?.[0]({ payload: news } as never);
  const habit = makeHabit({
    id: 7,
    recentDays: { '2026-05-10': 2 },
    serverUpdatedAt: '2026-05-10T23:59:00Z',
  });
  await hear({ event: 'logged', habit });
  expect(today()).toEqual([2]);
  await hear({ event: 'deleted', habitId: 7 });
  expect(shown()).toEqual([]);
  stop();
});
