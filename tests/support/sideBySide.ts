import { suite, test as testOfNode } from 'node:test';

type Journey = [name: string, run: () => Promise<void>];

const journeys: Journey[] = [];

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
      for (const [name, run] of journeys) testOfNode(name, run);
    });
  });
}
