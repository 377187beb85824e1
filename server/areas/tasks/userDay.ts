import type { Db } from '../../core/database';
import { toWall } from '../../core/wallClock';

const DAY_MS = 86_400_000;

/** The user's calendar: their zone, and days that begin when they say. */
export interface UserDay {
  zone: string;
  /** The number of the user's day in which an instant lies. */
  of(instant: number): number;
}

export function userDays(db: Db): (userId: string) => UserDay {
  const find = db.prepare<[string], { zone: string | null; dayStartMinute: number | null }>(
    'SELECT timezone AS zone, day_start_minute AS dayStartMinute FROM profiles WHERE user_id = ?',
  );
  return (userId) => {
    const profile = find.get(userId);
    const zone = profile?.zone ?? 'UTC';
    const dayStart = (profile?.dayStartMinute ?? 0) * 60_000;
    return { zone, of: (instant) => Math.floor((toWall(instant, zone) - dayStart) / DAY_MS) };
  };
}

/** Weeks begin on Monday; day 0 was a Thursday. */
export const weekOf = (day: number): number => Math.floor((day + 3) / 7);
