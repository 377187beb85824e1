import type { CheckinConfig, RitualInput } from '../../../src/domain/home/ritual';
import { DAY_MS, fromWall, MINUTE_MS, toWall } from '../../core/wallClock';

/** A minute as the user sees it, beginning at `at`. */
export interface UserMinute {
  at: number;
  zone: string;
}

const dayOf = ({ at, zone }: UserMinute) => Math.floor(toWall(at, zone) / DAY_MS);

export const minuteOfDay = ({ at, zone }: UserMinute): number =>
  Math.floor((toWall(at, zone) % DAY_MS) / MINUTE_MS);

export const hourOf = (now: UserMinute): number => Math.floor(minuteOfDay(now) / 60);

/** Whether one of the times falls into this minute. One that a change of clocks skips comes an hour later. */
export function isTimeFor(times: string[], now: UserMinute): boolean {
  const midnight = dayOf(now) * DAY_MS;
  return times.some((time) => fromWall(midnight + minutesOf(time) * MINUTE_MS, now.zone) === now.at);
}

export function isRitualDue({ times, weekdays }: Pick<RitualInput, 'times' | 'weekdays'>, now: UserMinute) {
  // Day 0 was a Thursday.
  const weekday = ((dayOf(now) + 3) % 7) + 1;
  return (weekdays.length === 0 || weekdays.includes(weekday)) && isTimeFor(times, now);
}

/** `lastAt` is the last greeting: on a day that has begun with one, the other hours count too. */
export function isGreetingDue(config: CheckinConfig, lastAt: number, now: UserMinute): boolean {
  const { hours, frequency, frequencyDays = 2 } = config;
  const rest = frequency === 'weekly' ? 7 : frequency === 'every_x_days' ? frequencyDays : 1;
  const daysSince = dayOf(now) - dayOf({ ...now, at: lastAt });
  return (
    (daysSince === 0 || daysSince >= rest) &&
    isTimeFor(
      hours.map((hour) => `${hour}:00`),
      now,
    )
  );
}

export function minutesOf(time: string): number {
  const [hours = 0, minutes = 0] = time.split(':').map(Number);
  return hours * 60 + minutes;
}
