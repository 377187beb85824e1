import { useLocalSearchParams } from 'expo-router';
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { look: 'own' };

const TaskFormScreen = lazyScreen(
  async () => (await import('@/components/tasks/form/TaskFormScreen')).TaskFormScreen,
);

export default function TaskFormRoute() {
  return <TaskFormScreen {...useLocalSearchParams()} />;
}
