import { AxiosError, type AxiosResponse } from 'axios';
import type { AppUser } from '@/domain/account/appUser';
import type { CycleDayEntry } from '@/domain/health/cycle';
import { type HealthSummary, waterTotal } from '@/domain/health/healthSummary';
import { appStorage } from '@/platform/storage';
import { clearKeptRecords, wipeLocalData } from '@/services/auth/wipeLocalData';
import { apiClient } from '@/services/http/apiClient';
import { useAuthStore } from '@/store/account/auth';
import { queuedWrites } from '@/sync/queuedWrites';
import { requestQueue } from '@/sync/requestQueue';
import { sendQueuedWith } from '@/sync/writeHandlers';
import { changeCycleDay, getCycleSettings, syncCycleFromServer, useCycle } from './cycle';
import { takeDose } from './doseWrites';
import { fetchHealthDay, openHealthDay, useHealthDay } from './healthDay';
import { enqueueWaterLog } from './waterWrite';

const failure = (status: number) =>
  new AxiosError('No', 'ERR', undefined, undefined, { status, data: {} } as AxiosResponse);
const LOST = new AxiosError('Network Error', 'ERR_NETWORK');
const DAY = '2026-03-05';
const DOSE = { planId: 1, date: DAY, timeSlot: '12:00' };
const plan = { id: 1, name: 'Iron', frequency: 'daily', times: ['noon'], createdAt: '2026-03-01T08:00:00Z' };

/** The service: what it holds, and what goes wrong on the way there and back. */
let cycle: { updatedAt: string | null; days: ({ date: string } & Partial<CycleDayEntry>)[] };
let day: HealthSummary;
let trouble: Error | null;
let isAnswerLost = false;
const put = jest.spyOn(apiClient, 'put');
const post = jest.spyOn(apiClient, 'post');
const get = jest.spyOn(apiClient, 'get');

const answer = (data: unknown) => {
  if (isAnswerLost) throw LOST;
  return { data: { success: true, data } } as never;
};
const otherDeviceLogs = (date: string) => {
  cycle = { updatedAt: `${cycle.updatedAt}+`, days: [...cycle.days, { date, flow: 'light' }] };
};
const pass = (ms = 0) => jest.advanceTimersByTimeAsync(ms);
const servedDays = () => cycle.days.map(({ date }) => date).sort();
const shownDays = () => Object.keys(useCycle.getState().settings.days);

beforeAll(() => sendQueuedWith(queuedWrites));
beforeEach(async () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 5, 12) });
  jest.spyOn(console, 'log').mockImplementation();
  useAuthStore.setState({ user: { id: 'u1' } as AppUser });
  await requestQueue.clearAll();
  await wipeLocalData();
  await clearKeptRecords();
  trouble = null;
  isAnswerLost = false;
  cycle = { updatedAt: 'v1', days: ['2025-01-01', '2025-01-02'].map((date) => ({ date, flow: 'light' })) };
  day = { water: { entries: [] }, medications: { plans: [plan as never], weekEntries: [] }, activity: null };
  get.mockImplementation(async (path) => {
    if (trouble) throw trouble;
    return answer(path.endsWith('cycle') ? structuredClone(cycle) : structuredClone(day));
  });
  put.mockImplementation(async (_path, body) => {
    if (trouble) throw trouble;
    const { updatedAt, days } = body as typeof cycle;
    if (updatedAt !== cycle.updatedAt) throw failure(409);
    cycle = { updatedAt: `${updatedAt}+`, days };
    return answer({ updatedAt: cycle.updatedAt });
  });
  post.mockImplementation(async (path, body) => {
    if (trouble) throw trouble;
    if (path.endsWith('water')) {
      const { amountMl, clientId } = body as { amountMl: number; clientId: string };
      const entries = day.water?.entries ?? [];
      const known = entries.find((cup) => cup.clientId === clientId);
      const cup = known ?? {
        id: entries.length + 1,
        amountMl,
        clientId,
        createdAt: new Date().toISOString(),
      };
      if (!known) day = { ...day, water: { entries: [...entries, cup] } };
      return answer(cup);
    }
    day = { ...day, medications: { ...day.medications, weekEntries: [DOSE] } };
    return answer(DOSE);
  });
});

