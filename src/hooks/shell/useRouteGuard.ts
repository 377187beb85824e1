import { type Href, router } from 'expo-router';
import { useEffect, useRef } from 'react';
import { type GuardState, redirectFor } from '@/domain/shell/routeGuard';
import { clock } from '@/platform/clock';

const SETTLES_WITHIN_MS = 1000;

/** Replaces the current route wherever the user's sign-in state does not allow it. */
export function useRouteGuard({ initialising, ...state }: GuardState & { initialising: boolean }): void {
  const target = initialising ? null : redirectFor(state);
  const place = state.segments.join('/') || state.path;
  const wanted = useRef<string | null>(null);
  const underWay = useRef<string | null>(null);

  // The place belongs to the conditions: somebody sent back to the same wrong place is redirected again.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useEffect(() => {
    const performRedirect = () => {
      underWay.current = target;
      router.replace(target as Href);
      clock.setTimeout(() => {
        if (underWay.current === target) underWay.current = null;
        // A step back may have undone it meanwhile.
        if (wanted.current === target) performRedirect();
      }, SETTLES_WITHIN_MS);
    };
    wanted.current = target;
    const isNew = target !== null && target !== underWay.current;
    const timer = isNew ? clock.setTimeout(performRedirect, 0) : null;
    return () => {
      wanted.current = null;
      clock.clearTimeout(timer);
    };
  }, [target, place]);
}
