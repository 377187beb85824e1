/*
 * Shows the email notification preferences through a lazy import and exports a header that sets
 * only its title.
 */
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'email_notifications.title' };

const EmailNotificationsScreen = lazyScreen(
  async () =>
    (await import('@/components/messages/preferences/EmailNotificationsScreen')).EmailNotificationsScreen,
);

export default function EmailNotificationsRoute() {
  return <EmailNotificationsScreen />;
}