test('a new phone that logs a day before it knows the others adds that day to them', async () => {
  changeCycleDay(DAY, { flow: 'medium' });
  expect(shownDays()).toEqual([DAY]);
  await pass(10_000);
  expect(servedDays()).toEqual(['2025-01-01', '2025-01-02', DAY]);
  expect(shownDays()).toEqual(servedDays());
});

test('days that two devices log at the same time are all there, whatever happens to the answers', async () => {
  await syncCycleFromServer();
  otherDeviceLogs('2026-03-01');
  isAnswerLost = true;
  changeCycleDay(DAY, { flow: 'medium', note: 'Tea helps' });
  await pass(3000);
  otherDeviceLogs('2026-03-02');
  isAnswerLost = false;
  await pass(70_000);
  expect(servedDays()).toEqual(['2025-01-01', '2025-01-02', '2026-03-01', '2026-03-02', DAY]);
  expect(cycle.days.find(({ date }) => date === DAY)).toMatchObject({ flow: 'medium', note: 'Tea helps' });
  expect(requestQueue.length).toBe(0);
});

test('a day that waits for the network stays over what the service tells, and outlasts its troubles', async () => {
  await syncCycleFromServer();
  put.mockRejectedValue(failure(500));
  changeCycleDay(DAY, { flow: 'medium' });
  otherDeviceLogs('2026-03-01');
  await syncCycleFromServer();
  expect(shownDays()).toEqual(['2025-01-01', '2025-01-02', '2026-03-01', DAY]);
  await pass(600_000);
  expect(requestQueue.length).toBe(1);
});

test('what an older version of the app kept moves over, and goes to a service that has nothing', async () => {
  const old = { lastPeriodStart: '2025-03-30', periodLength: 4 };
  await appStorage.setItem('cycle_settings_v1', JSON.stringify(old));
  cycle = { updatedAt: null, days: [] };
  const days = ['2025-03-30', '2025-03-31', '2025-04-01', '2025-04-02'];
  expect(Object.keys((await getCycleSettings()).days)).toEqual(days);
  expect(await syncCycleFromServer()).toBeNull();
  await pass(10_000);
  expect(servedDays()).toEqual(days);
  expect(await appStorage.getItem('cycle_settings_v1')).toBeNull();
});

const taken = () => useHealthDay.getState().summary.medications?.weekEntries?.length;
const drunk = () => waterTotal(useHealthDay.getState().summary);

test('a cup and a dose count once from the tap on, through lost answers and late ones', async () => {
  await openHealthDay(DAY);
  await fetchHealthDay(DAY);
  isAnswerLost = true;
  enqueueWaterLog(250, DAY);
  void takeDose(DOSE);
  expect([drunk(), taken()]).toEqual([250, 1]);
  await pass(100);
  isAnswerLost = false;
  // The service has both, and the queue doesn't know it yet.
  await fetchHealthDay(DAY);
  expect([requestQueue.length, drunk(), taken()]).toEqual([2, 250, 1]);

  const old = structuredClone(day);
  let tellLate = () => {};
  get.mockImplementationOnce(() => new Promise((resolve) => (tellLate = () => resolve(answer(old)))));
  const asked = fetchHealthDay(DAY);
  enqueueWaterLog(500, DAY);
  await pass(60_000);
  tellLate();
  await asked;
  expect([requestQueue.length, drunk(), taken()]).toEqual([0, 750, 1]);
  // And so it is after a restart without a network.
  useHealthDay.setState(useHealthDay.getInitialState(), true);
  await openHealthDay(DAY);
  expect([drunk(), taken()]).toEqual([750, 1]);
});

test('only a refusal opens a dose again', async () => {
  await openHealthDay(DAY);
  trouble = failure(500);
  await takeDose(DOSE);
  await pass(600_000);
  expect(taken()).toBe(1);
  trouble = null;
  await pass(70_000);
  expect([requestQueue.length, taken()]).toEqual([0, 1]);
  trouble = failure(400);
  await expect(takeDose({ ...DOSE, timeSlot: '20:00' })).rejects.toBe(trouble);
  expect(taken()).toBe(1);
});

test('yesterday’s cups are not today’s', async () => {
  trouble = LOST;
  await openHealthDay(DAY);
  enqueueWaterLog(250, DAY);
  expect(drunk()).toBe(250);
  await openHealthDay('2026-03-06');
  expect(drunk()).toBe(0);
});
