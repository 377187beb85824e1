import { useEffect, useRef } from 'react';
import { afterInteractions } from '@/platform/afterInteractions';
import { loadedAhead } from '@/platform/loadAhead';
import { reportSignupAttribution } from '@/services/attribution';
import { websocketService } from '@/services/socket/websocketService';
import { useOnboardingStore } from '@/store/onboarding';

const SYNC_DELAY_MS = 1200;

const loadStartupSync = loadedAhead(() => import('./useStartupSync'));

/** What runs while somebody is signed in; `ready` adds that they are onboarded and the start has settled. */
export function useSignedInWork({ signedIn, ready }: { signedIn: boolean; ready: boolean }): void {
  const synced = useRef(false);

  useEffect(() => {
    if (!signedIn) {
      websocketService.disconnect();
      return;
    }
    return afterInteractions(() => {
      void reportSignupAttribution();
      websocketService.connect();
      useOnboardingStore
        .getState()
        .syncFromServer()
        .catch((error: unknown) => console.warn('[App] Onboarding state not fetched:', error));
    });
  }, [signedIn]);

  useEffect(() => {
    if (!signedIn) synced.current = false;
    if (!ready || synced.current) return;
    return afterInteractions(() => {
      synced.current = true;
      loadStartupSync()
        .then(({ startupSync }) => startupSync())
        .catch((error: unknown) => console.warn('[App] Start-up sync failed:', error));
    }, SYNC_DELAY_MS);
  }, [signedIn, ready]);
}
