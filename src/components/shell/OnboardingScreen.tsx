import { router } from 'expo-router';
import { useEffect, useRef } from 'react';
import { useAuthStore } from '@/store/auth';
import { useOnboardingStore } from '@/store/onboarding';
import { Waiting } from './Index';

/** There are no steps to go through: it tells the service that onboarding is done and opens the chat. */
export function OnboardingScreen() {
  const begun = useRef(false);
  useEffect(() => {
    if (begun.current) return;
    begun.current = true;
    void finishOnboarding().finally(() => router.replace('/(app)/(chat)/chat'));
  }, []);
  return <Waiting />;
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
