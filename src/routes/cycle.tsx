import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { look: 'health', title: 'health.titles.cycle' };

export default function CycleRoute() {
  return <PlaceholderScreen title="health.titles.cycle" />;
}
