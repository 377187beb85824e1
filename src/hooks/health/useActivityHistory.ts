import { useCallback, useState } from 'react';
import { buildDailyCells, computeStats, groupByWeek } from '@/domain/health/activityHistory';
import { hasStages, sleepStageSummary } from '@/domain/health/sleepStageSummary';
import { SLEEP_TARGET_MIN, STEP_TARGET } from '@/domain/health/targets';
import { useToday } from '@/hooks/calendar/useToday';
import { getActivityOverview } from '@/services/health/healthApi';
import { useFreshAnswer } from './useFreshAnswer';

/** How steps or sleep went over the last `range` days. Days keep their dates, so those of yesterday still hold today. */
export function useActivityHistory(metric: 'steps' | 'sleep', range: number) {
  const today = useToday();
  const { value, isLoading, refresh } = useFreshAnswer(
    useCallback(() => getActivityOverview(today, range), [today, range]),
  );
  const rows = value?.recentDays ?? [];
  const days = buildDailyCells(rows, range, metric, today);
  const first = days[0]?.key ?? today;

  // Chosen once, so that it stays the same in another range.
  const [night, setNight] = useState<string | null>(null);
  if (metric === 'sleep' && !night && rows.length > 0) {
    setNight(rows.filter(hasStages).at(-1)?.date ?? today);
  }
  return {
    today,
    cells: range > 30 ? groupByWeek(days) : days,
    stats: computeStats(days, metric === 'sleep' ? SLEEP_TARGET_MIN : STEP_TARGET),
    stages:
      metric === 'sleep'
        ? sleepStageSummary(rows.filter(({ date }) => first <= date && date <= today))
        : null,
    hasStages: days.some((day) => day.stages),
    night,
    setNight,
    isLoading,
    /** Nothing was ever answered, which is not the same as an answer with nothing in it. */
    hasFailed: !isLoading && !value,
    refresh,
  };
}

export type ActivityHistory = ReturnType<typeof useActivityHistory>;
