import { useEffect, useState } from 'react';
import { clock } from '@/platform/clock';

/** Whole seconds that fall to 0 once started. */
export function useCountdown(): [seconds: number, start: (seconds: number) => void] {
  const [seconds, setSeconds] = useState(0);
  useEffect(() => {
    if (seconds <= 0) return;
    const timer = clock.setTimeout(() => setSeconds(seconds - 1), 1000);
    return () => clock.clearTimeout(timer);
  }, [seconds]);
  return [seconds, setSeconds];
}
