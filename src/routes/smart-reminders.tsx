import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'smart_reminders.title' };

export default function SmartRemindersRoute() {
  return <PlaceholderScreen title="smart_reminders.title" />;
}
