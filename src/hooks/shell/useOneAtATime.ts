import { useRef, useState } from 'react';

/**
 * Whether a piece of work is under way, and what begins one. Two quick presses come before a button rests, and a list
 * tells more than once that its end is near: what is to begin meanwhile is left out.
 */
export function useOneAtATime(): [isBusy: boolean, begin: (work: () => Promise<void>) => Promise<void>] {
  const isUnderWay = useRef(false);
  const [isBusy, setIsBusy] = useState(false);
  const begin = async (work: () => Promise<void>) => {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    setIsBusy(true);
    await work().finally(() => {
      isUnderWay.current = false;
      setIsBusy(false);
    });
  };
  return [isBusy, begin];
}
