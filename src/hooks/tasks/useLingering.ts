import { useCallback, useDeferredValue, useEffect, useRef, useState } from 'react';
import type { LingeringTask } from '@/domain/tasks/locallyFiltered';
import { clock } from '@/platform/clock';

/** How long a task that was ticked stays in its place. */
const LINGER_MS = 1000;

/** The tasks that stay for a moment, by their ids. */
export function useLingering() {
  const [held, setHeld] = useState<ReadonlyMap<number, LingeringTask>>(NONE);
  const timers = useRef(new Map<number, ReturnType<typeof clock.setTimeout>>());
  useEffect(() => {
    const running = timers.current;
    return () => {
      for (const timer of running.values()) clock.clearTimeout(timer);
    };
  }, []);

  const letGo = useCallback((id: number) => {
    clock.clearTimeout(timers.current.get(id) ?? null);
    timers.current.delete(id);
    setHeld((all) => (all.has(id) ? new Map([...all].filter(([other]) => other !== id)) : all));
  }, []);
  const keep = useCallback(
    (one: LingeringTask) => {
      const { id } = one.task;
      clock.clearTimeout(timers.current.get(id) ?? null);
      timers.current.set(
        id,
        clock.setTimeout(() => letGo(id), LINGER_MS),
      );
      setHeld((all) => new Map(all).set(id, one));
    },
    [letGo],
  );
  // The lists that it left are gone through after the tick has shown, so this waits for them.
  return { lingering: useDeferredValue(held), keep, letGo };
}

const NONE: ReadonlyMap<number, LingeringTask> = new Map();
