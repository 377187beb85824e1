import { useEffect, useState } from 'react';
import { clock } from '@/platform/clock';

/** An indicator that takes another's place within this time goes on counting where that one stopped. */
const HANDOVER_MS = 1500;

/** One wait for the whole app. */
const wait = { since: 0, watchers: 0, leftAt: Number.NEGATIVE_INFINITY };

/** How long a reply has been awaited, in whole seconds. */
export function useWaitingSeconds(isWaiting: boolean): number {
  const [seconds, setSeconds] = useState(0);
  useEffect(() => {
    if (!isWaiting) return;
    if (wait.watchers === 0 && clock.now() - wait.leftAt >= HANDOVER_MS) wait.since = clock.now();
    wait.watchers++;
    const count = () => setSeconds(Math.floor((clock.now() - wait.since) / 1000));
    count();
    const timer = clock.setInterval(count, 1000);
    return () => {
      clock.clearInterval(timer);
      wait.watchers--;
      wait.leftAt = clock.now();
    };
  }, [isWaiting]);
  return seconds;
}
