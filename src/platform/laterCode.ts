import { useSyncExternalStore } from 'react';

type Fetched<T> = { code: T } | { error: unknown } | null;

/** Code that the first screen does without: it comes with its first use, or by `load` ahead of it. */
export function laterCode<T>(fetch: () => Promise<T>) {
  let fetched: Fetched<T> = null;
  let running: Promise<T> | null = null;
  const listeners = new Set<() => void>();

  const settle = (result: Fetched<T>) => {
    fetched = result;
    running = null;
    for (const listener of listeners) listener();
  };
  const load = (): Promise<T> => {
    if (fetched && 'code' in fetched) return Promise.resolve(fetched.code);
    running ??= fetch().then(
      (code) => {
        settle({ code });
        return code;
      },
      (error: unknown) => {
        settle({ error });
        throw error;
      },
    );
    return running;
  };
  // Whoever draws it sees the failure in what `useCode` returns.
  const loadNow = () => void load().catch(() => undefined);
  const subscribe = (listener: () => void) => {
    listeners.add(listener);
    loadNow();
    return () => listeners.delete(listener);
  };
  return {
    load,
    /** Null until it is there or has failed; what isn't needed is not fetched. */
    useCode: (isNeeded = true) => useSyncExternalStore(isNeeded ? subscribe : leaveIt, () => fetched),
    /** Tells whether it is there now. */
    retry: () => {
      settle(null);
      return load().then(
        () => true,
        () => false,
      );
    },
  };
}

const leaveIt = () => () => {};
