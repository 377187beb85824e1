import { router } from 'expo-router';
import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';
import { AddButton } from '@/components/ui/header';

export const header: RouteHeader = {
  title: 'navigation.fridge',
  Right: () => <AddButton onPress={() => router.push('/fridge-form')} />,
};

export default function FridgeRoute() {
  return <PlaceholderScreen title="navigation.fridge" />;
}
