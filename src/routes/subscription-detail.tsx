import { useLocalSearchParams } from 'expo-router';
import { lazyScreen } from '@/components/shell/lazyScreen';

const SubscriptionDetailScreen = lazyScreen(
  async () =>
    (await import('@/components/subscriptions/detail/SubscriptionDetailScreen')).SubscriptionDetailScreen,
);

export default function SubscriptionDetailRoute() {
  return <SubscriptionDetailScreen {...useLocalSearchParams()} />;
}
