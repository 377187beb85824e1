import { fromWall, zoneClock } from '../../src/domain/time/zoneClock';

export { fromWall } from '../../src/domain/time/zoneClock';

export const MINUTE_MS = 60_000;
export const HOUR_MS = 3_600_000;
export const DAY_MS = 86_400_000;

/** An instant as devices are told it. */
export const iso = (instant: number): string => new Date(instant).toISOString();

/** Wall time is what the clocks of a zone show at an instant, as milliseconds that read right in UTC. */
export const toWall = (instant: number, zone: string): number => zoneClock(instant, zone).getTime();

/** The same, but where summer time begins at midnight, the first moment of that day still stands for midnight. */
export function meantWall(instant: number, zone: string): number {
  const wall = toWall(instant, zone);
  const midnight = wall - (wall % DAY_MS);
  return wall - midnight === HOUR_MS && fromWall(midnight, zone) === instant ? midnight : wall;
}

/** The time of one instant on the day of another. */
export function onDayOf(day: number, time: number, zone: string): number {
  const wall = toWall(day, zone);
  return fromWall(wall - (wall % DAY_MS) + (toWall(time, zone) % DAY_MS), zone);
}

/** YYYY-MM-DD HH:mm:ss on the zone's clocks. */
export const wallText = (instant: number, zone: string): string =>
  new Date(toWall(instant, zone)).toISOString().slice(0, 19).replace('T', ' ');
