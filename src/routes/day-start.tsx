import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function DayStartRoute() {
  return <PlaceholderScreen title="day_start.title" />;
}
