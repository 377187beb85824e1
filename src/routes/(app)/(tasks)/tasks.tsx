/*
 * Shows the tasks screen, whose module is imported through lazyScreen's loader.
 */
import { lazyScreen } from '@/components/shell/lazyScreen';

const TasksScreen = lazyScreen(async () => (await import('@/components/tasks/TasksScreen')).TasksScreen);

export default function TasksRoute() {
  return <TasksScreen />;
}
