import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function SubscriptionStatsRoute() {
  return <PlaceholderScreen title="subscription.stats.title" />;
}
