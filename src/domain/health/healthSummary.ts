import type { ActivityOverview } from './activity';
import {
  type Dose,
  isSameDose,
  type MedicationCheck,
  type MedicationPlan,
  type UntakenDose,
} from './medication';

export interface WaterLogEntry {
  id: number;
  amountMl: number;
  createdAt: string;
  /** Its name from the device that poured it. */
  clientId?: string | null;
}

/** Something eaten; what is missing counts as 0. */
export interface CalorieLogEntry {
  id?: number;
  name?: string;
  kcal?: number;
  carbsG?: number | null;
  proteinG?: number | null;
  fatG?: number | null;
  micros?: { name: string; amount: number }[] | null;
}

/** What the service tells of a day. */
export interface HealthSummary {
  calories?: { total?: number | null; entries?: CalorieLogEntry[] | null } | null;
  /** The oldest first. */
  water?: { entries?: WaterLogEntry[] | null } | null;
  medications?: {
    /** What was taken that day. */
    entries?: object[] | null;
    plans?: MedicationPlan[] | null;
    /** The doses taken in the day's week. */
    weekEntries?: MedicationCheck[] | null;
    /** Those of it whose tick was taken back. */
    weekUntaken?: UntakenDose[] | null;
  } | null;
  /** Left out, it may be asked for; null, there is none. */
  activity?: ActivityOverview | null;
}

/** A summary without gaps: the service and old copies of the device leave out what they like. */
export function readSummary({ calories, water, medications, activity }: HealthSummary) {
  return {
    calorieTotal: calories?.total ?? 0,
    meals: calories?.entries ?? [],
    cups: water?.entries ?? [],
    medicationLogs: medications?.entries ?? [],
    plans: medications?.plans ?? [],
    taken: (medications?.weekEntries ?? []).filter(({ timeSlot }) => timeSlot),
    activity: activity ?? null,
  };
}

/** What the summary of an earlier day tells of a later one: the plans, the doses of its week, and the days before. */
export const ofLaterDay = ({ medications, activity }: HealthSummary): HealthSummary => ({
  medications: { plans: medications?.plans, weekEntries: medications?.weekEntries },
  ...(activity && { activity: { recentDays: activity.recentDays } }),
});

/** A summary in which a dose counts as taken, or as not taken. */
export function withDose(
  summary: HealthSummary,
  dose: MedicationCheck | UntakenDose,
  isTaken: boolean,
): HealthSummary {
  const listed = (doses: Dose[] | null | undefined, isOne: boolean) => [
    ...(doses ?? []).filter((one) => !isSameDose(one, dose)),
    ...(isOne ? [dose] : []),
  ];
  const { weekEntries, weekUntaken } = summary.medications ?? {};
  const medications = {
    ...summary.medications,
    weekEntries: listed(weekEntries, isTaken),
    weekUntaken: listed(weekUntaken, !isTaken),
  };
  return { ...summary, medications };
}

/** A summary that has a cup, once. */
export function withCup(summary: HealthSummary, cup: WaterLogEntry): HealthSummary {
  const entries = summary.water?.entries ?? [];
  const isThere = entries.some(
    ({ id, clientId }) => id === cup.id || (clientId && clientId === cup.clientId),
  );
  return isThere ? summary : { ...summary, water: { ...summary.water, entries: [...entries, cup] } };
}

/** What was drunk on a day: the phone's health store may know more than was logged, or the same. */
export const waterTotal = ({ water, activity }: HealthSummary): number =>
  Math.max(
    (water?.entries ?? []).reduce((sum, { amountMl }) => sum + amountMl, 0),
    activity?.today?.waterMl ?? 0,
  );

export interface Macros {
  carbsG: number;
  proteinG: number;
  fatG: number;
  fiberG: number;
}

export function macrosOf(meals: readonly CalorieLogEntry[]): Macros {
  const sum = (read: (meal: CalorieLogEntry) => number | null | undefined) =>
    meals.reduce((total, meal) => total + (read(meal) ?? 0), 0);
  return {
    carbsG: sum(({ carbsG }) => carbsG),
    proteinG: sum(({ proteinG }) => proteinG),
    fatG: sum(({ fatG }) => fatG),
    fiberG: sum(({ micros }) => micros?.find(({ name }) => name.toLowerCase() === 'fiber')?.amount),
  };
}
