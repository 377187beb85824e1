import type { MoodClassification } from './mood';

/** Whole numbers that only some devices measure. */
export const EXTENDED_INT_METRIC_KEYS = [
  'basalCalories',
  'moveMinutes',
  'daylightMinutes',
  'distanceCyclingMeters',
  'distanceSwimmingMeters',
  'swimStrokes',
  'wheelchairPushes',
  'distanceWheelchairMeters',
  'avgHeartRate',
  'walkingHeartRateAvg',
  'heartRateRecovery',
  'bpSystolic',
  'bpDiastolic',
  'inhalerPuffs',
  'breathingDisturbances',
  'sixMinWalkMeters',
  'timesFallen',
  'alcoholDrinks',
  'handwashingCount',
  'toothbrushingCount',
  'irregularRhythmEvents',
  'highHeartRateEvents',
  'lowHeartRateEvents',
  'sleepApneaEvents',
] as const;

/** The same with decimals. */
export const EXTENDED_FLOAT_METRIC_KEYS = [
  'physicalEffortAvg',
  'afibBurdenPct',
  'perfusionIndexPct',
  'bloodGlucoseMgDl',
  'insulinUnits',
  'fvcL',
  'fev1L',
  'peakFlowLMin',
  'heightCm',
  'waistCm',
  'leanBodyMassKg',
  'basalBodyTempC',
  'walkingSpeedKmh',
  'walkingStepLengthCm',
  'walkingAsymmetryPct',
  'walkingDoubleSupportPct',
  'walkingSteadinessPct',
  'stairAscentSpeedMs',
  'stairDescentSpeedMs',
  'runningSpeedKmh',
  'runningPowerW',
  'runningStrideCm',
  'runningGroundContactMs',
  'runningVerticalOscCm',
  'envAudioExposureDb',
  'headphoneExposureDb',
  'uvIndexAvg',
  'bloodAlcoholPct',
] as const;

/** What else is measured in a day. */
const BASIC_METRIC_KEYS = [
  'steps',
  'distanceMeters',
  'activeCalories',
  'restingHeartRate',
  'sleepMinutes',
  'sleepDeepMinutes',
  'sleepCoreMinutes',
  'sleepRemMinutes',
  'sleepAwakeMinutes',
  'hrvMs',
  'spo2Pct',
  'respiratoryRate',
  'vo2Max',
  'weightKg',
  'bodyFatPct',
  'bmi',
  'wristTempC',
  'standMinutes',
  'exerciseMinutes',
  'flightsClimbed',
  'mindfulMinutes',
  'waterMl',
] as const;

export type ActivityMetric =
  | (typeof BASIC_METRIC_KEYS)[number]
  | (typeof EXTENDED_INT_METRIC_KEYS)[number]
  | (typeof EXTENDED_FLOAT_METRIC_KEYS)[number];

/** What was measured on one day; its sleep is that of the night that ends on it. */
export interface ActivityDaySummary extends Partial<Record<ActivityMetric, number | null>> {
  date: string;
  sleepStart?: string | null;
  sleepEnd?: string | null;
  menstrualFlow?: string | null;
}

export interface ActivityWorkout {
  id: number;
  date: string;
  activityType: string;
  title?: string | null;
  startedAt: string;
  durationSec: number;
  calories?: number | null;
  distanceMeters?: number | null;
  avgHeartRate?: number | null;
}

export interface MoodLogEntry {
  id: number;
  date: string;
  kind: 'momentaryEmotion' | 'dailyMood';
  /** From -1 to 1. */
  valence: number;
  classification: MoodClassification;
  labels?: string[] | null;
  associations?: string[] | null;
  recordedAt: string;
}

/** Some days that end with the one asked for. */
export interface ActivityOverview {
  today?: ActivityDaySummary | null;
  /** The oldest first, only those with data: none means that nothing was ever synced. */
  recentDays?: ActivityDaySummary[] | null;
  workouts?: ActivityWorkout[] | null;
  /** The oldest first. */
  moodToday?: MoodLogEntry[] | null;
  /** From 0 to 100. */
  bodyBattery?: number | null;
}

export interface SleepStageSegment {
  stage: 'awake' | 'core' | 'deep' | 'rem';
  startedAt: string;
  endedAt: string;
}

export interface SleepNight {
  /** None when the night's stages are not known. */
  segments?: SleepStageSegment[] | null;
}

/** The body battery of a day, and what moved it; all points are 0 or more. */
export interface BodyBatteryDetail {
  /** From 0 to 100. */
  level: number;
  /** What the night's sleep gave. */
  charge: number;
  /** What mindful minutes gave. */
  recharge: number;
  drains: { time: number; activity: number; focus: number };
  awakeHours: number;
  hasSleepData: boolean;
  inputs: {
    sleepMinutes?: number | null;
    sleepStart?: string | null;
    sleepEnd?: string | null;
    steps: number;
    exerciseMinutes: number;
    focusMinutes: number;
    mindfulMinutes: number;
  };
}
