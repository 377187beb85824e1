import { toDate } from '@/domain/time/dayStart';
import { medTimeSortKey, planAppliesOn } from './doseTimes';
import { doseKey, type HealthSummary } from './medication';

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
  { medications }: HealthSummary,
  date: string,
  unchecked: ReadonlySet<string>,
): PendingDose[] {
  const day = toDate(date) ?? new Date(Number.NaN);
  const taken = new Set(
    (medications?.weekEntries ?? []).filter((entry) => entry.date === date && entry.timeSlot).map(doseKey),
  );
  const doses = (medications?.plans ?? [])
    .filter((plan) => planAppliesOn(plan, date, day.getDay() || 7, day.getDate()))
    .flatMap(({ id: planId, name, dosage, times }) =>
      times.map((timeSlot) => {
        const key = doseKey({ planId, timeSlot });
        return { key, planId, timeSlot, name, dosage: dosage ?? '' };
      }),
    )
    .filter(({ key }) => !taken.has(key) || unchecked.has(key));
  return doses.sort((a, b) => medTimeSortKey(a.timeSlot) - medTimeSortKey(b.timeSlot));
}

const AHEAD_MINUTES = 60;

/** Whether it is time to show a dose; one that was missed earlier in the day stays. */
export const isDoseDue = ({ timeSlot }: PendingDose, minuteOfDay: number): boolean =>
  medTimeSortKey(timeSlot) - minuteOfDay <= AHEAD_MINUTES;
