import { useLocalSearchParams } from 'expo-router';
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'weekly_report.title' };

const WeeklyReportScreen = lazyScreen(
  async () => (await import('@/components/reports/weekly/WeeklyReportScreen')).WeeklyReportScreen,
);

export default function WeeklyReportRoute() {
  return <WeeklyReportScreen weekStart={useLocalSearchParams<{ weekStart?: string }>().weekStart} />;
}
