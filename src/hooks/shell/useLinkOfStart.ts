import { type Href, router } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { safeIncomingPath } from '@/domain/shell/incomingLinks';
import { takeLinkOfStart } from '@/platform/linksOfStart';
import { pathNow } from './useAddress';

/** Opens a link that came in the middle of the start, once the user is where they belong. */
export function useLinkOfStart(isUserInPlace: boolean): void {
  const open = useEffectEvent(() => {
    const link = takeLinkOfStart();
    // The app's own scheme may be followed by two slashes or three.
    const address = link && safeIncomingPath(link).replace(/^[a-z]+:\/{2,3}/i, '/');
    if (address && address !== pathNow()) router.navigate(address as Href);
  });
  useEffect(() => {
    if (isUserInPlace) open();
  }, [isUserInPlace]);
}
