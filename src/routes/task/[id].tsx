import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function TaskDetailRoute() {
  return <PlaceholderScreen title="navigation.task_detail" />;
}
