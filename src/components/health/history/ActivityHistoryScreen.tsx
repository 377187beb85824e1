import { router, Stack } from 'expo-router';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { Glyph } from '@/components/ui/glyphs';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { type ActivityHistory, useActivityHistory } from '@/hooks/health/useActivityHistory';
import { impact } from '@/platform/haptics';
import { HealthCard } from '../HealthCard';
import { HealthPage } from '../HealthPage';
import { TintedChip } from '../TintedChip';
import { Bars } from './Bars';
import { type HistoryMetric, type HistoryRange, METRICS, RANGES } from './historyMetrics';
import { NightCard } from './NightCard';
import { SLEEP_CHART_HEIGHT, SleepTimeBars } from './SleepTimeBars';
import { StageName } from './StageName';
import { StatsCard } from './StatsCard';

/** How steps or sleep went over a week, a month or a year. */
export function ActivityHistoryScreen({ metric }: { metric: HistoryMetric }) {
  const { t } = useLocalization();
  const [range, setRange] = useState<HistoryRange>(30);
  const history = useActivityHistory(metric, range);
  const { today, night, isLoading, refresh, setNight } = history;
  const choose = (next: HistoryRange) => {
    if (next === range) return;
    impact('light');
    setRange(next);
  };
  return (
    <>
      <Stack.Screen options={{ title: t(METRICS[metric].titleKey) }} />
      <HealthPage onRefresh={refresh}>
        <HealthCard>
          <RangeRow range={range} color={METRICS[metric].color} onChoose={choose} />
          {isLoading ? (
            <View style={[styles.loading, { height: metric === 'sleep' ? SLEEP_CHART_HEIGHT + 22 : 142 }]}>
              <Spinner />
            </View>
          ) : (
            <Chart metric={metric} range={range} history={history} />
          )}
        </HealthCard>
        {isLoading ? null : <StatsCard metric={metric} history={history} />}
        {night && !isLoading ? <NightCard date={night} today={today} onChange={setNight} /> : null}
      </HealthPage>
    </>
  );
}

interface RangeRowProps {
  range: HistoryRange;
  color: string;
  onChoose: (range: HistoryRange) => void;
}

function RangeRow({ range, color, onChoose }: RangeRowProps) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <View style={styles.header}>
      <View role="radiogroup" style={styles.ranges}>
        {RANGES.map(({ value, labelKey }) => (
          <TintedChip
            key={value}
            role="radio"
            label={t(labelKey)}
            active={value === range}
            color={color}
            onPress={() => onChoose(value)}
          />
        ))}
      </View>
      <Pressable
        role="link"
        hitSlop={10}
        onPress={() => router.push('/activity')}
        style={({ pressed }) => [styles.link, pressed && styles.pressed]}
      >
        <Text style={[styles.small, { color: colors.textSecondary }]}>{t('health.history.go_activity')}</Text>
        <Glyph family="rounded" name="chevron-forward" size={14} color={colors.textSecondary} />
      </Pressable>
    </View>
  );
}

interface ChartProps {
  metric: HistoryMetric;
  range: HistoryRange;
  history: Pick<ActivityHistory, 'cells' | 'hasStages'>;
}

function Chart({ metric, range, history: { cells, hasStages } }: ChartProps) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { color, target, targetLabelKey } = METRICS[metric];
  const hint =
    metric === 'sleep'
      ? t('health.history.sleep_axis_hint')
      : t('health.history.target_hint', { target: t(targetLabelKey) });
  const perBarLabel = range === 7;
  return (
    <>
      {metric === 'sleep' ? (
        <SleepTimeBars cells={cells} perBarLabel={perBarLabel} />
      ) : (
        <Bars cells={cells} color={color} target={target} perBarLabel={perBarLabel} />
      )}
      <Text style={[styles.small, { color: colors.textSecondary }]}>
        {range === 365 ? hint + t('health.history.year_note') : hint}
      </Text>
      {hasStages ? (
        <View style={styles.legend}>
          <StageName stage="deep" />
          <StageName stage="core" />
          <StageName stage="rem" />
        </View>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SPACE.s,
    marginBottom: SPACE.s,
  },
  ranges: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACE.s },
  link: { flexDirection: 'row', alignItems: 'center', gap: 2, marginLeft: 'auto' },
  pressed: { opacity: 0.6 },
  loading: { alignItems: 'center', justifyContent: 'center' },
  small: { fontSize: TEXT_SIZE.tiny, lineHeight: 17 },
  legend: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACE.l },
});
