import { clock } from './clock';

/**
 * Runs a task at each whole second of the device's clock until the returned function is called. So whatever counts
 * seconds changes at the same moment, and a late one isn't made up for by all that follow.
 */
export const eachSecond = (task: () => void): (() => void) => eachWhole(1000, task);

/** The same at each whole minute. */
export const eachMinute = (task: () => void): (() => void) => eachWhole(60_000, task);

function eachWhole(ms: number, task: () => void): () => void {
  let timer: ReturnType<typeof clock.setTimeout>;
  const wait = () => {
    timer = clock.setTimeout(
      () => {
        wait();
        task();
      },
      ms - (clock.now() % ms),
    );
  };
  wait();
  return () => clock.clearTimeout(timer);
}
