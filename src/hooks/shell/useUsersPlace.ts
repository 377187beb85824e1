import { usePathname, useSegments } from 'expo-router';
import { useEffect } from 'react';
import { headerOf } from '@/components/shell/routeHeader';
import { type Standing, usersPlace } from '@/domain/shell/usersPlace';
import { showSignIn, useSession } from '@/services/auth/session';
import { noteLaunchTab } from '@/services/openingAddress';
import { useAuthStore } from '@/store/account/auth';
import { useOnboardingStore } from '@/store/account/onboarding';
import { useLaunchTab } from '@/store/shell/settings';
import { useFirstVisit } from './useFirstVisit';
import { useMove } from './useMove';

/** Keeps the user where they belong, from the start of the app to its end. */
export function useUsersPlace(): { standing: Standing; path: string; isInPlace: boolean } {
  const standing = useStanding();
  // The device's own setting: a change counts from then on, whenever the user's record follows.
  const launchTab = useLaunchTab();
  const path = usePathname();
  const segments = useSegments() as string[];
  const isFirstVisit = useFirstVisit(standing, segments[0] === '(app)');
  const { needsNobody } = headerOf(segments.join('/'));
  const place = usersPlace(standing, isFirstVisit ? 'chat' : launchTab, { path, segments, needsNobody });

  useMove(place === 'wait' ? null : place, segments.join('/') || path);
  useEffect(() => {
    if (standing === 'signedIn') noteLaunchTab(launchTab);
    else if (standing !== 'unknown' && standing !== 'changing') noteLaunchTab(null);
  }, [standing, launchTab]);
  useEffect(() => {
    // From the sign-in a link may lead to an open page again.
    if (standing === 'mustSignIn' && place === null) showSignIn();
  }, [standing, place]);
  return { standing, path, isInPlace: place === null };
}

function useStanding(): Standing {
  const isOnboarded = useOnboardingStore((state) => state.isCompleted || !state.isSynced);
  const isMissed = useSession((state) => state.isMissed);
  return useAuthStore(({ user, isInitializing, isLoading, isLoggingOut }) => {
    if (isInitializing) return 'unknown';
    if (!user) return isMissed ? 'mustSignIn' : 'signedOut';
    if (isLoading || isLoggingOut) return 'changing';
    return isOnboarded ? 'signedIn' : 'newcomer';
  });
}
