/*
 * Shows the focus insights through a lazy import.
 */
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = {
  title: 'focus.insights.title',
  button: { icon: 'history', label: 'focus.history.title', to: '/focus-history' },
};

const DataInsightsScreen = lazyScreen(
  async () => (await import('@/components/focus/insights/DataInsightsScreen')).DataInsightsScreen,
);

export default function DataInsightsRoute() {
  return <DataInsightsScreen />;
}
