import { AxiosError, type AxiosResponse } from 'axios';
import type { AppUser } from '@/domain/account/appUser';
import { makeHabit } from '@/domain/habits/habitFixture';
import { flushPersisted } from '@/platform/persistStorage';
import { apiClient } from '@/services/http/apiClient';
import { useAuthStore } from '@/store/auth';
import { useHabitListStore } from '@/store/habitList';
import { useSettingsStore } from '@/store/settings';
import { queuedWrites } from '@/sync/queuedWrites';
import { requestQueue } from '@/sync/requestQueue';
import { sendQueuedWith } from '@/sync/writeHandlers';
import { decrementHabitLog, logHabit, noteCheckIn } from '.';

jest.mock('@/services/http/apiClient', () => ({ apiClient: { get: jest.fn(), post: jest.fn() } }));
const post = jest.mocked(apiClient.post);

const lost = new AxiosError('Network Error');
const refused = new AxiosError('No', '400', undefined, undefined, { status: 400, data: {} } as AxiosResponse);
const today = () => useHabitListStore.getState().habits.map(({ todayCount }) => todayCount);
const sent = () => post.mock.calls.map(([path, body]) => [path, (body as { note?: string }).note]);

beforeAll(() => {
  sendQueuedWith(queuedWrites);
  useSettingsStore.setState(({ settings }) => ({
    settings: { ...settings, timezone: 'UTC', dayStartMinute: 0 },
  }));
});
beforeEach(async () => {
  // A minute before midnight.
  jest.useFakeTimers({ now: new Date('2026-05-10T23:59:00Z') });
  jest.spyOn(console, 'log').mockImplementation();
  useAuthStore.setState({ user: { id: 'u1' } as AppUser });
  await requestQueue.clearAll();
  useHabitListStore.getState().setHabits([makeHabit({ id: 7 })]);
  post.mockReset().mockRejectedValue(lost);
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

  post.mockReset().mockResolvedValue({ data: { success: true, data: { entryId: 3 } } } as never);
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

test('a tap that the service refuses is told, and taken out of the count', async () => {
  post.mockRejectedValue(refused);
  jest
    .mocked(apiClient.get)
    .mockResolvedValue({ data: { success: true, data: makeHabit({ id: 7, recentDays: {} }) } } as never);
  const tapped = logHabit(7);
  expect(today()).toEqual([1]);
  await expect(tapped).rejects.toBe(refused);
  await jest.advanceTimersByTimeAsync(0);
  expect([today(), requestQueue.length]).toEqual([[0], 0]);
});
