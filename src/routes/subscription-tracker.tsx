import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';
import { Add, Back } from '@/components/subscriptions/list/trackerHeader';

export const header: RouteHeader = { title: 'subscription.title', Left: Back, Right: Add };

const SubscriptionsScreen = lazyScreen(
  async () => (await import('@/components/subscriptions/list/SubscriptionsScreen')).SubscriptionsScreen,
);

export default function SubscriptionTrackerRoute() {
  return <SubscriptionsScreen />;
}
