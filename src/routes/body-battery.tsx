import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { look: 'health', title: 'health.titles.body_battery' };

export default function BodyBatteryRoute() {
  return <PlaceholderScreen title="health.titles.body_battery" />;
}
