import { useEffect, useRef } from 'react';
import { afterInteractions } from '@/platform/afterInteractions';
import { reportSignupAttribution } from '@/services/attribution';
import { websocketService } from '@/services/socket/websocketService';
import { useOnboardingStore } from '@/store/onboarding';
import { useStartupSync } from './useStartupSync';

const SYNC_DELAY_MS = 1200;

/** What runs while somebody is signed in; `ready` adds that they are onboarded and the start has settled. */
export function useSignedInWork({ signedIn, ready }: { signedIn: boolean; ready: boolean }): void {
  const { performStartupSync } = useStartupSync();
  const synced = useRef(false);

  useEffect(() => {
    if (!signedIn) {
      websocketService.disconnect();
      return;
    }
    void reportSignupAttribution();
    return afterInteractions(() => {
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
      performStartupSync().catch((error: unknown) => console.warn('[App] Start-up sync failed:', error));
    }, SYNC_DELAY_MS);
  }, [signedIn, ready, performStartupSync]);
}
