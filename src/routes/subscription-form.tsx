import { useLocalSearchParams } from 'expo-router';
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { look: 'form' };

const SubscriptionFormScreen = lazyScreen(
  async () => (await import('@/components/subscriptions/form/SubscriptionFormScreen')).SubscriptionFormScreen,
);

export default function SubscriptionFormRoute() {
  return <SubscriptionFormScreen {...useLocalSearchParams()} />;
}
