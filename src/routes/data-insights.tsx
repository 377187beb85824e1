import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function DataInsightsRoute() {
  return <PlaceholderScreen title="focus.insights.title" />;
}
