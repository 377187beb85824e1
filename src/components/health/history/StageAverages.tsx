import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { formatStageMin } from '@/domain/health/healthFormats';
import type { SleepStageSummary } from '@/domain/health/sleepStageSummary';
import { STAGE_COLORS } from './historyMetrics';
import { StageName } from './StageName';

const STAGES = ['deep', 'core', 'rem', 'awake'] as const;

/** How an average night is made up. */
export function StageAverages({ summary }: { summary: SleepStageSummary }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { byStage, asleepAvg, bedtime, wake, nights } = summary;
  const quiet = [styles.small, { color: colors.textSecondary }];
  return (
    <>
      <View style={[styles.line, { backgroundColor: colors.divider }]} />
      <View style={styles.bar}>
        {STAGES.map((stage) => (
          <View
            key={stage}
            style={{ flex: Math.max(0.001, byStage[stage]), backgroundColor: STAGE_COLORS[stage] }}
          />
        ))}
      </View>
      <View style={styles.grid}>
        {STAGES.map((stage) => {
          const isAsleep = stage !== 'awake' && asleepAvg > 0;
          const share = isAsleep ? ` · ${Math.round((byStage[stage] / asleepAvg) * 100)}%` : '';
          return (
            <View key={stage} style={styles.cell}>
              <StageName stage={stage} />
              <Text style={[styles.small, { color: colors.text }]}>
                {formatStageMin(byStage[stage]) + share}
              </Text>
            </View>
          );
        })}
      </View>
      <Text style={quiet}>
        {t('health.history.sleep_footnote', {
          bed: bedtime ?? '--',
          wake: wake ?? '--',
          nights,
          count: nights,
        })}
      </Text>
    </>
  );
}

const styles = StyleSheet.create({
  line: { height: StyleSheet.hairlineWidth, marginVertical: SPACE.xs },
  bar: { flexDirection: 'row', height: 10, borderRadius: 5, overflow: 'hidden' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: SPACE.s, paddingVertical: SPACE.xs },
  cell: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s, width: '50%' },
  small: { fontSize: TEXT_SIZE.tiny, fontVariant: ['tabular-nums'] },
});
