import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function EmailNotificationsRoute() {
  return <PlaceholderScreen title="email_notifications.title" />;
}
