import { useLocalSearchParams } from 'expo-router';
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'navigation.recurring_task_detail' };

const RecurringTaskDetailScreen = lazyScreen(
  async () =>
    (await import('@/components/tasks/recurring/RecurringTaskDetailScreen')).RecurringTaskDetailScreen,
);

export default function RecurringTaskDetailRoute() {
  return <RecurringTaskDetailScreen {...useLocalSearchParams()} />;
}
