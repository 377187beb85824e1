import { useLocalSearchParams } from 'expo-router';
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'subscription.stats.title' };

const SubscriptionStatsScreen = lazyScreen(
  async () =>
    (await import('@/components/subscriptions/stats/SubscriptionStatsScreen')).SubscriptionStatsScreen,
);

export default function SubscriptionStatsRoute() {
  return <SubscriptionStatsScreen {...useLocalSearchParams()} />;
}
