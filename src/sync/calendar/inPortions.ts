import { clock, pause } from '@/platform/clock';

/** Less than a frame, so that the user's finger never waits. */
const PORTION_MS = 5;

/** Does work that says by `yield` where it can wait, and lets the app go on in between. */
export async function inPortions<Result>(work: Generator<void, Result>): Promise<Result> {
  let begun = clock.passed();
  while (true) {
    const { done, value } = work.next();
    if (done) return value as Result;
    if (clock.passed() - begun < PORTION_MS) continue;
    await pause(0);
    begun = clock.passed();
  }
}
