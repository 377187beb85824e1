import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { look: 'health' };

export default function ActivityHistoryRoute() {
  return <PlaceholderScreen title="health.titles.steps_history" />;
}
