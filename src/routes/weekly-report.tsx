import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function WeeklyReportRoute() {
  return <PlaceholderScreen title="weekly_report.title" />;
}
