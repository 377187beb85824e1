import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'email_notifications.section_in_app' };

export default function InAppNotificationsRoute() {
  return <PlaceholderScreen title="email_notifications.section_in_app" />;
}
