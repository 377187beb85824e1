import { useLocalSearchParams } from 'expo-router';
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { look: 'form' };

const GoalFormScreen = lazyScreen(
  async () => (await import('@/components/goals/goals/GoalFormScreen')).GoalFormScreen,
);

export default function GoalFormRoute() {
  return <GoalFormScreen {...useLocalSearchParams()} />;
}
