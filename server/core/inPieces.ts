import { setImmediate as nextTurn } from 'node:timers/promises';
import { type Db, whenIdle } from './database';

/** So long others may have to wait for their answers. */
const PIECE_MS = 25;

/** Does long work in the background, a few steps at a time. It ends with the service. */
export async function inPieces(db: Db, steps: Iterator<unknown>): Promise<void> {
  for (;;) {
    await nextTurn();
    await whenIdle(db);
    if (!db.open) return;
    const end = performance.now() + PIECE_MS;
    while (performance.now() < end) if (steps.next().done) return;
  }
}
