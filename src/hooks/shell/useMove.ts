import { type Href, router } from 'expo-router';
import { useEffect, useRef } from 'react';
import { clock } from '@/platform/clock';

const SETTLES_WITHIN_MS = 1000;

/** Opens a route in place of everything that is open, for as long as one is given and the user is elsewhere. */
export function useMove(target: string | null, here: string): void {
  const wanted = useRef<string | null>(null);
  const underWay = useRef<string | null>(null);

  // Whoever comes back to the same wrong place is moved again.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useEffect(() => {
    const move = () => {
      underWay.current = target;
      openAlone(target as Href);
      clock.setTimeout(() => {
        if (underWay.current === target) underWay.current = null;
        // A step back may have undone it meanwhile.
        if (wanted.current === target) move();
      }, SETTLES_WITHIN_MS);
    };
    wanted.current = target;
    const isNew = target !== null && target !== underWay.current;
    const timer = isNew ? clock.setTimeout(move, 0) : null;
    return () => {
      wanted.current = null;
      clock.clearTimeout(timer);
    };
  }, [target, here]);
}

/** What was open belongs to another user, or to none: it must neither live on nor be there for a step back. */
function openAlone(route: Href): void {
  if (router.canDismiss()) router.dismissAll();
  router.replace(route);
}
