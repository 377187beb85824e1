import { HealthMenu } from '@/components/health/HealthMenu';
import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { look: 'health', title: 'navigation.health', Right: HealthMenu };

export default function HealthRoute() {
  return <PlaceholderScreen title="navigation.health" />;
}
