import { HealthMenu } from '@/components/health/HealthMenu';
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { look: 'health', title: 'navigation.health', Right: HealthMenu };

const HealthScreen = lazyScreen(
  async () => (await import('@/components/health/dashboard/HealthScreen')).HealthScreen,
);

export default function HealthRoute() {
  return <HealthScreen />;
}
