import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function InAppNotificationsRoute() {
  return <PlaceholderScreen title="email_notifications.section_in_app" />;
}
