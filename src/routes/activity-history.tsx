/*
 * Shows the activity history for the metric named in the address.
 */
import { useLocalSearchParams } from 'expo-router';
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { look: 'health' };

const ActivityHistoryScreen = lazyScreen(
  async () => (await import('@/components/health/history/ActivityHistoryScreen')).ActivityHistoryScreen,
);

export default function ActivityHistoryRoute() {
  const { metric } = useLocalSearchParams<{ metric?: string }>();
  // Only the exact text "sleep" selects sleep; a missing or unknown metric, such as "pulse", shows
  // steps.
  return <ActivityHistoryScreen metric={metric === 'sleep' ? 'sleep' : 'steps'} />;
}
