import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function WeatherRoute() {
  return <PlaceholderScreen title="chat.weather.title" />;
}
