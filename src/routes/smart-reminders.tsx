import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function SmartRemindersRoute() {
  return <PlaceholderScreen title="smart_reminders.title" />;
}
