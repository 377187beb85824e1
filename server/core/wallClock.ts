import { zoneClock } from '../../src/domain/time/zoneClock';

/** Wall time is what the clocks of a zone show at an instant, as milliseconds that read right in UTC. */
export const toWall = (instant: number, zone: string): number => zoneClock(instant, zone).getTime();

/** The instant at which a zone's clocks show a wall time; one that a change of clocks skips counts as an hour later. */
export function fromWall(wall: number, zone: string): number {
  const ahead = (instant: number) => toWall(instant, zone) - instant;
  const first = wall - ahead(wall);
  const second = wall - ahead(first);
  return toWall(second, zone) === wall ? second : Math.max(first, second);
}

/** YYYY-MM-DD HH:mm:ss on the zone's clocks. */
export const wallText = (instant: number, zone: string): string =>
  new Date(toWall(instant, zone)).toISOString().slice(0, 19).replace('T', ' ');
