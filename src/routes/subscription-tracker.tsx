import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function SubscriptionsRoute() {
  return <PlaceholderScreen title="navigation.subscription_tracker" />;
}
