/*
 * Checks the reading and upload of Apple health data against a fake client, and the rules by which
 * a sync runs by itself. The first test compares whole day summaries, the second catches the body
 * that would be posted, and the third counts runs by moving the stored time of the last sync back.
 * Dates are built in local time, because days are cut at local midnight.
 */
import { clock } from '@/platform/clock';
import { appStorage } from '@/platform/storage';
import { apiClient } from '@/services/http/apiClient';
import { runActivitySync, subscribeActivitySynced } from './activityAutoSync';
import { readDailySummaries, syncRange } from './healthKit';
import type { HealthKitClient } from './healthKitClient';

/**
 * Months count from 0 in a Date, so 2 is March.
 */
const at = (day: number, hour: number, minute = 0) => new Date(2026, 2, day, hour, minute);
/**
 * Ends in the middle of the second day, so two summaries are expected: 4 and 5 March.
 */
const RANGE = { from: at(4, 0), to: at(5, 14) };

interface Store {
  /** Figures of 4 March. */
  quantities?: Record<string, number>;
  samples?: Record<string, [value: number, startDate: Date, endDate: Date][]>;
  workouts?: object[];
  moods?: object[];
}

function store({ quantities = {}, samples = {}, workouts = [], moods = [] }: Store): HealthKitClient {
  return {
    names: {
      sleepAnalysis: { 0: 'inBed', 2: 'awake', 3: 'asleepCore', 4: 'asleepDeep', 5: 'asleepREM' },
      menstrualFlow: { 1: 'unspecified', 2: 'light', 4: 'heavy', 5: 'none' },
      workoutActivityType: { 13: 'cycling', 82: 'waterFitness' },
      stateOfMindKind: { 1: 'momentaryEmotion', 2: 'dailyMood' },
      valenceClassification: { 6: 'pleasant' },
      stateOfMindLabel: { 5: 'calm' },
      stateOfMindAssociation: {},
    },
    // Gives one bucket, for 4 March, whatever the range; 5 March therefore never has a quantity. A
    // type that the test doesn't set comes back as null, like a day without data.
    async queryDays({ type }) {
      // One quantity always fails, which shows that the other fields of the day survive it.
      if (type === 'FlightsClimbed') throw new Error('Not allowed');
      return [{ startDate: at(4, 0), quantity: quantities[type] ?? null }];
    },
    queryAverage: async () => 141.6,
    queryCategorySamples: async (type) =>
      (samples[type] ?? []).map(([value, startDate, endDate]) => ({ value, startDate, endDate })),
    queryWorkouts: async () => workouts as never,
    queryStateOfMind: async () => moods as never,
  };
}

test('a day holds what was measured of it, in the units that the service knows', async () => {
  const quantities = {
    StepCount: 0,
    OxygenSaturation: 0.97,
    BodyFatPercentage: 21.44,
    AppleWalkingSteadiness: 1,
    AppleSleepingWristTemperature: 35.26,
    BodyTemperature: 36.6,
  };
  // Traced for sleep: 23:00 to 7:00 gives the 480 minutes of 4 March, and the time in bed around
  // it adds nothing. The deep sleep that ends at 23:30 on 4 March counts for 5 March, with 90
  // minutes. The heavier of two flows on one day wins, whatever their order.
  const client = store({
    quantities,
    samples: {
      HandwashingEvent: [
        [0, at(4, 8), at(4, 8)],
        [0, at(4, 9), at(4, 9)],
      ],
      MindfulSession: [
        [0, at(4, 8), at(4, 8, 10)],
        [0, at(5, 8), new Date(at(5, 8).getTime() + 40_000)],
      ],
      MenstrualFlow: [
        [4, at(4, 8), at(4, 8)],
        [2, at(4, 20), at(4, 20)],
        [5, at(5, 8), at(5, 8)],
      ],
      SleepAnalysis: [
        [0, at(3, 22), at(4, 8)],
        [3, at(3, 23), at(4, 7)],
        // A nap belongs to no night.
        [3, at(4, 13), at(4, 14)],
        [4, at(4, 22), at(4, 23, 30)],
      ],
    },
  });
  expect(await readDailySummaries(client, RANGE)).toMatchObject([
    {
      date: '2026-03-04',
      spo2Pct: 97,
      bodyFatPct: 21.4,
      walkingSteadinessPct: 100,
      wristTempC: 35.3,
      handwashingCount: 2,
      mindfulMinutes: 10,
      menstrualFlow: 'heavy',
      sleepMinutes: 480,
    },
    { date: '2026-03-05', menstrualFlow: 'none', sleepMinutes: 90, sleepDeepMinutes: 90 },
  ]);
  const [first, second] = await readDailySummaries(client, RANGE);
  // A step count of 0 is left out, not sent as a zero.
  expect(first).not.toHaveProperty('steps');
  // The session of 5 March lasts 40 seconds, less than the full minute that a day needs.
  expect(second).not.toHaveProperty('mindfulMinutes');
  // Without a wrist temperature the body temperature fills the same field; in the first store,
  // where both exist, the wrist's 35.26 wins and becomes 35.3.
  const [warm] = await readDailySummaries(store({ quantities: { BodyTemperature: 36.6 } }), RANGE);
  expect(warm).toEqual({ date: '2026-03-04', wristTempC: 36.6 });
});

