import { startTransition, useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { PullToRefresh } from '@/components/ui/list';
import { useScrollEnd } from '@/components/ui/screen';
import { SCREEN_EDGE, SPACE, useThemeContext } from '@/components/ui/theme';
import type { Granularity } from '@/domain/focus/insights/trendPeriods';
import type { InsightPeriod } from '@/hooks/focus/useInsights';
import { completeFocusHistory } from '@/sync/focus/completeHistory';
import { syncIncremental } from '@/sync/syncEngine';
import { AIReportEntryCard } from './AIReportEntryCard';
import { CapacityTrendCard } from './CapacityTrendCard';
import { DateNavigation } from './DateNavigation';
import { EnergyVsFocusCard } from './EnergyVsFocusCard';
import { FocusByTask } from './FocusByTask';
import { SegmentBar } from './SegmentBar';
import { TaskCompletionTrendCard } from './TaskCompletionTrendCard';

/** Where the time went, made of the device's own records: one day, week or month, and the way it has gone for long. */
export function DataInsightsScreen() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const [granularity, setGranularity] = useState<Granularity>('week');
  const [refreshing, setRefreshing] = useState(false);
  const [hasTrends, setHasTrends] = useState(false);
  useEffect(() => {
    // Below the screen's end, they can wait until the rest is there. The screen itself is drawn as something deferred, in
    // which React defers nothing more.
    startTransition(() => setHasTrends(true));
    void completeFocusHistory();
  }, []);

  const refresh = async () => {
    setRefreshing(true);
    await syncIncremental(['focus', 'tasks'], undefined, { skipThresholdCheck: true });
    setRefreshing(false);
  };
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={refresh} />}
      style={{ backgroundColor: colors.background }}
      contentContainerStyle={[styles.content, { paddingBottom: useScrollEnd() }]}
    >
      <AIReportEntryCard />
      <Flow />
      <SegmentBar
        title={t('focus.insights.my_trend')}
        value={granularity}
        options={['week', 'month', 'year']}
        onChange={setGranularity}
      />
      {hasTrends ? (
        <>
          <CapacityTrendCard granularity={granularity} />
          <TaskCompletionTrendCard granularity={granularity} />
        </>
      ) : null}
    </ScrollView>
  );
}

/** A step to another day draws nothing but this. */
function Flow() {
  const { t } = useLocalization();
  const [period, setPeriod] = useState<InsightPeriod>({ timeframe: 'day', offset: 0 });
  return (
    <>
      <SegmentBar
        title={t('focus.insights.my_flow')}
        value={period.timeframe}
        options={['day', 'week', 'month']}
        onChange={(timeframe) => setPeriod({ timeframe, offset: 0 })}
      />
      <DateNavigation
        {...period}
        onStep={(by) => setPeriod((held) => ({ ...held, offset: Math.min(0, held.offset + by) }))}
      />
      <EnergyVsFocusCard {...period} />
      <FocusByTask {...period} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: SPACE.m, padding: SCREEN_EDGE },
});
