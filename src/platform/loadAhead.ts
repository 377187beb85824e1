import { afterInteractions } from './afterInteractions';

type Load<T> = () => Promise<T>;

const START_AFTER_MS = 500;

const waiting = new Set<Load<unknown>>();

/**
 * Marks code that the first screen doesn't need: it loads when it is asked for, or ahead of that once the app is
 * idle, so that nothing needs the network to open.
 */
export function loadedAhead<T>(load: Load<T>): Load<T> {
  waiting.add(load);
  return load;
}

/** Loads what is marked, one after the other while the app is idle; returns the function that ends it. */
export function loadAhead(): () => void {
  let cancel = () => {};
  let isOver = false;
  const next = () => {
    const [load] = waiting;
    if (!load || isOver) return;
    waiting.delete(load);
    load()
      // Whoever needs it asks again.
      .catch(() => undefined)
      .finally(() => {
        if (!isOver) cancel = afterInteractions(next);
      });
  };
  cancel = afterInteractions(next, START_AFTER_MS);
  return () => {
    isOver = true;
    cancel();
  };
}
