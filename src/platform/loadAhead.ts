import { afterInteractions } from './afterInteractions';

export type Load = () => Promise<unknown>;

const START_AFTER_MS = 500;
const RETRY_AFTER_MS = 60_000;

/**
 * Loads parts of the app that the first screen does without, one after the other while the app is idle, so that
 * nothing needs the network to open. What fails comes again at the end. Returns the function that ends it. Other small
 * works that nobody waits for can be done so, too.
 */
export function loadAhead(parts: Iterable<Load>): () => void {
  const rest = parts[Symbol.iterator]();
  const failed: Load[] = [];
  let cancel = () => {};
  let isOver = false;
  const goOn = (delayMs: number) => {
    if (!isOver) cancel = afterInteractions(next, delayMs);
  };
  const next = () => {
    const load: Load | undefined = rest.next().value ?? failed.shift();
    load?.().then(
      () => goOn(0),
      () => {
        failed.push(load);
        goOn(RETRY_AFTER_MS);
      },
    );
  };
  goOn(START_AFTER_MS);
  return () => {
    isOver = true;
    cancel();
  };
}
