import { router } from 'expo-router';
import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';
import { AddButton } from '@/components/ui/header';

export const header: RouteHeader = {
  title: 'navigation.habits',
  Right: () => <AddButton onPress={() => router.push('/habit-form')} />,
};

export default function HabitsRoute() {
  return <PlaceholderScreen title="navigation.habits" />;
}
