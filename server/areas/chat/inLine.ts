import { setImmediate as nextTurn, setTimeout as sleep } from 'node:timers/promises';
import { remembered } from '../../core/remembered';
import { createTurns } from '../../core/turns';

const lineOf = remembered(1000, (_userId: string) => createTurns(1));

/**
 * A user's turns pass one at a time, whichever way they come, and with a pause in which the requests of others find their
 * way in between: many at once keep only their own user waiting.
 */
export const inLine = (userId: string): Promise<void> =>
  lineOf(userId)(async () => {
    await nextTurn();
    await sleep(10);
  });
