/*
 * Shows the activity screen through a lazy import, under a header with the health look and a
 * title.
 */
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { look: 'health', title: 'health.titles.activity' };

const ActivityScreen = lazyScreen(
  async () => (await import('@/components/health/activity/ActivityScreen')).ActivityScreen,
);

export default function ActivityRoute() {
  return <ActivityScreen />;
}
