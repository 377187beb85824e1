import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function CalendarSyncRoute() {
  return <PlaceholderScreen title="calendar_sync.title" />;
}
