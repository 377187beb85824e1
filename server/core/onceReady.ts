import { type Db, whenIdle } from './database';
import { NotYet } from './notYet';

/** Does work that may throw it, in a transaction of its own; others are served while it waits. */
export async function onceReady<T>(db: Db, work: () => T): Promise<T> {
  for (;;) {
    await whenIdle(db);
    try {
      return work();
    } catch (error) {
      if (!(error instanceof NotYet)) throw error;
      await error.prepare();
    }
  }
}
