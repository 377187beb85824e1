import { useEffect, useState } from 'react';
import { clock } from '@/platform/clock';

const SHOWN_MS = 3000;

/** Something that shows itself for a moment, as long as it is offered at all. */
export function useRevealed(isOffered: boolean) {
  const [revealedAt, setRevealedAt] = useState<number | null>(null);
  if (!isOffered && revealedAt !== null) setRevealedAt(null);
  useEffect(() => {
    if (revealedAt === null) return;
    const timer = clock.setTimeout(() => setRevealedAt(null), SHOWN_MS);
    return () => clock.clearTimeout(timer);
  }, [revealedAt]);
  return {
    isRevealed: isOffered && revealedAt !== null,
    reveal: () => setRevealedAt(clock.now()),
    toggle: () => setRevealedAt(revealedAt === null ? clock.now() : null),
  };
}
