import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'chat.weather.title' };

const WeatherScreen = lazyScreen(
  async () => (await import('@/components/household/weather/WeatherScreen')).WeatherScreen,
);

export default function WeatherRoute() {
  return <WeatherScreen />;
}
