import { suite, test as testOfNode } from 'node:test';
import { PATIENCE_MS } from './patience';

type Journey = [name: string, run: () => Promise<void>];

const journeys: Journey[] = [];
/** One that hangs in a page is named, and the others still tell how they went. */
const LONGEST_MS = 4 * PATIENCE_MS;

/**
 * A journey that runs beside others of its file, as a page mostly waits. It shares their service, so what it
 * looks at has to be its own user's; the tests of a file that stops the service, or counts on it alone, come from
 * `node:test` and run one after the other.
 */
export function test(...journey: Journey): void {
  if (journeys.push(journey) > 1) return;
  // Once the file has named all of them.
  setImmediate(() => {
    suite('side by side', { concurrency: 4 }, () => {
      for (const [name, run] of journeys) testOfNode(name, { timeout: LONGEST_MS }, run);
    });
  });
}
