import { router } from 'expo-router';
import { useEffect, useRef } from 'react';
import { getLaunchTabHref, isTabRootSegments, withoutGroups } from '@/domain/shell/launchTab';

interface State {
  ready: boolean;
  launchTab: string;
  path: string;
  segments: readonly string[];
}

/** Moves once from the first tab to the user's launch tab, unless the user has gone elsewhere meanwhile. */
export function useLaunchTabJump({ ready, launchTab, path, segments }: State): void {
  const done = useRef(false);
  const firstPath = useRef<string | null>(null);
  const atTabRoot = isTabRootSegments(segments);

  useEffect(() => {
    if (done.current) return;
    if (atTabRoot) firstPath.current ??= path;
    if (!ready) return;
    done.current = true;
    if (firstPath.current !== null && firstPath.current !== path) return;
    const route = getLaunchTabHref(launchTab);
    if (atTabRoot && path !== withoutGroups(route)) router.navigate(route);
  }, [ready, launchTab, path, atTabRoot]);
}
