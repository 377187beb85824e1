import { useEffect, useState } from 'react';
import { onAppActive } from '@/platform/appState';
import { clock } from '@/platform/clock';
import { eachMinute } from '@/platform/eachSecond';

const QUARTER_MS = 900_000;

/**
 * The time from which countdowns run: it is taken anew with other records, every quarter of an hour, and when the app comes
 * back, so that after a night nothing "expires tomorrow" that expires today.
 */
export function useStockTime(records: unknown): number {
  const [held, setTaken] = useState(() => ({ records, now: clock.now() }));
  const taken = held.records === records ? held : { records, now: clock.now() };
  if (taken !== held) setTaken(taken);
  useEffect(() => {
    const take = () =>
      setTaken((last) => {
        const now = clock.now();
        return Math.floor(now / QUARTER_MS) === Math.floor(last.now / QUARTER_MS) ? last : { ...last, now };
      });
    const endings = [eachMinute(take), onAppActive(take)];
    return () => {
      for (const end of endings) end();
    };
  }, []);
  return taken.now;
}
