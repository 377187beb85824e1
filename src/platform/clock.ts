type Timer = ReturnType<typeof setTimeout>;

export interface Clock {
  now(): number;
  /** Milliseconds that pass evenly, also when the device's clock is set; a phone may leave out its sleep. */
  passed(): number;
  setTimeout(task: () => void, ms: number): Timer;
  clearTimeout(timer: Timer | null | undefined): void;
  setInterval(task: () => void, ms: number): Timer;
  clearInterval(timer: Timer | null | undefined): void;
}

const systemClock: Clock = {
  now: () => Date.now(),
  passed: () => performance.now(),
  setTimeout: (task, ms) => setTimeout(task, ms),
  clearTimeout: (timer) => clearTimeout(timer ?? undefined),
  setInterval: (task, ms) => setInterval(task, ms),
  clearInterval: (timer) => clearInterval(timer ?? undefined),
};

/** Time and timers for everything that waits, so that tests can move time by themselves. */
export const clock: Clock = { ...systemClock };

/** Puts another clock in place of the system's; the returned function puts it back. */
export function replaceClock(replacement: Partial<Clock>): () => void {
  Object.assign(clock, replacement);
  return () => Object.assign(clock, systemClock);
}

export const pause = (ms: number): Promise<void> =>
  new Promise((resolve) => {
    clock.setTimeout(resolve, ms);
  });

/** Whether the work ends within that time; if it fails by then, its error is thrown. */
export function endsWithin(ms: number, work: Promise<unknown>): Promise<boolean> {
  return new Promise((resolve, reject) => {
    const timer = clock.setTimeout(() => resolve(false), ms);
    void work.then(() => resolve(true), reject).finally(() => clock.clearTimeout(timer));
  });
}
