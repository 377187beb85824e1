import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { adjustable } from '@/components/ui/keyboard';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import type { CyclePhase, CycleStatus } from '@/domain/health/cycleStatus';
import { HealthCard } from '../HealthCard';
import { CycleRing } from './CycleRing';
import { PhaseChip } from './PhaseChip';

interface Props {
  cycleLength: number;
  phases: readonly CyclePhase[];
  /** Today's; null before the first period that was logged. */
  status: CycleStatus | null;
  highlightKey: CyclePhase['key'] | null;
  onPhasePress: (key: CyclePhase['key']) => void;
}

/** Where today falls in the cycle. A tap on the ring, or an arrow key, brings one of its phases forward. */
export function CycleRingCard({ cycleLength, phases, status, highlightKey, onPhasePress }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const quiet = [styles.caption, { color: colors.textSecondary }];
  const place = phases.findIndex(({ key }) => key === highlightKey);
  const step = (by: number) => {
    const next = phases[(Math.max(place, by > 0 ? -1 : 0) + by + phases.length) % phases.length];
    if (next) onPhasePress(next.key);
  };
  return (
    <HealthCard style={styles.card}>
      <View
        {...adjustable({
          label: t('health.titles.cycle'),
          value: place + 1,
          valueText: highlightKey ? t(`health.cycle.phases.${highlightKey}`) : '--',
          min: 0,
          max: phases.length,
          onStep: (by) => step(Math.sign(by)),
        })}
        style={styles.ring}
      >
        <CycleRing
          cycleLength={cycleLength}
          phases={phases}
          day={status?.dayOfCycle ?? null}
          highlightKey={highlightKey}
          onSegmentPress={onPhasePress}
        />
      </View>
      {status ? (
        <View style={styles.texts}>
          <PhaseChip phase={status.phase} />
          <Text style={[styles.day, { color: colors.text }]}>{dayText(status, t)}</Text>
          <Text style={quiet}>
            {t('health.cards.cycle_predict', {
              days: status.daysUntilNextPeriod,
              count: status.daysUntilNextPeriod,
            })}
          </Text>
        </View>
      ) : (
        <Text style={[quiet, styles.texts]}>{t('health.cycle.calendar_hint')}</Text>
      )}
    </HealthCard>
  );
}

export const dayText = (
  { inPeriod, dayOfCycle: day }: CycleStatus,
  t: ReturnType<typeof useLocalization>['t'],
): string => t(inPeriod ? 'health.cycle.period_day' : 'health.cycle.day_label', { day });

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: SPACE.l },
  ring: { borderRadius: 65 },
  texts: { flex: 1, alignItems: 'flex-start', gap: SPACE.s },
  day: { fontSize: 22, fontWeight: '700' },
  caption: { fontSize: TEXT_SIZE.small, lineHeight: 19 },
});
