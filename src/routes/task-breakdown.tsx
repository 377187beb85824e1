import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { look: 'none' };

const TaskBreakdown = lazyScreen(
  async () => (await import('@/components/tasks/breakdown/TaskBreakdown')).TaskBreakdown,
);

export default function TaskBreakdownRoute() {
  return <TaskBreakdown />;
}
