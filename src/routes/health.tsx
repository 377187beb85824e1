import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function HealthRoute() {
  return <PlaceholderScreen title="navigation.health" />;
}
