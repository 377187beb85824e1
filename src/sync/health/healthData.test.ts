import { AxiosError, type AxiosResponse } from 'axios';
import type { AppUser } from '@/domain/account/appUser';
import type { CycleDayEntry } from '@/domain/health/cycle';
import { type HealthSummary, waterTotal } from '@/domain/health/healthSummary';
import type { MedicationPlanWrite } from '@/domain/health/medication';
import { appStorage } from '@/platform/storage';
import { clearKeptRecords, wipeLocalData } from '@/services/auth/wipeLocalData';
import { saveCachedHealthSummary } from '@/services/health/healthSummaryCache';
import { apiClient } from '@/services/http/apiClient';
import { useAuthStore } from '@/store/account/auth';
import { queuedWrites } from '@/sync/queuedWrites';
import { requestQueue } from '@/sync/requestQueue';
import { sendQueuedWith } from '@/sync/writeHandlers';
import {
  changeCycleDay,
  changeCycleLengths,
  changeCycleNote,
  getCycleSettings,
  syncCycleFromServer,
  useCycle,
} from './cycle';
import { enqueueMedicationCheck, enqueueMedicationUncheck, takeDose } from './doseWrites';
import { fetchHealthDay, loadHealthDay, openHealthDay, useHealthDay } from './healthDay';
import { medicationPlans } from './medicationPlans';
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

test.each([
  ['cycle_settings_v1', { lastPeriodStart: '2025-03-30', periodLength: 4 }],
  ['cycle_data_v1', { periodDays: ['2025-03-30', '2025-03-31', '2025-04-01', '2025-04-02'] }],
])(
  'what an older version of the app kept as %s moves over, and goes to a service that has nothing',
  async (key, old) => {
    await appStorage.setItem(key, JSON.stringify(old));
    cycle = { updatedAt: null, days: [] };
    const days = ['2025-03-30', '2025-03-31', '2025-04-01', '2025-04-02'];
    expect(Object.keys((await getCycleSettings()).days)).toEqual(days);
    expect(await syncCycleFromServer()).toBeNull();
    await pass(10_000);
    expect(servedDays()).toEqual(days);
    expect(await appStorage.getItem(key)).toBeNull();
  },
);

test('the last change of a day counts, also when the first one has to be sent again', async () => {
  await syncCycleFromServer();
  put.mockRejectedValueOnce(failure(500));
  changeCycleDay(DAY, { flow: 'medium' });
  await pass(100);
  changeCycleDay(DAY, { flow: null });
  await pass(70_000);
  expect(servedDays()).toEqual(['2025-01-01', '2025-01-02']);
});

test('changed lengths and a note that was taken out reach the service', async () => {
  cycle.days = [{ date: DAY, flow: 'light', note: 'Old' }];
  await syncCycleFromServer();
  changeCycleLengths({ cycleLength: 31, periodLength: 6 });
  changeCycleNote(DAY, ' ', 'Old');
  await pass(10_000);
  const days = [{ date: DAY, flow: 'light', note: null }];
  expect(put.mock.lastCall?.[1]).toMatchObject({ cycleLength: 31, periodLength: 6, days });
});

