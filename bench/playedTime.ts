import { runInThisContext } from 'node:vm';
// It chooses the zone of tests, which must not come after this one.
import '../server/testZones';
import type { TestServer } from '../server/testServer';

/**
 * All that is measured happens in one zone, from one afternoon on: what a screen shows, and so what it costs, hangs on
 * both. It is the afternoon for which the goals were written, and the only zone that the phone's engine knows here.
 */
export const ZONE = 'UTC';
const BEGIN = Date.UTC(2026, 11, 25, 15);

/** Sets the clock of a world in which the app runs: it asks nothing but `Date.now`. */
export const SET_CLOCK = `{
  const now = Date.now;
  Date.now = () => now() + ${BEGIN - Date.now()};
}`;

/** Somebody who lives in that zone: else the app would ask them about theirs. */
export const seedUser = (server: TestServer, scene?: string) => server.seed(scene, undefined, ZONE);

process.env.TZ = ZONE;
runInThisContext(SET_CLOCK);
// The libraries of the service also take a new date for the present.
globalThis.Date = new Proxy(Date, {
  construct: (date, given, made) => Reflect.construct(date, given.length > 0 ? given : [date.now()], made),
});
