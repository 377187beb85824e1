import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'day_start.title' };

export default function DayStartRoute() {
  return <PlaceholderScreen title="day_start.title" />;
}
