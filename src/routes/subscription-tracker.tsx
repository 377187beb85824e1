import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'subscription.title' };

const SubscriptionsScreen = lazyScreen(
  async () => (await import('@/components/subscriptions/list/SubscriptionsScreen')).SubscriptionsScreen,
);

export default function SubscriptionTrackerRoute() {
  return <SubscriptionsScreen />;
}
