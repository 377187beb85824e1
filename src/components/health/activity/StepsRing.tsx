import { StyleSheet, Text } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ProgressRing } from '@/components/ui/gauges';
import { fittingSize, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { groupedNumber } from '@/domain/health/healthFormats';
import { STEP_COLOR } from './activityColors';

interface Props {
  steps: number;
  target: number;
  size?: number;
  stroke?: number;
}

/** The day's steps on their way round to the goal. */
export function StepsRing({ steps, target, size = 150, stroke = 14 }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const quiet = [styles.small, { color: colors.textSecondary }];
  const goal = t('health.activity_page.steps_target', { target: groupedNumber(target) });
  const room = size - 2 * stroke - SPACE.l;
  return (
    <ProgressRing share={steps / target} color={STEP_COLOR} size={size} stroke={stroke}>
      <Text style={quiet}>{t('health.activity_page.steps_caption')}</Text>
      <Text style={[styles.steps, { color: colors.text, fontSize: size < 140 ? 22 : 26 }]}>
        {groupedNumber(steps)}
      </Text>
      <Text style={[quiet, { fontSize: fittingSize(goal, room, TEXT_SIZE.tiny, 8) }]}>{goal}</Text>
    </ProgressRing>
  );
}

const styles = StyleSheet.create({
  small: { fontSize: TEXT_SIZE.tiny },
  steps: { fontWeight: '700', fontVariant: ['tabular-nums'] },
});
