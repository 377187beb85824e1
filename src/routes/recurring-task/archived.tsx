import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'recurring.archived_screen_title' };

const ArchivedRecurringTasksScreen = lazyScreen(
  async () =>
    (await import('@/components/tasks/recurring/ArchivedRecurringTasksScreen')).ArchivedRecurringTasksScreen,
);

export default function ArchivedRecurringTasksRoute() {
  return <ArchivedRecurringTasksScreen />;
}
