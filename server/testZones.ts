import { addDaysToKey } from '../src/domain/calendar/dateKeys';
import { clock } from '../src/platform/clock';
import { fromWall, wallText } from './core/wallClock';

/** Where the users of tests live, and their browsers with them: its clocks change, and its days are not those of UTC. */
export const USERS_ZONE = 'America/New_York';

// The service runs elsewhere, so that code which takes its computer's zone for its users' is found out.
process.env.TZ = 'Asia/Tokyo';

/** What the users' clocks show at an instant, as YYYY-MM-DD HH:mm:ss. */
export const shownToUsers = (instant: string | number): string =>
  wallText(new Date(instant).getTime(), USERS_ZONE);

/** The users' day that is so many days from now, as YYYY-MM-DD. */
export const usersDay = (fromNow = 0): string =>
  addDaysToKey(shownToUsers(clock.now()).slice(0, 10), fromNow);

/** The instant at which the users' clocks show a time: "2026-12-24 15:20", or "15:20" for that of today. */
export const usersTime = (shown: string): number =>
  fromWall(Date.parse(`${shown.includes('-') ? shown : `${usersDay()} ${shown}`}Z`), USERS_ZONE);
