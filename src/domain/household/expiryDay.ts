import { convertUTCToLocal } from '@/domain/time/convertTime';
import { movedBy, startOfDay } from '@/domain/time/dayStart';
import { readDate } from '@/domain/time/wallTime';
import { clock } from '@/platform/clock';

/**
 * The day that was chosen, for pickers and texts; null for none. It is kept as YYYY-MM-DD and so the same one in every
 * zone; what was kept as a moment before has its day in the user's zone.
 */
export function chosenDay(kept: string | null | undefined): Date | null {
  if (!kept || Number.isNaN(new Date(kept).getTime())) return null;
  return kept.length === 'YYYY-MM-DD'.length ? readDate(kept) : convertUTCToLocal(kept);
}

/** Screens pass the time in, or they keep showing the days of yesterday. */
export const dayFromToday = (days: number, now = clock.now()): Date =>
  movedBy(startOfDay(convertUTCToLocal(new Date(now).toISOString())), days);
