import { addDaysToKey } from '../../../src/domain/calendar/dateKeys';
import type { Db } from '../../core/database';
import { DAY_MS, toWall } from '../../core/wallClock';

/** The user's calendar: their zone, and days that begin when they say. */
export interface UserDay {
  zone: string;
  /** How long after midnight their days begin. */
  dayStartMs: number;
  /** The number of the user's day in which an instant lies. */
  of(instant: number): number;
  /** The same day as YYYY-MM-DD. */
  keyOf(instant: number): string;
}

export function userDays(db: Db): (userId: string) => UserDay {
  const find = db.prepare<[string], { zone: string | null; dayStartMinute: number | null }>(
    'SELECT timezone AS zone, day_start_minute AS dayStartMinute FROM profiles WHERE user_id = ?',
  );
  return (userId) => {
    const profile = find.get(userId);
    return daysIn(profile?.zone ?? 'UTC', (profile?.dayStartMinute ?? 0) * 60_000);
  };
}

export function daysIn(zone: string, dayStartMs: number): UserDay {
  const of = (instant: number) => Math.floor((toWall(instant, zone) - dayStartMs) / DAY_MS);
  return { zone, dayStartMs, of, keyOf: (instant) => addDaysToKey('1970-01-01', of(instant)) };
}

/** Weeks begin on Monday; day 0 was a Thursday. */
export const weekOf = (day: number): number => Math.floor((day + 3) / 7);
