import { categoryTotals } from '@/domain/focus/insights/categoryTotals';
import { sessionsWithin } from '@/domain/focus/insights/focusSessions';
import { focusStats } from '@/domain/focus/insights/focusStats';
import { hourlyBaseline } from '@/domain/focus/insights/hourlyBaseline';
import {
  type OwnDays,
  type Period,
  periodAt,
  type Timeframe,
  type WeekStart,
} from '@/domain/focus/insights/periods';
import { topTasks } from '@/domain/focus/insights/topTasks';
import { calculateTrendInfo } from '@/domain/focus/insights/trend';
import {
  capacityPeriods,
  completionPeriods,
  type Granularity,
  type TrendPeriod,
} from '@/domain/focus/insights/trendPeriods';
import type { Task } from '@/domain/tasks/task';
import { findTask } from '@/domain/tasks/taskLists';
import { useToday } from '@/hooks/calendar/useToday';
import { useFocusHistoryStore } from '@/store/focus/focusHistory';
import { useDayStartMinute } from '@/store/shell/settings';
import { EPOCH, useSyncStore } from '@/store/shell/sync';
import { useCompletedTasks, useIncompleteTasks } from '@/store/tasks/taskList';

// What the insights say, made of the device's own records. Each follows the records and the turn of the day.

/** Which day, week or month a card shows, counted from the current one. */
export interface InsightPeriod {
  timeframe: Exclude<Timeframe, 'year'>;
  /** 0 is the current one, -1 the one before. */
  offset: number;
  /** Sunday, where nothing else is said. */
  weekStartsOn?: WeekStart;
  /** The device's, where nothing else is said. */
  days?: OwnDays;
}

const TOP_TASKS = 5;

export function useAggregatedFocusStats(shown: InsightPeriod) {
  const period = usePeriod(shown);
  const { records, isLoading } = useSessions(period.start);
  const dayStartHour = useDayStartHour();
  return { periods: focusStats(records, shown.timeframe, period, dayStartHour), isLoading };
}

/** How many hours of focus each hour of a day usually has. */
export function useUsualHours(): readonly number[] {
  const { records } = useSessions();
  const today = useToday();
  const dayStartHour = useDayStartHour();
  return hourlyBaseline(records, today, dayStartHour).map(({ avgMinutes }) => avgMinutes / 60);
}

export function useCategoryTotals(shown: InsightPeriod) {
  const period = usePeriod(shown);
  const { records, isLoading } = useSessions(period.start);
  const tasks = useTasksById();
  return { totals: categoryTotals(sessionsWithin(records, period), tasks), isLoading };
}

export function useTopTasks(shown: InsightPeriod) {
  const period = usePeriod(shown);
  const { records, isLoading } = useSessions(period.start);
  const tasks = useTasksById();
  return { tasks: topTasks(sessionsWithin(records, period), tasks, TOP_TASKS, records), isLoading };
}

export function useCapacityTrend(granularity: Granularity) {
  const today = useToday();
  const periods = capacityPeriods(useSessions().records, granularity, today);
  const { isLoading } = useSessions(periods[0]?.start);
  return { ...withTrend(periods), isLoading };
}

export function useTaskCompletionTrend(granularity: Granularity) {
  return withTrend(completionPeriods(useCompletedTasks(), granularity, useToday()));
}

const withTrend = (periods: TrendPeriod[]) => ({ periods, trendInfo: calculateTrendInfo(periods) });

function usePeriod({ timeframe, offset, weekStartsOn, days }: InsightPeriod): Period {
  return { ...periodAt(timeframe, offset, useToday(), weekStartsOn), days };
}

/** The sessions, and whether some since that day may still be to come. */
function useSessions(since?: string) {
  const { records, hasHydrated } = useFocusHistoryStore();
  const isToCome = useSyncStore(({ status, getPullStart, backfillCursors }) => {
    const oldest = records.at(-1);
    // On a new device, what is still to come would look like no focus at all.
    if (!oldest) return status !== 'error' && getPullStart(['focus']) === EPOCH;
    return !!backfillCursors.focus && !!since && since <= (oldest.finishedAt || oldest.createdAt);
  });
  return { records, isLoading: !hasHydrated || isToCome };
}

function useTasksById(): Pick<ReadonlyMap<number, Task>, 'get'> {
  const incomplete = useIncompleteTasks();
  const completed = useCompletedTasks();
  return { get: (id) => findTask(completed, id) ?? findTask(incomplete, id) };
}

const useDayStartHour = () => Math.floor(useDayStartMinute() / 60);
