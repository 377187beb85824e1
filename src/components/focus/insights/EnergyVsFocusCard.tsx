import { StyleSheet, Text } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { formatTotalDuration } from '@/domain/focus/durationTexts';
import { barNames } from '@/domain/focus/insights/barNames';
import { hourTicks } from '@/domain/focus/insights/hourTicks';
import { type InsightPeriod, useAggregatedFocusStats, useUsualHours } from '@/hooks/focus/useInsights';
import { BarChart, CHART_HEIGHT } from './BarChart';
import { Card } from './Card';
import { CHART_COLORS } from './chartColors';
import { Legend } from './Legend';

/** How far the line of energy stays below the bars that it follows. */
const ENERGY = 0.8;

/** When the focus of a day, week or month lay. */
export function EnergyVsFocusCard(period: InsightPeriod) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { periods, isLoading } = useAggregatedFocusStats(period);
  const usual = useUsualHours();
  const isDay = period.timeframe === 'day';
  const hours = periods.map(({ focusMinutes }) => focusMinutes / 60);
  const total = periods.reduce((sum, { focusMinutes }) => sum + focusMinutes, 0);
  const subtitle = `${t('focus.insights.total')}: ${formatTotalDuration(total, t)}`;
  const energy = { color: CHART_COLORS.line, values: hours.map((value) => value * ENERGY) };
  const average = { color: colors.textSecondary, values: usual, isDashed: true };
  return (
    <Card title={t('focus.insights.energy_vs_focus')}>
      <Text style={[styles.total, { color: colors.textSecondary }]}>{isLoading ? ' ' : subtitle}</Text>
      <Legend
        items={[
          { text: t('focus.insights.focus_time'), color: CHART_COLORS.focus },
          { text: t('focus.insights.energy'), color: CHART_COLORS.line },
          ...(isDay
            ? [{ text: t('focus.insights.avg_30d'), color: colors.textSecondary, isLine: true }]
            : []),
        ]}
      />
      {isLoading ? (
        <Spinner size="large" color={CHART_COLORS.focus} style={styles.loading} />
      ) : (
        <BarChart
          label={`${t('focus.insights.energy_vs_focus')}. ${subtitle}`}
          bars={hours}
          color={CHART_COLORS.focus}
          barWidth={(slot) => Math.max(slot / 2, 2)}
          lines={isDay ? [average, energy] : [energy]}
          ticks={hourTicks(Math.max(...hours, ...(isDay ? usual : [])))}
          tickUnit="h"
          names={barNames(periods, period.timeframe, t('focus.insights.week_days'), period.weekStartsOn)}
          endName={isDay ? periods[0]?.label : undefined}
        />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  total: { fontSize: TEXT_SIZE.small, fontVariant: ['tabular-nums'] },
  loading: { height: CHART_HEIGHT },
});
