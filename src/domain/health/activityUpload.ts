import type { ActivityDaySummary, ActivityWorkout, MoodLogEntry, SleepStageSegment } from './activity';

/** A day as the phone's health store tells it; what it doesn't know is left out. */
export interface UploadedDay extends ActivityDaySummary {
  sleepStages?: SleepStageSegment[];
}

/** `externalId` is its name in the store, so that it is kept once however often it is sent. */
export type UploadedWorkout = Omit<ActivityWorkout, 'id'> & { externalId: string };

export type ActivityStateOfMind = Omit<MoodLogEntry, 'id' | 'classification'> & {
  externalId: string;
  classification: string;
};

export interface ActivitySyncPayload {
  source: 'health_connect' | 'healthkit';
  /** The oldest first. */
  days: UploadedDay[];
  workouts: UploadedWorkout[];
  stateOfMind?: ActivityStateOfMind[];
}

/** A stretch of a night; "asleep" where the store knows no more than that. */
export interface SleepPart {
  stage: SleepStageSegment['stage'] | 'asleep';
  startedAt: Date;
  endedAt: Date;
}

const LONGEST_SLEEP_MIN = 960;

/** What a night's stretches come to for the day on which it ends. */
export function sleepFields(night: readonly SleepPart[]): Partial<UploadedDay> {
  const parts = night.filter(({ startedAt, endedAt }) => endedAt > startedAt);
  const minutesOf = (...stages: SleepPart['stage'][]) =>
    parts
      .filter(({ stage }) => stages.includes(stage))
      .reduce((sum, { startedAt, endedAt }) => sum + (endedAt.getTime() - startedAt.getTime()) / 60_000, 0);
  const asleep = parts.filter(({ stage }) => stage !== 'awake');
  if (asleep.length === 0) return {};
  const fields: Partial<UploadedDay> = {
    sleepMinutes: Math.min(LONGEST_SLEEP_MIN, Math.round(minutesOf('asleep', 'deep', 'core', 'rem'))),
    sleepStart: isoOf(Math.min(...asleep.map(({ startedAt }) => startedAt.getTime()))),
    sleepEnd: isoOf(Math.max(...asleep.map(({ endedAt }) => endedAt.getTime()))),
  };
  if (minutesOf('deep', 'core', 'rem') < 1) return fields;
  return {
    ...fields,
    sleepDeepMinutes: Math.round(minutesOf('deep')),
    sleepCoreMinutes: Math.round(minutesOf('core')),
    sleepRemMinutes: Math.round(minutesOf('rem')),
    sleepAwakeMinutes: Math.round(minutesOf('awake')),
    sleepStages: parts
      .flatMap(({ stage, startedAt, endedAt }) =>
        stage === 'asleep'
          ? []
          : { stage, startedAt: startedAt.toISOString(), endedAt: endedAt.toISOString() },
      )
      .sort((a, b) => (a.startedAt < b.startedAt ? -1 : 1)),
  };
}

const isoOf = (ms: number): string => new Date(ms).toISOString();
