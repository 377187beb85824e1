import { clock } from '../../../src/platform/clock';
import { DAY_MS, toWall } from '../../core/wallClock';

/** YYYY-MM-DD, counted from today by the calendar of a zone: so are days of expiry kept. */
export const dayFromToday = (zone: string, days: number): string =>
  new Date(toWall(clock.now(), zone) + days * DAY_MS).toISOString().slice(0, 10);
