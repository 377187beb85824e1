import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { RADIUS, TEXT_SIZE, useThemeContext, withAlpha } from '@/components/ui/theme';
import { CYCLE_PHASE_COLORS, type CyclePhase } from '@/domain/health/cycleStatus';

/** Where in the cycle a day lies. */
export function PhaseChip({ phase }: { phase: CyclePhase['key'] }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const color = CYCLE_PHASE_COLORS[phase];
  return (
    <View style={[styles.chip, { backgroundColor: withAlpha(color, 0x22) }]}>
      <View style={[styles.dot, { backgroundColor: color }]} />
      <Text style={[styles.text, { color: colors.text }]}>{t(`health.cycle.phases.${phase}`)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: RADIUS.pill,
  },
  dot: { width: 8, height: 8, borderRadius: 4 },
  text: { fontSize: TEXT_SIZE.tiny, fontWeight: '600' },
});
