import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export function TasksScreen() {
  return <PlaceholderScreen title="navigation.tasks" />;
}
