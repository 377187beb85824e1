import { byMedTime, medTimeSortKey } from './doseTimes';
import { type HealthSummary, readSummary } from './healthSummary';
import { dosesOf, plansOn } from './planDays';
import { takenOn } from './takenDoses';

/** A dose of today that is still to be taken, or was ticked just now. */
export interface PendingDose {
  key: string;
  planId: number;
  timeSlot: string;
  name: string;
  dosage: string;
}

/** Ticks and un-ticks that the service may not know yet, by the keys of their doses. */
export interface DoseChanges {
  checked: ReadonlySet<string>;
  unchecked: ReadonlySet<string>;
}

/** The last change of a dose counts. */
export function withDoseChange(
  { checked, unchecked }: DoseChanges,
  key: string,
  isTaken: boolean,
): DoseChanges {
  const others = (keys: ReadonlySet<string>) => [...keys].filter((other) => other !== key);
  return {
    checked: new Set(isTaken ? [...others(checked), key] : others(checked)),
    unchecked: new Set(isTaken ? others(unchecked) : [...others(unchecked), key]),
  };
}

/** A day's doses that the service doesn't count as taken, or that it will not count any more. */
export function buildPendingDoses(
  summary: HealthSummary,
  date: string,
  unchecked: ReadonlySet<string>,
): PendingDose[] {
  const { plans, taken } = readSummary(summary);
  const takenKeys = takenOn(taken, date, date);
  return plansOn(plans, date)
    .flatMap(dosesOf)
    .filter(({ key }) => !takenKeys.has(key) || unchecked.has(key))
    .map(({ plan: { name, dosage }, ...dose }) => ({ ...dose, name, dosage: dosage ?? '' }))
    .sort((a, b) => byMedTime(a.timeSlot, b.timeSlot));
}

const AHEAD_MINUTES = 60;

/** Whether it is time to show a dose; one that was missed earlier in the day stays. */
export const isDoseDue = ({ timeSlot }: PendingDose, minuteOfDay: number): boolean =>
  medTimeSortKey(timeSlot) - minuteOfDay <= AHEAD_MINUTES;
