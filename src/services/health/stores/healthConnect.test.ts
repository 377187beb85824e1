import type { ActivitySyncPayload } from '@/domain/health/activityUpload';
import { apiClient } from '@/services/http/apiClient';
import { getLastActivitySyncAt } from '../activitySync';
import { getHealthConnectStatus, hasActivityPermissions, syncFromHealthConnect } from './healthConnect';
import type { HealthConnectClient, TimeRange } from './healthConnectClient';

const NOW = new Date(2026, 2, 5, 14);
const at = (day: number, hour: number, minute = 0) => new Date(2026, 2, day, hour, minute).toISOString();
const STAGES = { UNKNOWN: 0, AWAKE: 1, OUT_OF_BED: 3, LIGHT: 4, DEEP: 5, REM: 6 };

/** A store with these records, of which it tells those that begin within the range. */
function store(records: Record<string, object[]>, totals: Record<string, object> = {}): HealthConnectClient {
  const tell = async (type: string) => {
    if (!totals[type]) throw new Error('Not allowed');
    return totals[type];
  };
  const read = async (type: string, { from, to }: TimeRange) =>
    (records[type] ?? []).filter((record) => {
      const start = new Date((record as { startTime: string }).startTime);
      return from <= start && start < to;
    });
  return {
    sdkStatuses: { SDK_AVAILABLE: 3, SDK_UNAVAILABLE_PROVIDER_UPDATE_REQUIRED: 2 },
    sleepStages: STAGES,
    exerciseTypes: { RUNNING: 56 },
    initialize: async () => true,
    getSdkStatus: async () => 3,
    getGrantedPermissions: async () => [{ recordType: 'Distance', accessType: 'read' }],
    requestPermission: async (asked) => asked,
    openSettings: async () => {},
    aggregate: tell as never,
    readRecords: read as never,
  };
}

const post = jest.spyOn(apiClient, 'post');
beforeEach(() => {
  jest.useFakeTimers({ now: NOW });
  post.mockResolvedValue({ data: { success: true, data: {} } } as never);
});

async function uploaded(client: HealthConnectClient, days: number): Promise<ActivitySyncPayload> {
  await syncFromHealthConnect(client, days);
  return post.mock.lastCall?.[1] as ActivitySyncPayload;
}

test('a night belongs to the day on which it ends, with its stages where they are known', async () => {
  const night = (startTime: string, endTime: string, stages?: object[]) => ({ startTime, endTime, stages });
  const part = (stage: number, startTime: string, endTime: string) => ({ stage, startTime, endTime });
  const client = store({
    SleepSession: [
      night(at(3, 23), at(4, 6, 30)),
      night(at(4, 22), at(5, 7), [
        part(STAGES.AWAKE, at(4, 22), at(4, 23)),
        part(STAGES.DEEP, at(5, 1), at(5, 2)),
        part(STAGES.LIGHT, at(4, 23), at(5, 1)),
        part(STAGES.OUT_OF_BED, at(5, 2), at(5, 3)),
        part(2, at(5, 3), at(5, 4)),
      ]),
    ],
  });
  const { days } = await uploaded(client, 3);
  expect(days).toEqual([
    { date: '2026-03-03' },
    { date: '2026-03-04', sleepMinutes: 450, sleepStart: at(3, 23), sleepEnd: at(4, 6, 30) },
    {
      date: '2026-03-05',
      sleepMinutes: 240,
      sleepStart: at(4, 23),
      sleepEnd: at(5, 4),
      sleepDeepMinutes: 60,
      sleepCoreMinutes: 120,
      sleepRemMinutes: 0,
      sleepAwakeMinutes: 60,
      sleepStages: [
        { stage: 'awake', startedAt: at(4, 22), endedAt: at(4, 23) },
        { stage: 'core', startedAt: at(4, 23), endedAt: at(5, 1) },
        { stage: 'deep', startedAt: at(5, 1), endedAt: at(5, 2) },
      ],
    },
  ]);
});

test('what the store refuses to tell leaves out its own figures only', async () => {
  const session = { startTime: at(5, 7), endTime: at(5, 7, 30), exerciseType: 56, metadata: { id: 'a' } };
  const client = store(
    {
      ExerciseSession: [
        session,
        { ...session, exerciseType: 1, metadata: {} },
        { ...session, endTime: at(5, 7) },
      ],
    },
    { Steps: { COUNT_TOTAL: 0 }, Distance: { DISTANCE: { inMeters: 5200.4 } } },
  );
  expect(await uploaded(client, 1)).toEqual({
    source: 'health_connect',
    days: [{ date: '2026-03-05', steps: 0, distanceMeters: 5200 }],
    workouts: [
      {
        externalId: 'a',
        date: '2026-03-05',
        activityType: 'running',
        title: null,
        startedAt: at(5, 7),
        durationSec: 1800,
        distanceMeters: 5200,
      },
    ],
  });
  expect(await getLastActivitySyncAt()).toBe(NOW.toISOString());

  jest.setSystemTime(NOW.getTime() + 60_000);
  post.mockRejectedValue(new Error('offline'));
  await expect(syncFromHealthConnect(client)).rejects.toThrow('offline');
  expect(await getLastActivitySyncAt()).toBe(NOW.toISOString());
});

test('without a look at the steps there is no access', async () => {
  const client = store({});
  expect(await hasActivityPermissions(client)).toBe(false);
  const failing = { ...client, getSdkStatus: () => Promise.reject(new Error()) };
  const old = { ...client, getSdkStatus: async () => 2 };
  expect(await Promise.all([client, old, failing].map(getHealthConnectStatus))).toEqual([
    'ready',
    'update_required',
    'unavailable',
  ]);
});
