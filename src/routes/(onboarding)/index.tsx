import { OnboardingScreen } from '@/components/shell/OnboardingScreen';

export default function OnboardingRoute() {
  return <OnboardingScreen />;
}
