import { useEffect, useState } from 'react';
import { onAppActive } from '@/platform/appState';
import { clock } from '@/platform/clock';
import { eachMinute } from '@/platform/eachSecond';

const QUARTER_MS = 900_000;

/** In every zone a day begins with one. */
const thisQuarter = () => Math.floor(clock.now() / QUARTER_MS) * QUARTER_MS;

/**
 * The time from which countdowns run: it is taken anew with other records, every quarter of an hour, and when the app comes
 * back, so that after a night nothing "expires tomorrow" that expires today. Within a quarter it stays the same, or each
 * change of one record would have all rows drawn anew.
 */
export function useStockTime(records: unknown): number {
  const [held, setTaken] = useState(() => ({ records, now: thisQuarter() }));
  const taken = held.records === records ? held : { records, now: thisQuarter() };
  if (taken.now !== held.now) setTaken(taken);
  useEffect(() => {
    const take = () =>
      setTaken((last) => {
        const now = thisQuarter();
        return now === last.now ? last : { ...last, now };
      });
    const endings = [eachMinute(take), onAppActive(take)];
    return () => {
      for (const end of endings) end();
    };
  }, []);
  return taken.now;
}
