import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useThemeContext } from '@/components/ui/theme';
import { formatDateForLocale } from '@/domain/calendar/dateLabels';
import { ReportAction, ReportCheck } from './ReportAction';

interface Props {
  /** YYYY-MM-DD. */
  selectedDate: string;
  reportCheckLoading: boolean;
  reportExists: boolean;
  reportLoading: boolean;
  onViewReport: () => void;
  onGenerateReport: () => void;
}

/** Leads to a day's report, or has it written. */
export function ReportButton({
  selectedDate,
  reportCheckLoading,
  reportExists,
  reportLoading,
  onViewReport,
  onGenerateReport,
}: Props) {
  const { t, locale } = useLocalization();
  const { colors } = useThemeContext();
  const date = formatDateForLocale(selectedDate, locale);
  if (reportCheckLoading) return <ReportCheck text={t('calendar.checking')} />;
  const idle = t(reportExists ? 'calendar.view_report' : 'calendar.generate_report', { date });
  return (
    <ReportAction
      text={reportLoading ? t('calendar.generating') : idle}
      icon={reportExists ? 'document-text-outline' : 'sparkles-outline'}
      color={colors.tint}
      isFilled={reportExists}
      isBusy={reportLoading}
      onPress={reportExists ? onViewReport : onGenerateReport}
    />
  );
}
