import { useEffect, useState } from 'react';
import type { Standing } from '@/domain/shell/usersPlace';
import { useAuthStore } from '@/store/account/auth';
import { useOnboardingStore } from '@/store/account/onboarding';
import { useAddress } from './useAddress';

/**
 * Takes newcomers through the onboarding: it has no steps, so the service is only told that it is done. True until they
 * have arrived in the app.
 */
export function useFirstVisit(standing: Standing): boolean {
  const [isFirst, setFirst] = useState(false);
  const hasArrived = useAddress(
    ({ segments }) => isFirst && standing === 'signedIn' && segments[0] === '(app)',
  );
  useEffect(() => {
    if (standing !== 'newcomer') return;
    setFirst(true);
    void finishOnboarding();
  }, [standing]);
  useEffect(() => {
    if (hasArrived || standing === 'signedOut') setFirst(false);
  }, [standing, hasArrived]);
  return isFirst;
}

async function finishOnboarding(): Promise<void> {
  try {
    await useOnboardingStore.getState().completeOnboarding(0);
  } catch (error) {
    console.error('[Onboarding] Completion failed:', error);
    const { user, setUser } = useAuthStore.getState();
    if (user) setUser({ ...user, onboardingCompleted: true });
  }
}
