import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { look: 'health', title: 'health.titles.cards' };

const HealthCardsScreen = lazyScreen(
  async () => (await import('@/components/health/cards/HealthCardsScreen')).HealthCardsScreen,
);

export default function HealthCardsRoute() {
  return <HealthCardsScreen />;
}
