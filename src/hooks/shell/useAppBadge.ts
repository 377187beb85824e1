import { useEffect } from 'react';
import { afterInteractions } from '@/platform/afterInteractions';
import { onAppActive } from '@/platform/appState';
import { clearAppBadge } from '@/services/messages/appBadge';

/** An open app has nothing left to announce on its icon. */
export function useAppBadge(signedIn: boolean): void {
  useEffect(() => onAppActive(clear), []);
  // The service counts for each user, so a sign-in clears again; right after the start it takes the start's place.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useEffect(() => afterInteractions(clear), [signedIn]);
}

const clear = () => void clearAppBadge();
