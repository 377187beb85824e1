import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function DailyReportRoute() {
  return <PlaceholderScreen title="daily_report.title" />;
}
