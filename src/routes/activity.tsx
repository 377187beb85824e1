import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { look: 'health', title: 'health.titles.activity' };

export default function ActivityRoute() {
  return <PlaceholderScreen title="health.titles.activity" />;
}
