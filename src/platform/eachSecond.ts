import { clock } from './clock';

/**
 * Runs a task at each whole second of the device's clock until the returned function is called. So whatever counts
 * seconds changes at the same moment, and a late one isn't made up for by all that follow.
 */
export function eachSecond(task: () => void): () => void {
  let timer: ReturnType<typeof clock.setTimeout>;
  const wait = () => {
    timer = clock.setTimeout(
      () => {
        wait();
        task();
      },
      1000 - (clock.now() % 1000),
    );
  };
  wait();
  return () => clock.clearTimeout(timer);
}
