import { useLocalSearchParams } from 'expo-router';
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'navigation.task_detail' };

const TaskDetailScreen = lazyScreen(
  async () => (await import('@/components/tasks/detail/TaskDetailScreen')).TaskDetailScreen,
);

export default function TaskDetailRoute() {
  return <TaskDetailScreen {...useLocalSearchParams()} />;
}
