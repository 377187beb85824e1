import type { Service } from './area';
import { whenIdle } from './database';

/** Does something now and then, for as long as the service runs. */
export function every(ms: number, { db, settings }: Service, work: () => unknown): void {
  const timer = setInterval(async () => {
    if (!db.open) return clearInterval(timer);
    try {
      await whenIdle(db);
      await work();
    } catch (error) {
      settings.log(`✗ ${error instanceof Error ? error.stack : error}`);
    }
  }, ms);
  timer.unref();
}
