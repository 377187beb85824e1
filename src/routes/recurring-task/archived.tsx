import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function ArchivedRecurringTasksRoute() {
  return <PlaceholderScreen title="recurring.archived_screen_title" />;
}
