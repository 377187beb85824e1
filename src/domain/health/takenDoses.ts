import { localToFakeUtc } from '@/domain/time/wallTime';
import { medTimeSortKey } from './doseTimes';
import { doseKey, type MedicationCheck } from './medication';

/** A day's doses that were taken, by `doseKey`. */
export const takenOn = (taken: readonly MedicationCheck[], date: string, today: string): Set<string> =>
  new Set(
    taken
      .filter((dose) => dose.date === date && !(date >= today && isOfDayBefore(dose, readClock)))
      .map(doseKey),
  );

const readClock = (instant: string): number => localToFakeUtc(new Date(instant)).getTime();

/**
 * After a flight over the date line a day comes again: what was ticked on the day before by the clock there, and over half
 * a day ahead of its time, was another dose. `wallOf` says what the clock shows at an instant, as milliseconds.
 */
export function isOfDayBefore(
  { date, timeSlot, takenAt }: MedicationCheck,
  wallOf: (instant: string) => number,
): boolean {
  if (!takenAt) return false;
  const ahead = Date.parse(date) - wallOf(takenAt);
  return ahead > 0 && ahead + medTimeSortKey(timeSlot) * 60_000 > HALF_DAY_MS;
}

const HALF_DAY_MS = 43_200_000;
