import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function NotificationsRoute() {
  return <PlaceholderScreen title="email_notifications.hub_title" />;
}
