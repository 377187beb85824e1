import { AddGoalButton } from '@/components/goals/goals/AddGoalButton';
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'goals.title', Right: AddGoalButton };

const GoalsScreen = lazyScreen(
  async () => (await import('@/components/goals/goals/GoalsScreen')).GoalsScreen,
);

export default function GoalsRoute() {
  return <GoalsScreen />;
}
