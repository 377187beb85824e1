import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { fittingSize, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import type { SleepStageSegment } from '@/domain/health/activity';
import { hmFromISO } from '@/domain/health/healthFormats';
import { STAGE_COLORS } from './historyMetrics';

const LANES = ['awake', 'rem', 'core', 'deep'] as const;
const LABEL_WIDTH = 56;
const LABEL_GAP = 6;

/** One night, a lane for each stage; it has one segment at least. */
export function SleepTimeline({ segments }: { segments: readonly SleepStageSegment[] }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const times = segments.map(
    ({ startedAt, endedAt }) => [Date.parse(startedAt), Date.parse(endedAt)] as const,
  );
  const first = Math.min(...times.map(([start]) => start));
  const last = Math.max(...times.map(([, end]) => end));
  const span = Math.max(1, last - first);
  const quiet = [styles.label, { color: colors.textSecondary }];
  const clockOf = (ms: number) => ({ time: hmFromISO(new Date(ms).toISOString()) });
  const names = LANES.map((stage) => [stage, t(`health.history.stages.${stage}`)] as const);
  const fontSize = Math.min(
    ...names.map(([, name]) => fittingSize(name, LABEL_WIDTH - LABEL_GAP, TEXT_SIZE.tiny, 8)),
  );
  return (
    <View style={styles.lanes}>
      {names.map(([stage, name]) => (
        <View key={stage} style={styles.lane}>
          <Text numberOfLines={1} style={[quiet, styles.name, { fontSize }]}>
            {name}
          </Text>
          <View style={styles.track}>
            {segments.map((segment, at) => {
              const [start = 0, end = 0] = times[at] ?? [];
              if (segment.stage !== stage) return null;
              return (
                <View
                  key={segment.startedAt}
                  style={[
                    styles.segment,
                    {
                      left: `${((start - first) / span) * 100}%`,
                      width: `${Math.max(0.8, ((end - start) / span) * 100)}%`,
                      backgroundColor: STAGE_COLORS[stage],
                    },
                  ]}
                />
              );
            })}
          </View>
        </View>
      ))}
      <View style={styles.ends}>
        <Text style={quiet}>{t('health.history.timeline_asleep', clockOf(first))}</Text>
        <Text style={quiet}>{t('health.history.timeline_wake', clockOf(last))}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  lanes: { gap: 6 },
  lane: { flexDirection: 'row', alignItems: 'center' },
  name: { width: LABEL_WIDTH, paddingRight: LABEL_GAP },
  label: { fontSize: TEXT_SIZE.tiny },
  track: { flex: 1, height: 16 },
  segment: { position: 'absolute', top: 0, bottom: 0, borderRadius: 3 },
  ends: { flexDirection: 'row', justifyContent: 'space-between', paddingLeft: LABEL_WIDTH },
});
