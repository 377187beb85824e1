/*
 * Shows the daily report for the date in the address.
 */
import { useLocalSearchParams } from 'expo-router';
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'daily_report.title' };

const DailyReportScreen = lazyScreen(
  async () => (await import('@/components/reports/daily/DailyReportScreen')).DailyReportScreen,
);

export default function DailyReportRoute() {
  // The date is passed on unchecked, and is undefined when the address has none.
  return <DailyReportScreen date={useLocalSearchParams<{ date?: string }>().date} />;
}
