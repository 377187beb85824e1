import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function SubscriptionDetailRoute() {
  return <PlaceholderScreen title="subscription.title" />;
}
