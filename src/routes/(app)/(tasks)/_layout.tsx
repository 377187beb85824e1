import { TabStack } from '@/components/shell/tabs/TabStack';

export default function TasksStackRoute() {
  return <TabStack screen="tasks" />;
}
