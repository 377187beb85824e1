import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'email_notifications.title' };

export default function EmailNotificationsRoute() {
  return <PlaceholderScreen title="email_notifications.title" />;
}
