import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'email_notifications.section_in_app' };

const InAppNotificationsScreen = lazyScreen(
  async () =>
    (await import('@/components/messages/preferences/InAppNotificationsScreen')).InAppNotificationsScreen,
);

export default function InAppNotificationsRoute() {
  return <InAppNotificationsScreen />;
}
