import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function PlanDetailRoute() {
  return <PlaceholderScreen title="plans.tab.plan" />;
}
