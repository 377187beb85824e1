// Nobody calls it yet: it is for the native module that reads Android's health store, once the app has one.

import { addDaysToKey, daysFrom, getTodayString, parseDateKey } from '@/domain/calendar/dateKeys';
import {
  type SleepPart,
  sleepFields,
  type UploadedDay,
  type UploadedWorkout,
} from '@/domain/health/activityUpload';
import { toDayKey } from '@/domain/time/wallTime';
import { clock } from '@/platform/clock';
import { noteActivitySync, syncActivityData } from '../activitySync';
import type { HealthConnectClient, TimeRange } from './healthConnectClient';

/**
 * Reads what Android's health store has measured and sends it to the service. No screen does that yet; the client is the
 * caller's.
 */

/** In this order the user is asked for them; steps are what it can't do without. */
const RECORD_TYPES = [
  'Steps',
  'Distance',
  'ActiveCaloriesBurned',
  'TotalCaloriesBurned',
  'RestingHeartRate',
  'HeartRate',
  'SleepSession',
  'ExerciseSession',
] as const;
const PERMISSIONS = RECORD_TYPES.map((recordType) => ({ recordType, accessType: 'read' }));

const HOUR_MS = 3_600_000;
const SESSIONS_READ = 50;

export async function getHealthConnectStatus(
  client: HealthConnectClient,
): Promise<'ready' | 'update_required' | 'unavailable'> {
  const { SDK_AVAILABLE, SDK_UNAVAILABLE_PROVIDER_UPDATE_REQUIRED } = client.sdkStatuses;
  const status = await client.getSdkStatus().catch(() => null);
  if (status === SDK_AVAILABLE) return 'ready';
  return status === SDK_UNAVAILABLE_PROVIDER_UPDATE_REQUIRED ? 'update_required' : 'unavailable';
}

export const hasActivityPermissions = (client: HealthConnectClient): Promise<boolean> =>
  maySeeSteps(client, () => client.getGrantedPermissions());

export const requestActivityPermissions = (client: HealthConnectClient): Promise<boolean> =>
  maySeeSteps(client, () => client.requestPermission(PERMISSIONS));

async function maySeeSteps(
  client: HealthConnectClient,
  ask: HealthConnectClient['getGrantedPermissions'],
): Promise<boolean> {
  try {
    await client.initialize();
    const granted = await ask();
    return granted.some(({ recordType, accessType }) => recordType === 'Steps' && accessType === 'read');
  } catch {
    return false;
  }
}

export function openHealthConnect(client: HealthConnectClient): void {
  client.openSettings().catch(() => undefined);
}

/** Sends the last days. What the store fails to tell is left out; only the way to the service can fail. */
export async function syncFromHealthConnect(client: HealthConnectClient, count = 7): Promise<unknown> {
  await client.initialize();
  const now = new Date(clock.now());
  const first = addDaysToKey(getTodayString(), 1 - count);
  const days: UploadedDay[] = [];
  for (const date of daysFrom(first, count)) {
    const end = parseDateKey(addDaysToKey(date, 1));
    days.push(await readDaySummary(client, date, end < now ? end : now));
  }
  const workouts = await readWorkouts(client, { from: parseDateKey(first), to: now });
  const reply = await syncActivityData({ source: 'health_connect', days, workouts });
  await noteActivitySync();
  return reply;
}

async function readDaySummary(client: HealthConnectClient, date: string, to: Date): Promise<UploadedDay> {
  const from = parseDateKey(date);
  const during = { from, to };
  const night = {
    from: new Date(from.getTime() - 6 * HOUR_MS),
    to: new Date(from.getTime() + 12 * HOUR_MS),
  };
  return {
    date,
    ...(await ifTold(async () => ({
      steps: Math.round((await client.aggregate('Steps', during)).COUNT_TOTAL),
    }))),
    ...(await ifTold(async () => ({
      distanceMeters: Math.round((await client.aggregate('Distance', during)).DISTANCE.inMeters),
    }))),
    ...(await ifTold(async () => {
      const { ACTIVE_CALORIES_TOTAL } = await client.aggregate('ActiveCaloriesBurned', during);
      return { activeCalories: Math.round(ACTIVE_CALORIES_TOTAL.inKilocalories) };
    })),
    ...(await ifTold(async () => {
      const last = (await client.readRecords('RestingHeartRate', during)).at(-1);
      return last && { restingHeartRate: Math.round(last.beatsPerMinute) };
    })),
    ...(await ifTold(async () => sleepFields(await readNight(client, night)))),
  };
}

/** Sessions without stages are sleep as a whole. */
async function readNight(client: HealthConnectClient, night: TimeRange): Promise<SleepPart[]> {
  const { AWAKE, LIGHT, DEEP, REM, UNKNOWN, OUT_OF_BED } = client.sleepStages;
  const names = new Map<number, SleepPart['stage']>([
    [AWAKE, 'awake'],
    [LIGHT, 'core'],
    [DEEP, 'deep'],
    [REM, 'rem'],
  ]);
  const sessions = await client.readRecords('SleepSession', night);
  return sessions
    .filter(({ startTime, endTime }) => Date.parse(endTime) > Date.parse(startTime))
    .flatMap((session): { stage: number | null; startTime: string; endTime: string }[] =>
      session.stages?.length
        ? session.stages.filter(({ stage }) => stage !== UNKNOWN && stage !== OUT_OF_BED)
        : [{ ...session, stage: null }],
    )
    .map(({ stage, startTime, endTime }) => ({
      stage: (stage !== null && names.get(stage)) || 'asleep',
      startedAt: new Date(startTime),
      endedAt: new Date(endTime),
    }));
}

async function readWorkouts(client: HealthConnectClient, range: TimeRange): Promise<UploadedWorkout[]> {
  const sessions = await client.readRecords('ExerciseSession', range, SESSIONS_READ).catch(() => []);
  const nameOf = new Map(
    Object.entries(client.exerciseTypes).map(([name, value]) => [value, name.toLowerCase()]),
  );
  const workouts: UploadedWorkout[] = [];
  for (const { metadata, exerciseType, title, startTime, endTime } of sessions) {
    const during = { from: new Date(startTime), to: new Date(endTime) };
    const durationSec = Math.round((during.to.getTime() - during.from.getTime()) / 1000);
    if (!metadata?.id || !(durationSec > 0)) continue;
    workouts.push({
      externalId: metadata.id,
      date: toDayKey(during.from),
      activityType: nameOf.get(exerciseType) ?? 'other_workout',
      title: title || null,
      startedAt: during.from.toISOString(),
      durationSec,
      ...(await ifTold(async () => {
        const { ENERGY_TOTAL } = await client.aggregate('TotalCaloriesBurned', during);
        return ifAboveZero('calories', ENERGY_TOTAL.inKilocalories);
      })),
      ...(await ifTold(async () =>
        ifAboveZero('distanceMeters', (await client.aggregate('Distance', during)).DISTANCE.inMeters),
      )),
      ...(await ifTold(async () =>
        ifAboveZero('avgHeartRate', (await client.aggregate('HeartRate', during)).BPM_AVG),
      )),
    });
  }
  return workouts;
}

const ifAboveZero = (field: 'calories' | 'distanceMeters' | 'avgHeartRate', value: number) =>
  Math.round(value) > 0 ? { [field]: Math.round(value) } : {};

/** A question that the store can't answer leaves its fields out, and no others. */
async function ifTold<T extends object>(ask: () => Promise<T | undefined>): Promise<T | undefined> {
  try {
    return await ask();
  } catch {
    return undefined;
  }
}
