import { convertUTCToLocal } from '@/domain/time/convertTime';
import { movedBy, startOfDay } from '@/domain/time/dayStart';
import { getUserTimezone } from '@/domain/time/userTimezone';
import { fromWall, localToFakeUtc } from '@/domain/time/zoneClock';
import { clock } from '@/platform/clock';

/**
 * What is kept of a day that somebody chose: its first moment in their zone, and not the time of day of the tap.
 */
export const firstMomentOf = (day: Date): string =>
  new Date(fromWall(localToFakeUtc(startOfDay(day)).getTime(), getUserTimezone())).toISOString();

/** The day that a kept moment has in the user's zone, for pickers and texts; null for none. */
export function chosenDay(moment: string | null | undefined): Date | null {
  if (!moment || Number.isNaN(new Date(moment).getTime())) return null;
  return convertUTCToLocal(moment);
}

/** Screens pass the time in, or they keep showing the days of yesterday. */
export const dayFromToday = (days: number, now = clock.now()): Date =>
  movedBy(startOfDay(convertUTCToLocal(new Date(now).toISOString())), days);
