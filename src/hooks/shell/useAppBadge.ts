import { useEffect } from 'react';
import { afterInteractions } from '@/platform/afterInteractions';
import { onAppActive } from '@/platform/appState';
import { clearAppBadge } from '@/services/notifications/appBadge';

/** An open app has nothing left to announce on its icon. */
export function useAppBadge(signedIn: boolean): void {
  useEffect(() => {
    const cancel = afterInteractions(clear);
    const stop = onAppActive(clear);
    return () => {
      cancel();
      stop();
    };
  }, []);

  useEffect(() => {
    if (signedIn) return afterInteractions(clear);
  }, [signedIn]);
}

const clear = () => void clearAppBadge();
