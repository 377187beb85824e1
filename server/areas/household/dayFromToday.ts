import { clock } from '../../../src/platform/clock';
import { toWall } from '../../core/wallClock';

const DAY_MS = 86_400_000;

/** YYYY-MM-DD, counted from today by the calendar of a zone: so are days of expiry kept. */
export const dayFromToday = (zone: string, days: number): string =>
  new Date(toWall(clock.now(), zone) + days * DAY_MS).toISOString().slice(0, 10);
