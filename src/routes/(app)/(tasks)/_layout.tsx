/*
 * Renders the tasks tab's stack by passing TabStack its screen name.
 */
import { TabStack } from '@/components/shell/tabs/TabStack';

export default function TasksStackLayout() {
  return <TabStack screen="tasks" />;
}
