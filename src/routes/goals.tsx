import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = {
  title: 'goals.title',
  button: { icon: 'plus', label: 'controls.add', to: '/goal-form' },
};

const GoalsScreen = lazyScreen(
  async () => (await import('@/components/goals/goals/GoalsScreen')).GoalsScreen,
);

export default function GoalsRoute() {
  return <GoalsScreen />;
}
