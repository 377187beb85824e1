import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { RADIUS, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { CYCLE_PHASE_COLORS, type CyclePhase } from '@/domain/health/cycleStatus';
import { HealthCard } from '../HealthCard';

interface Props {
  phase: CyclePhase['key'];
  /** It is today's. */
  isCurrent: boolean;
  phases: readonly CyclePhase[];
}

/** What happens in a phase, and how it tends to feel. */
export const CyclePhaseCard = memo(function CyclePhaseCard({ phase, isCurrent, phases }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const color = CYCLE_PHASE_COLORS[phase];
  const range = phases.find(({ key }) => key === phase);
  const about = [
    ['🧪', t('health.cycle.hormones_label'), t(`health.cycle.phase_info.${phase}.hormones`)],
    ['💭', t('health.cycle.mood_label'), t(`health.cycle.phase_info.${phase}.mood`)],
  ] as const;
  const text = [styles.text, { color: colors.textSecondary }];
  return (
    <HealthCard style={isCurrent && { borderColor: color, borderWidth: 1.5 }}>
      <View style={styles.header}>
        <View style={[styles.dot, { backgroundColor: color }]} />
        <Text role="heading" style={[styles.name, { color: colors.text }]}>
          {t(`health.cycle.phases.${phase}`)}
        </Text>
        {range ? (
          <Text style={text}>{t('health.cycle.phase_range', { start: range.start, end: range.end })}</Text>
        ) : null}
        {isCurrent ? (
          <Text style={[styles.badge, { backgroundColor: color }, phase === 'luteal' && styles.onPale]}>
            {t('health.cycle.current_badge')}
          </Text>
        ) : null}
      </View>
      <Text style={[styles.text, { color: colors.text }]}>{t(`health.cycle.phase_info.${phase}.body`)}</Text>
      {about.map(([emoji, label, info]) => (
        <View key={label} style={styles.row}>
          <Text style={styles.text}>{emoji}</Text>
          <Text style={[text, styles.grow]}>
            <Text style={[styles.label, { color: colors.text }]}>{label}</Text>
            {`  ${info}`}
          </Text>
        </View>
      ))}
    </HealthCard>
  );
});

const styles = StyleSheet.create({
  header: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SPACE.s },
  dot: { width: 10, height: 10, borderRadius: 5 },
  name: { fontSize: TEXT_SIZE.field, fontWeight: '700' },
  badge: {
    marginLeft: 'auto',
    paddingVertical: 3,
    paddingHorizontal: 10,
    borderRadius: RADIUS.pill,
    overflow: 'hidden',
    color: '#FFFFFF',
    fontSize: TEXT_SIZE.tiny,
    fontWeight: '700',
  },
  onPale: { color: '#78350F' },
  row: { flexDirection: 'row', gap: SPACE.s },
  grow: { flex: 1 },
  text: { fontSize: TEXT_SIZE.small, lineHeight: 20 },
  label: { fontWeight: '700' },
});
