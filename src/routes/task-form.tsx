import { useLocalSearchParams } from 'expo-router';
import { lazyScreen } from '@/components/shell/lazyScreen';

const TaskFormScreen = lazyScreen(
  async () => (await import('@/components/tasks/form/TaskFormScreen')).TaskFormScreen,
);

export default function TaskFormRoute() {
  return <TaskFormScreen {...useLocalSearchParams()} />;
}
