import { convertUTCToLocal } from './convertTime';
import { readDate, toDayKey } from './wallTime';

/**
 * The day that was chosen, for pickers and texts; null for none. It is kept as YYYY-MM-DD, or as its midnight in UTC where only
 * moments are taken, and so the same one in every zone; what was kept as any other moment before has its day in the user's.
 */
export function chosenDay(kept: string | null | undefined): Date | null {
  if (!kept || Number.isNaN(new Date(kept).getTime())) return null;
  return isDayAlone(kept) ? readDate(kept.slice(0, 10)) : convertUTCToLocal(kept);
}

export const isDayAlone = (kept: string): boolean => /^\d{4}-\d\d-\d\d(T00:00:00(\.000)?Z)?$/.test(kept);

/** A day as it is kept where only moments are taken. */
export const dayAsMoment = (day: Date): string => `${toDayKey(day)}T00:00:00.000Z`;
