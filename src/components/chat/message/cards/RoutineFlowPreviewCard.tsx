import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useThemeContext } from '@/components/ui/theme';
import { reportDay } from '@/domain/reports/reportDates';
import { CardFrame } from './CardFrame';
import { CardLabel, CardLabels, CardRow } from './CardRow';

interface Props {
  /** YYYY-MM-DD. */
  flowDate: string;
  onPress?: () => void;
}

export function RoutineFlowPreviewCard({ flowDate, onPress }: Props) {
  const { t, locale } = useLocalization();
  const { colors } = useThemeContext();
  if (!flowDate?.trim()) return null;
  return (
    <CardFrame onPress={onPress}>
      <CardRow
        icon={{ name: 'calendar-outline', color: colors.accent.blue }}
        title={t('chat_responses.routine_flow.title')}
        titleLines={3}
      >
        <CardLabels>
          <CardLabel text={reportDay(flowDate, locale)} />
          <CardLabel text={t('chat_responses.routine_flow.view_routine')} />
        </CardLabels>
      </CardRow>
    </CardFrame>
  );
}
