import { useEffect } from 'react';
import { headerOf } from '@/components/shell/routeHeader';
import { type Standing, usersPlace } from '@/domain/shell/usersPlace';
import { showSignIn, useSession } from '@/services/auth/session';
import { noteLaunchTab } from '@/services/openingAddress';
import { useAuthStore } from '@/store/account/auth';
import { useOnboardingStore } from '@/store/account/onboarding';
import { useLaunchTab } from '@/store/shell/settings';
import { useAddress } from './useAddress';
import { useFirstVisit } from './useFirstVisit';
import { useMove } from './useMove';

/** Keeps the user where they belong, from the start of the app to its end. */
export function useUsersPlace(): { standing: Standing; isInPlace: boolean } {
  const standing = useStanding();
  // The device's own setting: a change counts from then on, whenever the user's record follows.
  const launchTab = useLaunchTab();
  const isFirstVisit = useFirstVisit(standing);
  const place = useAddress(({ pathname, segments }) => {
    const { needsNobody } = headerOf(segments.join('/'));
    return usersPlace(standing, isFirstVisit ? 'chat' : launchTab, { path: pathname, segments, needsNobody });
  });
  const target = place === 'wait' ? null : place;

  useMove(
    target,
    useAddress(({ pathname, segments }) => (target ? segments.join('/') || pathname : '')),
  );
  useEffect(() => {
    if (standing === 'signedIn') noteLaunchTab(launchTab);
    else if (standing !== 'unknown' && standing !== 'changing') noteLaunchTab(null);
  }, [standing, launchTab]);
  useEffect(() => {
    // From the sign-in a link may lead to an open page again.
    if (standing === 'mustSignIn' && place === null) showSignIn();
  }, [standing, place]);
  return { standing, isInPlace: place === null };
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
