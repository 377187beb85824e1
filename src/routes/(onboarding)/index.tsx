import { Waiting } from '@/components/shell/Waiting';

/** The onboarding has no steps: the user waits here while the service is told that it is done. */
export default function OnboardingRoute() {
  return <Waiting />;
}
