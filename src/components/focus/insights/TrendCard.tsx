import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { OnceOpened } from '@/components/shell/OnceOpened';
import { Spinner } from '@/components/shell/Spinner';
import { Glyph } from '@/components/ui/glyphs';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { parseDateKey } from '@/domain/calendar/dateKeys';
import { getNiceTicks } from '@/domain/focus/insights/getNiceTicks';
import type { TrendInfo } from '@/domain/focus/insights/trend';
import type { Granularity, TrendPeriod } from '@/domain/focus/insights/trendPeriods';
import { formatNumericDay } from '@/domain/time/dateTexts';
import { BarChart, CHART_HEIGHT } from './BarChart';
import { Card } from './Card';
import { CHART_COLORS } from './chartColors';
import { Legend } from './Legend';
import { TrendBadge } from './TrendBadge';
import { type FigureUnits, TrendCalculation } from './TrendCalculation';

interface Props {
  title: string;
  subtitle: string;
  /** What a bar stands for. */
  barName: string;
  color: string;
  granularity: Granularity;
  periods: readonly TrendPeriod[];
  trendInfo: TrendInfo;
  isLoading?: boolean;
  /** Of the axis. */
  mostSteps: number;
  tickUnit?: string;
  /** Against a baseline below this one, a rise has no percentage. */
  leastBaseline: number;
  units: FigureUnits;
}

/** The averages of the last weeks, months or years, and how the current one compares with them. */
export function TrendCard({ title, subtitle, trendInfo, granularity, periods, ...props }: Props) {
  const { t, locale } = useLocalization();
  const { colors } = useThemeContext();
  const [isExplained, setIsExplained] = useState(false);
  const averages = periods.map(({ average }) => average);
  const nameOf = {
    week: ({ start }: TrendPeriod) => formatNumericDay(parseDateKey(start), locale),
    month: ({ start }: TrendPeriod) => String(Number(start.slice(5, 7))),
    year: ({ start }: TrendPeriod) => start.slice(0, 4),
  }[granularity];
  const badge = props.isLoading ? null : (
    <>
      <TrendBadge
        trend={trendInfo.trend}
        percentage={trendInfo.percentage}
        baselineTooSmall={trendInfo.baseline < props.leastBaseline}
      />
      <Pressable
        role="button"
        aria-label={t('focus.insights.trend_calculation')}
        hitSlop={14}
        onPress={() => setIsExplained(true)}
        style={({ pressed }) => pressed && styles.pressed}
      >
        <Glyph family="rounded" name="information-circle-outline" size={18} color={colors.textSecondary} />
      </Pressable>
    </>
  );
  return (
    <Card title={title} aside={badge}>
      <Text style={[styles.subtitle, { color: colors.textSecondary }]}>{subtitle}</Text>
      <Legend
        items={[
          { text: props.barName, color: props.color },
          { text: t('focus.insights.trend_line'), color: CHART_COLORS.line, isLine: true },
        ]}
      />
      {props.isLoading ? (
        <Spinner size="large" color={props.color} style={styles.loading} />
      ) : (
        <View>
          <BarChart
            label={`${title}. ${subtitle}`}
            bars={averages}
            color={props.color}
            barWidth={(slot) => Math.min(32, Math.max(12, 0.6 * slot))}
            lines={[{ color: CHART_COLORS.line, values: averages }]}
            ticks={getNiceTicks(Math.max(...averages), props.mostSteps)}
            tickUnit={props.tickUnit}
            hasGrid
            isGliding
            names={periods.map(nameOf)}
          />
        </View>
      )}
      <OnceOpened isOpen={isExplained}>
        <TrendCalculation
          visible={isExplained}
          onClose={() => setIsExplained(false)}
          trendInfo={trendInfo}
          granularity={granularity}
          units={props.units}
        />
      </OnceOpened>
    </Card>
  );
}

const styles = StyleSheet.create({
  subtitle: { fontSize: TEXT_SIZE.small, marginTop: -SPACE.xs },
  loading: { height: CHART_HEIGHT },
  pressed: { opacity: 0.6 },
});
