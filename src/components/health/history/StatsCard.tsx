import { router } from 'expo-router';
import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { fittingSize, RADIUS, SCREEN_EDGE, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import type { HistoryStats } from '@/domain/health/activityHistory';
import { formatNumericDay } from '@/domain/time/dateTexts';
import { readDate } from '@/domain/time/wallTime';
import type { ActivityHistory } from '@/hooks/health/useActivityHistory';
import { HealthCard } from '../HealthCard';
import { type HistoryMetric, METRICS } from './historyMetrics';
import { StageAverages } from './StageAverages';

interface Props {
  metric: HistoryMetric;
  history: Pick<ActivityHistory, 'stats' | 'stages' | 'hasFailed'>;
}

/** What the days of the chart come to. */
export function StatsCard({ metric, history: { stats, stages, hasFailed } }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  if (stats) {
    return (
      <HealthCard>
        <Figures metric={metric} stats={stats} />
        {stages ? <StageAverages summary={stages} /> : null}
      </HealthCard>
    );
  }
  const { color } = METRICS[metric];
  return (
    <HealthCard style={styles.empty}>
      <Glyph family="rounded" name="watch-outline" size={32} color={colors.textSecondary} />
      <Text style={[styles.hint, { color: colors.textSecondary }]}>
        {hasFailed ? t('health.battery.load_failed') : t('health.history.empty')}
      </Text>
      {hasFailed ? null : (
        <Pressable
          role="button"
          onPress={() => router.push('/activity')}
          style={({ pressed }) => [styles.button, { backgroundColor: color }, pressed && styles.pressed]}
        >
          <Text style={styles.buttonText}>{t('health.history.empty_button')}</Text>
        </Pressable>
      )}
    </HealthCard>
  );
}

function Figures({ metric, stats }: { metric: HistoryMetric; stats: HistoryStats }) {
  const { t, locale } = useLocalization();
  const { colors } = useThemeContext();
  const { format, bestLabelKey } = METRICS[metric];
  const { avg, reached, daysWithData, best } = stats;
  const date = formatNumericDay(readDate(best.key), locale);
  const figures = [
    [t('health.history.stat_avg'), format(avg, t)],
    [t('health.history.stat_reached'), t('health.history.reached_days', { reached, total: daysWithData })],
    [t(bestLabelKey), format(best.value, t)],
  ] as const;
  const room = (useWindowDimensions().width - 2 * (SCREEN_EDGE + SPACE.l + SPACE.s)) / 3;
  // All three are as large as the longest may be.
  const fontSize = Math.min(...figures.map(([, value]) => fittingSize(value, room, TEXT_SIZE.field, 10)));
  return (
    <>
      <View style={styles.figures}>
        {figures.map(([label, value]) => (
          <View key={label} style={styles.figure}>
            <Text style={[styles.label, { color: colors.textSecondary }]}>{label}</Text>
            <Text numberOfLines={1} style={[styles.value, { color: colors.text, fontSize }]}>
              {value}
            </Text>
          </View>
        ))}
      </View>
      <Text style={[styles.label, { color: colors.textSecondary }]}>
        {t('health.history.best_footnote', {
          best: t(bestLabelKey),
          date,
          days: daysWithData,
          count: daysWithData,
        })}
      </Text>
    </>
  );
}

const styles = StyleSheet.create({
  empty: { alignItems: 'center', gap: SPACE.m, paddingVertical: SPACE.xl },
  hint: { fontSize: TEXT_SIZE.body, textAlign: 'center' },
  button: { justifyContent: 'center', minHeight: 44, paddingHorizontal: SPACE.xl, borderRadius: RADIUS.pill },
  buttonText: { fontSize: TEXT_SIZE.body, fontWeight: '600', color: '#FFFFFF' },
  pressed: { opacity: 0.7 },
  figures: { flexDirection: 'row', gap: SPACE.s },
  figure: { flex: 1, gap: 2 },
  label: { fontSize: TEXT_SIZE.tiny, lineHeight: 17 },
  value: { lineHeight: 22, fontWeight: '700', fontVariant: ['tabular-nums'] },
});
