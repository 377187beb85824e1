import { afterInteractions } from './afterInteractions';

type Load<T> = () => Promise<T>;

const START_AFTER_MS = 500;
const RETRY_AFTER_MS = 60_000;

const waiting = new Set<Load<unknown>>();
/** Set while everything marked so far is there. */
let goOnLater: (() => void) | null = null;

/**
 * Marks code that the first screen doesn't need: it loads when it is asked for, or ahead of that once the app is
 * idle, so that nothing needs the network to open.
 */
export function loadedAhead<T>(load: Load<T>): Load<T> {
  waiting.add(load);
  goOnLater?.();
  return load;
}

/** Loads what is marked, one after the other while the app is idle; returns the function that ends it. */
export function loadAhead(): () => void {
  let cancel = () => {};
  let isOver = false;
  const goOn = (delayMs = 0) => {
    goOnLater = null;
    if (!isOver) cancel = afterInteractions(next, delayMs);
  };
  const next = () => {
    const [load] = waiting;
    if (!load) {
      goOnLater = goOn;
      return;
    }
    waiting.delete(load);
    load().then(
      () => goOn(),
      () => {
        waiting.add(load);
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
