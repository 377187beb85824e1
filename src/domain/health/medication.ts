import type { SimpleRecord } from '@/domain/records/recordWrites';
import { medTimeLabel } from './doseTimes';

export const PILL_FORMS = ['tablet', 'oblong', 'capsule', 'softgel'] as const;
export type PillForm = (typeof PILL_FORMS)[number];

/** What the user enters of a medicine or supplement that they take again and again. */
export interface MedicationPlanInput {
  name: string;
  kind: 'medication' | 'supplement';
  dosage?: string | null;
  note?: string | null;
  frequency: 'daily' | 'weekly' | 'monthly';
  /** Monday is 1; empty unless the plan is weekly. */
  daysOfWeek?: number[] | null;
  /** Empty unless the plan is monthly. */
  daysOfMonth?: number[] | null;
  /** One dose each: HH:mm, or the name of a time of day. */
  times: string[];
  /** Since which day a time counts that was added later, by its HH:mm. */
  timesSince?: Record<string, string> | null;
  /** Both included, YYYY-MM-DD. */
  startDate?: string | null;
  endDate?: string | null;
  form: PillForm;
  /** One or two. */
  colors: string[];
  /** Of the pack, at most six. */
  photoUrls?: string[] | null;
}

export interface MedicationPlan extends MedicationPlanInput, SimpleRecord {
  /** The photo out of which the service cuts the pill. */
  pillPhotoUrl?: string | null;
  cutoutUrl?: string | null;
  cutoutStatus?: '' | 'pending' | 'ready' | 'failed' | null;
}

/** A plan as it is saved, with the photo out of which the pill is to be cut when there is a new one. */
export type MedicationPlanWrite = MedicationPlanInput & { pillPhotoUrl?: string };

/** One dose: its plan, the day, and the plan's own text for the time. */
export interface Dose {
  planId: number;
  date: string;
  timeSlot: string;
}

/** A dose that was taken. */
export interface MedicationCheck extends Dose {
  /** When it was ticked. */
  takenAt?: string;
  /** Its medicine's, once the plan is gone. */
  name?: string;
}

/** A dose whose tick was taken back. */
export interface UntakenDose extends Dose {
  /** When it was. A tick that is newer stays, and an older one that comes later changes nothing. */
  untakenAt?: string;
}

/** Names a dose within its day. The clock counts, not the text: "noon" and "12:00" of one plan are the same dose. */
export const doseKey = ({ planId, timeSlot }: Pick<Dose, 'planId' | 'timeSlot'>): string =>
  `${planId}|${medTimeLabel(timeSlot)}`;

/** Whether two doses are one, of whatever days. */
export const isSameDose = (a: Dose, b: Dose): boolean => a.date === b.date && doseKey(a) === doseKey(b);
