import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function TaskBreakdownRoute() {
  return <PlaceholderScreen title="task_breakdown.title" />;
}
