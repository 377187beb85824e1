import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'email_notifications.hub_title' };

const NotificationsScreen = lazyScreen(
  async () => (await import('@/components/profile/NotificationsScreen')).NotificationsScreen,
);

export default function NotificationsRoute() {
  return <NotificationsScreen />;
}
