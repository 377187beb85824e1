import { FocusHistoryButton } from '@/components/focus/insights/FocusHistoryButton';
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'focus.insights.title', Right: FocusHistoryButton };

const DataInsightsScreen = lazyScreen(
  async () => (await import('@/components/focus/insights/DataInsightsScreen')).DataInsightsScreen,
);

export default function DataInsightsRoute() {
  return <DataInsightsScreen />;
}
