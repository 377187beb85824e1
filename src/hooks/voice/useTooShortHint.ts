import { useEffect, useState } from 'react';
import { clock } from '@/platform/clock';

const SHOWN_MS = 500;

/** Tells for a moment that somebody let go too soon. */
export function useTooShortHint() {
  /** When it was shown last; null while it is hidden. */
  const [shownAt, setShownAt] = useState<number | null>(null);
  useEffect(() => {
    if (shownAt === null) return;
    const timer = clock.setTimeout(() => setShownAt(null), SHOWN_MS);
    return () => clock.clearTimeout(timer);
  }, [shownAt]);
  return { isShown: shownAt !== null, show: () => setShownAt(clock.now()) };
}
