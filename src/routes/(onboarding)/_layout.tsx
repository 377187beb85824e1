/*
 * Wraps the onboarding group's route in the shared OnboardingLayout.
 */
import { OnboardingLayout } from '@/components/shell/OnboardingLayout';

export default function OnboardingLayoutRoute() {
  return <OnboardingLayout />;
}