test('workouts and moods keep their names; a range with nothing in it is not sent', async () => {
  const post = jest
    .spyOn(apiClient, 'post')
    .mockResolvedValue({ data: { success: true, data: {} } } as never);
  expect(await syncRange(store({}), RANGE, true)).toEqual({ days: 0, workouts: 0 });
  expect(post).not.toHaveBeenCalled();

  const ride = { uuid: 'a', startDate: at(4, 8), endDate: at(4, 9), activityType: 13 };
  const mood = { uuid: 'm', startDate: at(4, 8), valence: 0.5, labels: [5, 99], associations: [1] };
  // The second ride is in miles, which the reader has no factor for, so it loses its distance but
  // stays. The ride without a uuid is dropped, and so is the mood of kind 3, which has no name.
  const client = store({
    workouts: [
      {
        ...ride,
        totalEnergyBurned: { quantity: 4184, unit: 'J' },
        totalDistance: { quantity: 5.2, unit: 'km' },
      },
      { ...ride, uuid: 'b', activityType: 82, totalDistance: { quantity: 3, unit: 'mi' } },
      { ...ride, uuid: undefined },
    ],
    moods: [
      { ...mood, kind: 2, valenceClassification: 6 },
      { ...mood, kind: 1, valenceClassification: 99 },
      { ...mood, kind: 3 },
    ],
  });
  // The rides carry no duration, so 3600 seconds come from start and end. 4184 J make 1 kcal, 5.2
  // km make 5200 m, and the average of 141.6 is rounded to 142. Label 99 has no name and vanishes,
  // while an unnamed classification becomes neutral.
  await syncRange(client, RANGE, true);
  expect(post.mock.lastCall?.[1]).toMatchObject({
    source: 'healthkit',
    days: [],
    workouts: [
      { activityType: 'biking', durationSec: 3600, calories: 1, distanceMeters: 5200, avgHeartRate: 142 },
      { activityType: 'water_fitness', durationSec: 3600 },
    ],
    stateOfMind: [
      { kind: 'dailyMood', classification: 'pleasant', labels: ['calm'], associations: [] },
      { kind: 'momentaryEmotion', classification: 'neutral' },
    ],
  });
});

test('the store is read by itself only after a first upload, and not again within half an hour', async () => {
  const runs: string[] = [];
  const kit = {
    getStatus: async () => 'ready',
    sync: async () => runs.push('all'),
    syncRecent: async () => runs.push('recent'),
  };
  const minutesAgo = (minutes: number) =>
    appStorage.setItem('activity_last_sync_at', new Date(clock.now() - minutes * 60_000).toISOString());
  await runActivitySync(kit, 'test', true);
  await minutesAgo(29);
  await runActivitySync(kit, 'test');
  expect(runs).toEqual([]);

  await minutesAgo(31);
  const heard = jest.fn();
  const stop = subscribeActivitySynced(heard);
  subscribeActivitySynced(heard);
  // Both calls start before either has ended, and together they may add only one entry to the
  // runs.
  await Promise.all([runActivitySync(kit, 'test'), runActivitySync(kit, 'test')]);
  stop();
  await appStorage.setItem('healthkit_backfill_done_at_v4', 'yes');
  await runActivitySync(kit, 'test');
  expect([runs, heard.mock.calls.length]).toEqual([['recent', 'all'], 1]);

  const warned = jest.spyOn(console, 'warn').mockImplementation();
  // The rejection must end in a warning: if it came through, this await would fail the test.
  await runActivitySync({ ...kit, sync: () => Promise.reject(new Error('offline')) }, 'start');
  expect(warned).toHaveBeenCalledWith('[ActivityAutoSync] Sync (start) failed:', 'offline');
  // A failed run must not block the next one. The failing sync adds nothing to the list, so this
  // call brings it to three.
  await runActivitySync(kit, 'test');
  expect(runs).toHaveLength(3);
});
