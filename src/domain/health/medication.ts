/** A medicine or supplement that somebody takes again and again. */
export interface MedicationPlan {
  id: number;
  name: string;
  dosage?: string | null;
  frequency: 'daily' | 'weekly' | 'monthly';
  /** Monday is 1. */
  daysOfWeek?: number[] | null;
  daysOfMonth?: number[] | null;
  /** One dose each: HH:mm, or the name of a time of day. */
  times: string[];
  /** Both included, YYYY-MM-DD. */
  startDate?: string | null;
  endDate?: string | null;
}

/** One dose: its plan, the day, and the plan's own text for the time. */
export interface Dose {
  planId: number;
  date: string;
  timeSlot: string;
}

/** A dose that was taken. */
export type MedicationCheck = Dose;

/** What the service tells of a day. */
export interface HealthSummary {
  medications?: {
    plans?: MedicationPlan[] | null;
    weekEntries?: MedicationCheck[] | null;
  } | null;
}

export const doseKey = ({ planId, timeSlot }: Pick<Dose, 'planId' | 'timeSlot'>): string =>
  `${planId}|${timeSlot}`;

/** A summary in which a dose counts as taken, or as not taken. */
export function withDose(summary: HealthSummary, dose: Dose, isTaken: boolean): HealthSummary {
  const entries = summary.medications?.weekEntries ?? [];
  const others = entries.filter((entry) => entry.date !== dose.date || doseKey(entry) !== doseKey(dose));
  const weekEntries = isTaken ? [...others, dose] : others;
  return { ...summary, medications: { ...summary.medications, weekEntries } };
}
