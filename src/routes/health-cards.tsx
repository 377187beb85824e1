import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { look: 'health', title: 'health.titles.cards' };

export default function HealthCardsRoute() {
  return <PlaceholderScreen title="health.titles.cards" />;
}
