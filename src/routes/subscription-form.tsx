import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { look: 'own', title: 'subscription.form.add_title' };

export default function SubscriptionFormRoute() {
  return <PlaceholderScreen title="subscription.form.add_title" />;
}
