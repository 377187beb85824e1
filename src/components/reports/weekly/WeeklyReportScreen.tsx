import { useState } from 'react';
import { ListLoading } from '@/components/shell/ListLoading';
import { LoadFailed } from '@/components/shell/LoadFailed';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ScreenMessage } from '@/components/shell/ScreenMessage';
import { weekFromLink } from '@/domain/reports/reportDates';
import { useToday } from '@/hooks/calendar/useToday';
import { useWeeklyReport } from '@/hooks/reports/useWeeklyReport';
import { WeeklyReportMagazine } from './WeeklyReportMagazine';

/** What the assistant wrote about one week, or the offer to have it written. */
export function WeeklyReportScreen({ weekStart }: { weekStart: string | undefined }) {
  const { t } = useLocalization();
  const today = useToday();
  // What is read at midnight on a Sunday stays the same week.
  const [openedOn] = useState(today);
  const { monday } = weekFromLink(weekStart, openedOn);
  const { weeksAgo } = weekFromLink(monday, today);
  const { report, state, problem, isGenerating, load, generate } = useWeeklyReport(monday);
  if (report) return <WeeklyReportMagazine report={report} monday={monday} weeksAgo={weeksAgo} />;
  if (isGenerating) return <ListLoading text={t('weekly_report.action.regenerating')} />;
  if (state === 'loading') return <ListLoading text={t('weekly_report.loading')} />;
  if (state === 'failed') {
    return <LoadFailed title={t('weekly_report.error.load_failed')} onRetry={load} />;
  }
  return (
    <ScreenMessage
      doodle="newspaper"
      title={t('weekly_report.empty.title')}
      text={t('weekly_report.empty.subtitle')}
      fault={problem}
      action={t('weekly_report.action.generate')}
      onAction={() => void generate()}
    />
  );
}