test('what was asked for one user is neither shown nor kept when they have left', async () => {
  const answers: (() => void)[] = [];
  get.mockImplementation(
    (path) =>
      new Promise((resolve) => {
        answers.push(() => resolve(answer(path.endsWith('cycle') ? cycle : day)));
      }),
  );
  await openHealthDay(DAY);
  const asked = [syncCycleFromServer(), fetchHealthDay(DAY)];
  await pass();
  await wipeLocalData();
  useHealthDay.setState({ date: DAY });
  for (const tell of answers) tell();
  expect(answers).toHaveLength(2);
  await Promise.all(asked);
  await pass();
  expect([shownDays(), useHealthDay.getState().summary.water]).toEqual([[], undefined]);
  // A store may already have noted that it is empty.
  const kept = await Promise.all((await appStorage.getAllKeys()).map((name) => appStorage.getItem(name)));
  expect(kept.join()).not.toMatch(/Iron|light|water/);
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

test('doses that may have been ticked elsewhere wait for the service, but not long where the device knows the day', async () => {
  await saveCachedHealthSummary(DAY, day);
  get.mockReturnValue(new Promise(() => {}));
  void loadHealthDay(DAY);
  await pass(3000);
  expect(useHealthDay.getState().wasAsked).toBe(false);
  await pass(1000);
  expect(useHealthDay.getState().wasAsked).toBe(true);
});

test('only a refusal opens a dose again, and no trouble spills a cup', async () => {
  await openHealthDay(DAY);
  trouble = failure(500);
  await takeDose(DOSE);
  enqueueWaterLog(250, DAY);
  await pass(600_000);
  expect([taken(), drunk()]).toEqual([1, 250]);
  trouble = null;
  await pass(70_000);
  expect([requestQueue.length, taken(), drunk()]).toEqual([0, 1, 250]);
  trouble = failure(400);
  await expect(takeDose({ ...DOSE, timeSlot: '20:00' })).rejects.toBe(trouble);
  expect(taken()).toBe(1);
});

test('a dose whose tick was taken back is open in the end, whatever its time is called', async () => {
  const sent: string[] = [];
  let failing = 'check';
  post.mockImplementation(async (path) => {
    const what = path.slice(path.lastIndexOf('/') + 1);
    if (what === failing) throw failure(500);
    sent.push(what);
    return answer(null);
  });
  void enqueueMedicationCheck(1, 'noon', DAY);
  await pass(100);
  void enqueueMedicationUncheck(1, '12:00', DAY);
  for (const next of ['uncheck', '']) {
    await pass(600_000);
    failing = next;
  }
  await pass(70_000);
  expect([sent, requestQueue.length]).toEqual([['check', 'uncheck'], 0]);
});

test.each([
  ['taken back', enqueueMedicationUncheck, 'untakenAt', 'takenAt', 'weekEntries', 0],
  ['ticked again', enqueueMedicationCheck, 'takenAt', 'untakenAt', 'weekUntaken', 1],
] as const)(
  'a dose is %s for when that was done, and what another device has done since shows',
  async (_what, tap, own, others, list, count) => {
    const at = (...time: number[]) => new Date(2026, 2, 5, ...(time as [number])).toISOString();
    // By a clock that is ahead.
    day = { ...day, medications: { ...day.medications, [list]: [{ ...DOSE, [others]: at(12, 30) }] } };
    await openHealthDay(DAY);
    await fetchHealthDay(DAY);
    trouble = LOST;
    void tap(1, 'noon', DAY);
    await pass(100);
    expect(taken()).toBe(count);
    post.mockImplementation(async () => answer({ ...DOSE, [others]: at(13) }));
    await pass(600_000);
    const sent = { date: DAY, timeSlot: 'noon', [own]: at(12, 30, 0, 1) };
    expect(post.mock.lastCall?.[1]).toEqual(sent);
    expect([requestQueue.length, taken()]).toEqual([0, 1 - count]);
  },
);

test('a dose that is taken back and ticked again is newer each time, though another device’s clock is ahead', async () => {
  const at = (ms: number) => new Date(2026, 2, 5, 12, 30, 0, ms).toISOString();
  day = { ...day, medications: { ...day.medications, weekEntries: [{ ...DOSE, takenAt: at(0) }] } };
  await openHealthDay(DAY);
  await fetchHealthDay(DAY);
  const sent: unknown[] = [];
  post.mockImplementation(async (_path, told) => {
    sent.push(told);
    return answer(null);
  });
  for (const tap of [enqueueMedicationUncheck, enqueueMedicationCheck]) {
    void tap(1, 'noon', DAY);
    await pass(100);
  }
  await pass(600_000);
  expect(sent).toMatchObject([{ untakenAt: at(1) }, { takenAt: at(2) }]);
});

test('a dose of a plan that was made without a network counts from the tap on, and for the plan that the service makes', async () => {
  day = { medications: { plans: [] }, activity: null };
  await openHealthDay(DAY);
  await fetchHealthDay(DAY);
  trouble = LOST;
  await medicationPlans.create({ name: 'Zinc', frequency: 'daily', times: ['08:00'] } as MedicationPlanWrite);
  const id = medicationPlans.useStore.getState().records[0]?.id ?? 0;
  await takeDose({ planId: id, date: DAY, timeSlot: '08:00' });
  /** Of the plan, and of the plan whose dose was taken. */
  const shownIds = () => {
    const { plans, weekEntries } = useHealthDay.getState().summary.medications ?? {};
    return [plans?.[0]?.id, weekEntries?.[0]?.planId];
  };
  expect(shownIds()).toEqual([id, id]);

  const checked: string[] = [];
  let isReached = false;
  post.mockImplementation(async (path, body) => {
    if (path.endsWith('plans')) return answer({ ...(body as object), id: 9 });
    if (!isReached) throw LOST;
    checked.push(path);
    return answer(null);
  });
  await pass(120_000);
  expect(shownIds()).toEqual([9, 9]);
  isReached = true;
  await pass(600_000);
  expect([checked, shownIds()]).toEqual([['/api/health/medication-plans/9/check'], [9, 9]]);
});

test('a plan arrives with its note and the photo of its pill, also on a bad line', async () => {
  const photo = { url: 'https://x/pill.jpg' };
  const sent: unknown[] = [];
  let isLost = true;
  post.mockImplementation(async (path, body) => {
    if (path.endsWith('photo') && isLost) {
      isLost = false;
      throw LOST;
    }
    sent.push(body);
    return answer({ ...(body as object), id: 9 });
  });
  const form = { name: 'Zinc', note: 'With food', times: ['08:00'] };
  await medicationPlans.create({ ...form, pillPhotoUrl: photo.url } as MedicationPlanWrite);
  await pass(120_000);
  expect(sent).toEqual([expect.objectContaining(form), expect.objectContaining(form), photo]);
});

test('a corrected name that waited for a network leaves the times that another device has changed', async () => {
  trouble = LOST;
  await medicationPlans.update(plan.id, { name: 'Iron plus' });
  const changed = { times: ['09:00'], timesSince: { '09:00': DAY } };
  get.mockImplementation(async () => answer({ ...plan, ...changed }));
  put.mockImplementation(async (_path, body) => answer({ ...plan, ...(body as object) }));
  await pass(120_000);
  const [, sent] = put.mock.lastCall ?? [];
  expect(sent).toMatchObject({ name: 'Iron plus', ...changed });
});

test('a stored day never takes the place of a fresh one', async () => {
  day = { ...day, water: { entries: [{ id: 1, amountMl: 250, createdAt: '' }] } };
  await openHealthDay(DAY);
  await fetchHealthDay(DAY);
  await pass();
  await saveCachedHealthSummary(DAY, {});
  await openHealthDay(DAY);
  expect(drunk()).toBe(250);
});

test('a cup and a dose that were sent outlast a restart on a day of which the service has told nothing yet', async () => {
  await saveCachedHealthSummary('2026-03-04', {});
  get.mockRejectedValue(LOST);
  enqueueWaterLog(250, DAY);
  await takeDose(DOSE);
  await pass(1000);
  expect(requestQueue.length).toBe(0);
  useHealthDay.setState(useHealthDay.getInitialState(), true);
  await openHealthDay(DAY);
  expect([drunk(), taken()]).toEqual([250, 1]);
});

test('a new day without a network begins with what the week has told', async () => {
  const steps = { date: DAY, steps: 4000 };
  day = {
    ...{ water: { entries: [{ id: 1, amountMl: 250, createdAt: '' }] } },
    medications: { plans: [plan as never], weekEntries: [DOSE] },
    activity: { today: steps, recentDays: [steps], bodyBattery: 40 },
  };
  await fetchHealthDay(DAY);
  await pass();
  trouble = LOST;
  await openHealthDay('2026-03-06');
  const { activity } = useHealthDay.getState().summary;
  expect([drunk(), taken(), activity]).toEqual([0, 1, { recentDays: [steps] }]);
});

test('yesterday’s cups are not today’s', async () => {
  trouble = LOST;
  await openHealthDay(DAY);
  enqueueWaterLog(250, DAY);
  expect(drunk()).toBe(250);
  await openHealthDay('2026-03-06');
  expect(drunk()).toBe(0);
  // Neither once they are sent, nor by an answer that was asked for before midnight.
  trouble = null;
  await pass(120_000);
  expect(day.water?.entries).toHaveLength(1);
  await fetchHealthDay(DAY);
  expect(drunk()).toBe(0);
  await pass();
  await openHealthDay('2026-03-06');
  expect(drunk()).toBe(0);
});
