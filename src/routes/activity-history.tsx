import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function ActivityHistoryRoute() {
  return <PlaceholderScreen title="health.titles.steps_history" />;
}
