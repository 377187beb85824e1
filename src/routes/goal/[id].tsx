import { useLocalSearchParams } from 'expo-router';
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'goals.title' };

const GoalDetailScreen = lazyScreen(
  async () => (await import('@/components/goals/goals/GoalDetailScreen')).GoalDetailScreen,
);

export default function GoalDetailRoute() {
  return <GoalDetailScreen {...useLocalSearchParams()} />;
}
