import { router } from 'expo-router';
import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';
import { AddButton } from '@/components/ui/header';

export const header: RouteHeader = {
  title: 'navigation.subscription_tracker',
  Right: () => (
    <AddButton
      onPress={() =>
        router.push({ pathname: '/subscription-form', params: { returnTo: '/subscription-tracker' } })
      }
    />
  ),
};

export default function SubscriptionsRoute() {
  return <PlaceholderScreen title="navigation.subscription_tracker" />;
}
