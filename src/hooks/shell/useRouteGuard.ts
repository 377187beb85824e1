import { type Href, router } from 'expo-router';
import { useEffect, useRef } from 'react';
import { type GuardState, redirectFor } from '@/domain/shell/routeGuard';
import { clock } from '@/platform/clock';

const FORGET_AFTER_MS = 1000;

/** Replaces the current route wherever the user's sign-in state does not allow it. */
export function useRouteGuard({ initialising, ...state }: GuardState & { initialising: boolean }): void {
  const lastTarget = useRef<string | null>(null);
  const target = initialising ? null : redirectFor(state);
  const place = state.segments.join('/') || state.path;

  // The place belongs to the conditions: somebody sent back to the same wrong place is redirected again.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useEffect(() => {
    if (!target || target === lastTarget.current) return;
    lastTarget.current = target;
    let fired = false;
    const timer = clock.setTimeout(() => {
      fired = true;
      router.replace(target as Href);
      clock.setTimeout(() => {
        if (lastTarget.current === target) lastTarget.current = null;
      }, FORGET_AFTER_MS);
    }, 0);
    return () => {
      clock.clearTimeout(timer);
      if (!fired) lastTarget.current = null;
    };
  }, [target, place]);
}
