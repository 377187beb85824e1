import { zoneClock } from '../../src/domain/time/zoneClock';

export { fromWall } from '../../src/domain/time/zoneClock';

/** Wall time is what the clocks of a zone show at an instant, as milliseconds that read right in UTC. */
export const toWall = (instant: number, zone: string): number => zoneClock(instant, zone).getTime();

/** YYYY-MM-DD HH:mm:ss on the zone's clocks. */
export const wallText = (instant: number, zone: string): string =>
  new Date(toWall(instant, zone)).toISOString().slice(0, 19).replace('T', ' ');
