import { zoneClock } from '../../src/domain/time/zoneClock';

const DAY_MS = 86_400_000;

/** Wall time is what the clocks of a zone show at an instant, as milliseconds that read right in UTC. */
export const toWall = (instant: number, zone: string): number => zoneClock(instant, zone).getTime();

/**
 * The instant at which a zone's clocks show a wall time, as devices reckon it: the first one when a change of clocks
 * shows the time twice, an hour later when it skips the time.
 */
export function fromWall(wall: number, zone: string): number {
  const instants = [-DAY_MS, DAY_MS].map((nearby) => {
    const instant = wall + nearby;
    return wall - (toWall(instant, zone) - instant);
  });
  const first = Math.min(...instants);
  return toWall(first, zone) === wall ? first : Math.max(...instants);
}

/** YYYY-MM-DD HH:mm:ss on the zone's clocks. */
export const wallText = (instant: number, zone: string): string =>
  new Date(toWall(instant, zone)).toISOString().slice(0, 19).replace('T', ' ');
