import { useEffect, useState } from 'react';
import { clock } from '@/platform/clock';

/** A typed text, trimmed, as it was when the user last paused. */
export function useSettledText(text: string, pauseMs = 300): string {
  const [settled, setSettled] = useState('');
  useEffect(() => {
    const timer = clock.setTimeout(() => setSettled(text.trim()), pauseMs);
    return () => clock.clearTimeout(timer);
  }, [text, pauseMs]);
  return settled;
}
