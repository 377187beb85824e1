import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function BodyBatteryRoute() {
  return <PlaceholderScreen title="health.titles.body_battery" />;
}
