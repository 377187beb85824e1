import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { SPACE, useThemeContext } from '@/components/ui/theme';
import { reportWeek } from '@/domain/reports/reportDates';
import { ReportAction, ReportCheck } from './ReportAction';

interface Props {
  /** The Monday, YYYY-MM-DD. */
  weekStart: string;
  reportCheckLoading: boolean;
  reportExists: boolean;
  reportLoading: boolean;
  onViewReport: () => void;
  onGenerateReport: () => void;
}

const VIOLET = '#8B5CF6';

/** A week, and what leads to its report or has it written. */
export function WeeklyReportButton({
  weekStart,
  reportCheckLoading,
  reportExists,
  reportLoading,
  onViewReport,
  onGenerateReport,
}: Props) {
  const { t, locale } = useLocalization();
  const { colors } = useThemeContext();
  const idle = t(reportExists ? 'calendar.view_weekly_report' : 'calendar.generate_weekly_report');
  return (
    <View style={styles.row}>
      <Text style={[styles.week, { color: colors.text }]}>{reportWeek(weekStart, locale)}</Text>
      {reportCheckLoading ? (
        <ReportCheck text={t('calendar.checking')} />
      ) : (
        <ReportAction
          text={reportLoading ? t('calendar.generating_weekly') : idle}
          icon={reportExists ? 'analytics-outline' : 'sparkles-outline'}
          color={VIOLET}
          isFilled={reportExists}
          isBusy={reportLoading}
          onPress={reportExists ? onViewReport : onGenerateReport}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SPACE.s,
  },
  week: { fontSize: 18, fontWeight: '600' },
});
