import { clock } from '../../../src/platform/clock';
import { fromWall, toWall } from '../../core/wallClock';

const DAY_MS = 86_400_000;

/** The first moment of a day, counted from today by the calendar of a zone: so are days of expiry kept. */
export function dayFromToday(zone: string, days: number): string {
  const today = Math.floor(toWall(clock.now(), zone) / DAY_MS) * DAY_MS;
  return new Date(fromWall(today + days * DAY_MS, zone)).toISOString();
}
