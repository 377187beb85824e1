import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'chat.weather.title' };

export default function WeatherRoute() {
  return <PlaceholderScreen title="chat.weather.title" />;
}
