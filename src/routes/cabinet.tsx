import { router } from 'expo-router';
import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';
import { AddButton } from '@/components/ui/header';

export const header: RouteHeader = {
  title: 'navigation.cabinet',
  Right: () => <AddButton onPress={() => router.push('/cabinet-item-form')} />,
};

export default function CabinetRoute() {
  return <PlaceholderScreen title="navigation.cabinet" />;
}
