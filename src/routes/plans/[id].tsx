import { useLocalSearchParams } from 'expo-router';
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'plans.tab.plan' };

const PlanDetailScreen = lazyScreen(
  async () => (await import('@/components/goals/plans/PlanDetailScreen')).PlanDetailScreen,
);

export default function PlanDetailRoute() {
  return <PlanDetailScreen {...useLocalSearchParams()} />;
}
