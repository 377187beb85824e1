import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function ActivityRoute() {
  return <PlaceholderScreen title="health.titles.activity" />;
}
