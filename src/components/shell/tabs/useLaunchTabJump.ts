import { router } from 'expo-router';
import { useEffect, useRef } from 'react';
import { getLaunchTabHref, isTabRootSegments, withoutGroups } from '@/domain/shell/launchTab';

interface State {
  ready: boolean;
  launchTab: string;
  path: string;
  segments: readonly string[];
}

const FIRST_TAB = withoutGroups(getLaunchTabHref('home'));

/**
 * Moves once from the tab that every start begins with to the user's launch tab. Whoever came by a link to
 * another tab, or has gone elsewhere meanwhile, stays there.
 */
export function useLaunchTabJump({ ready, launchTab, path, segments }: State): void {
  const done = useRef(false);
  const firstPath = useRef<string | null>(null);
  const atTabRoot = isTabRootSegments(segments);

  useEffect(() => {
    if (done.current) return;
    if (atTabRoot) firstPath.current ??= path;
    if (!ready) return;
    done.current = true;
    const route = getLaunchTabHref(launchTab);
    const atStart = atTabRoot && path === FIRST_TAB && firstPath.current === FIRST_TAB;
    if (atStart && path !== withoutGroups(route)) router.navigate(route);
  }, [ready, launchTab, path, atTabRoot]);
}
