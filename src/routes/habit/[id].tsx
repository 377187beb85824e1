import { useLocalSearchParams } from 'expo-router';
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'habits.detail.title' };

const HabitDetailScreen = lazyScreen(
  async () => (await import('@/components/habits/detail/HabitDetailScreen')).HabitDetailScreen,
);

export default function HabitDetailRoute() {
  return <HabitDetailScreen {...useLocalSearchParams()} />;
}
