import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'navigation.recurring_task_detail' };

export default function RecurringTaskDetailRoute() {
  return <PlaceholderScreen title="navigation.recurring_task_detail" />;
}
