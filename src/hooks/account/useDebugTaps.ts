import { useEffect, useRef } from 'react';
import { clock } from '@/platform/clock';
import { useDebugStore } from '@/store/shell/debug';

const TAPS = 5;
const LONGEST_PAUSE_MS = 2000;

/** A handler that switches debug mode on at the fifth tap in a row. */
export function useDebugTaps(): () => void {
  const taps = useRef(0);
  const reset = useRef<ReturnType<typeof clock.setTimeout> | null>(null);
  useEffect(() => () => clock.clearTimeout(reset.current), []);
  return () => {
    clock.clearTimeout(reset.current);
    taps.current += 1;
    if (taps.current < TAPS) {
      reset.current = clock.setTimeout(() => {
        taps.current = 0;
      }, LONGEST_PAUSE_MS);
      return;
    }
    taps.current = 0;
    const { isEnabled, enable } = useDebugStore.getState();
    if (!isEnabled) enable();
  };
}
