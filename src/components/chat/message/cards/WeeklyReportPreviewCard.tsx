import { router } from 'expo-router';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useThemeContext } from '@/components/ui/theme';
import { reportWeek } from '@/domain/reports/reportDates';
import { CardFrame } from './CardFrame';
import { CardLabel, CardLabels, CardRow } from './CardRow';

interface Props {
  reportId?: number | string;
  /** The week's Monday, YYYY-MM-DD. */
  weekStart: string;
  onPress?: () => void;
}

export function WeeklyReportPreviewCard({ weekStart, onPress }: Props) {
  const { t, locale } = useLocalization();
  const { colors } = useThemeContext();
  if (!weekStart) {
    console.warn('[WeeklyReportPreviewCard] week start is empty, skipping render');
    return null;
  }
  const openReport = () => router.push({ pathname: '/weekly-report', params: { weekStart } });
  return (
    <CardFrame onPress={onPress ?? openReport}>
      <CardRow
        icon={{ name: 'bar-chart-outline', color: colors.accent.purple }}
        title={t('chat_responses.weekly_report.title')}
        titleLines={3}
      >
        <CardLabels>
          <CardLabel text={reportWeek(weekStart, locale)} />
          <CardLabel text={t('chat_responses.weekly_report.view_report')} />
        </CardLabels>
      </CardRow>
    </CardFrame>
  );
}
