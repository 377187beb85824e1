import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function CalendarRoute() {
  return <PlaceholderScreen title="calendar.title" />;
}
