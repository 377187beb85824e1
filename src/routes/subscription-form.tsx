import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function SubscriptionFormRoute() {
  return <PlaceholderScreen title="subscription.form.add_title" />;
}
