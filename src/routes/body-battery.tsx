/*
 * Shows the body battery screen through a lazy import, under a titled header with the health look.
 */
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { look: 'health', title: 'health.titles.body_battery' };

const BodyBatteryScreen = lazyScreen(
  async () => (await import('@/components/health/battery/BodyBatteryScreen')).BodyBatteryScreen,
);

export default function BodyBatteryRoute() {
  return <BodyBatteryScreen />;
}
