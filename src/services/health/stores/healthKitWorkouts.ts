/*
 * Turns the workouts of Apple's health store into the form that is uploaded. Each one is checked
 * for an id and a length, its energy and distance are converted to kcal and metres, and its
 * average heart rate is asked for separately over its own time span. A failed workout query gives
 * an empty list, and a failed heart rate query costs only that one field.
 */
import type { UploadedWorkout } from '@/domain/health/activityUpload';
import { toDayKey } from '@/domain/time/wallTime';
import type { TimeRange } from './healthConnectClient';
import type { HealthKitClient } from './healthKitClient';

export async function readWorkouts(client: HealthKitClient, range: TimeRange): Promise<UploadedWorkout[]> {
  const workouts: UploadedWorkout[] = [];
  for (const workout of await client.queryWorkouts(range).catch(() => [])) {
    const { uuid, startDate, endDate, duration, totalEnergyBurned, totalDistance } = workout;
    // The stored duration is used only if it is in seconds; otherwise the time between start and
    // end counts.
    const seconds =
      duration?.unit === 's' ? duration.quantity : (endDate.getTime() - startDate.getTime()) / 1000;
    const durationSec = Math.round(seconds);
    // Checked after rounding, so less than half a second is dropped too. The negated form also
    // catches NaN.
    if (!uuid || !(durationSec > 0)) continue;
    // A result of 0 means unknown here, and the spread below then adds no field.
    const calories = inUnit(totalEnergyBurned, KCAL);
    const meters = inUnit(totalDistance, METERS);
    const heartRate = await client
      .queryAverage('HeartRate', 'count/min', { from: startDate, to: endDate })
      .catch(() => null);
    workouts.push({
      externalId: uuid,
      date: toDayKey(startDate),
      activityType: activityTypeName(client.names.workoutActivityType[workout.activityType]),
      startedAt: startDate.toISOString(),
      durationSec,
      ...(calories && { calories }),
      ...(meters && { distanceMeters: meters }),
      ...(heartRate && heartRate > 0 && { avgHeartRate: Math.round(heartRate) }),
    });
  }
  return workouts;
}

/**
 * Factors to the target unit: 4184 J give 1 kcal, 5.2 km give 5200 m.
 */
const KCAL: Readonly<Record<string, number>> = { kcal: 1, Cal: 1, cal: 1 / 1000, J: 1 / 4184 };
const METERS: Readonly<Record<string, number>> = { m: 1, km: 1000 };

/** None in a unit that the app doesn't know. */
const inUnit = (amount: { quantity: number; unit: string } | undefined, units: typeof KCAL): number =>
  amount ? Math.round(amount.quantity * (units[amount.unit] ?? 0)) : 0;

/** Under the name that Android's store has for it, where the two differ. */
function activityTypeName(name: string | undefined): string {
  if (!name) return 'other_workout';
  // Names without an entry are put into snake case: waterFitness becomes water_fitness.
  return NAMES[name] ?? name.replace(/[A-Z]/g, (letter) => `_${letter.toLowerCase()}`);
}

const NAMES: Readonly<Record<string, string>> = {
  cycling: 'biking',
  handCycling: 'biking',
  swimming: 'swimming_pool',
  traditionalStrengthTraining: 'strength_training',
  functionalStrengthTraining: 'strength_training',
  coreTraining: 'strength_training',
  stairs: 'stair_climbing',
  stepTraining: 'stair_climbing',
  downhillSkiing: 'skiing',
  crossCountrySkiing: 'skiing',
  snowSports: 'skiing',
  skatingSports: 'skating',
  climbing: 'rock_climbing',
  dance: 'dancing',
  cardioDance: 'dancing',
  socialDance: 'dancing',
  danceInspiredTraining: 'dancing',
  kickboxing: 'boxing',
  flexibility: 'stretching',
  preparationAndRecovery: 'stretching',
  cooldown: 'stretching',
};
