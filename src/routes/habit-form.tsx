import { useLocalSearchParams } from 'expo-router';
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { look: 'form' };

const HabitFormScreen = lazyScreen(
  async () => (await import('@/components/habits/form/HabitFormScreen')).HabitFormScreen,
);

export default function HabitFormRoute() {
  return <HabitFormScreen {...useLocalSearchParams()} />;
}
