import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function RecurringTaskDetailRoute() {
  return <PlaceholderScreen title="navigation.recurring_task_detail" />;
}
