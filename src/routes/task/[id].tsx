import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'navigation.task_detail' };

export default function TaskDetailRoute() {
  return <PlaceholderScreen title="navigation.task_detail" />;
}
