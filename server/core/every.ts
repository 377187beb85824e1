import type { Service } from './area';
import { whenIdle } from './database';
import { sharedBy } from './sharedBy';

/** Does something now and then, for as long as the service runs. */
export function every(ms: number, service: Service, work: () => unknown): void {
  const { db, settings } = service;
  const timer = setInterval(async () => {
    if (!db.open) return;
    try {
      await whenIdle(db);
      await work();
    } catch (error) {
      settings.log(`✗ ${error instanceof Error ? error.stack : error}`);
    }
  }, ms);
  timer.unref();
  timersOf(service).push(timer);
}

/** What a service that has ended would still do in an hour keeps all of it in memory until then. */
export const endWork = (service: Service): void => timersOf(service).forEach(clearInterval);

const timersOf = sharedBy((_: Service): NodeJS.Timeout[] => []);
