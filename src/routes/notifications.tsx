import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'email_notifications.hub_title' };

export default function NotificationsRoute() {
  return <PlaceholderScreen title="email_notifications.hub_title" />;
}
