import { Redirect, useLocalSearchParams } from 'expo-router';
import { lazyScreen } from '@/components/shell/lazyScreen';

const TaskFormScreen = lazyScreen(
  async () => (await import('@/components/tasks/form/TaskFormScreen')).TaskFormScreen,
);

export default function TaskFormRoute() {
  const params = useLocalSearchParams<{ id?: string; title?: string }>();
  // The record comes along with its id. Who has only that finds it on its page, or hears there that it is gone.
  if (params.id && !params.title) return <Redirect href={`/task/${params.id}`} />;
  return <TaskFormScreen {...params} />;
}
