import { clock } from '../../src/platform/clock';
import type { Db } from './database';

/**
 * Stamps for records that devices pull. They only grow, also between instances on the same data, and taking one
 * waits for every writer: so a pull that took one misses no earlier change, and none later has an older stamp.
 */
export function changeClock(db: Db): () => number {
  const tick = db
    .prepare<[number], number>('UPDATE change_clock SET now = max(now + 1, ?) RETURNING now')
    .pluck();
  return () => tick.get(clock.now()) as number;
}
