import { useCallback, useMemo } from 'react';
import { useStore } from 'zustand';
import type { HealthSummary } from '@/domain/health/healthSummary';
import { todayActivities } from '@/domain/home/todayActivities';
import { useToday } from '@/hooks/calendar/useToday';
import { useUserDay } from '@/hooks/calendar/useUserClock';
import { useEachVisit } from '@/hooks/shell/useEachVisit';
import { useListLoad } from '@/hooks/shell/useListLoad';
import { areHabitsKnown, useHabitListStore } from '@/store/habits/habitList';
import { useDayStartMinute } from '@/store/shell/settings';
import { useTaskListStore } from '@/store/tasks/taskList';
import { getHabits } from '@/sync/habits';
import { fetchHealthDay, openHealthDay, useHealthDay } from '@/sync/health/healthDay';
import { medicationPlans } from '@/sync/health/medicationPlans';
import { whenReadBack } from '@/sync/readBack';
import { loadCompletedTasks, loadOpenTasks } from '@/sync/tasks/loadTasks';

const NOTHING: HealthSummary = {};

/** What somebody has to do today. Tasks and habits follow at once, the doses whenever the screen comes to the front. */
export function useTodayActivities() {
  const date = useToday();
  const openTasks = useTaskListStore((state) => state.incompleteTasks);
  const completedTasks = useTaskListStore((state) => state.completedTasks);
  const habits = useHabitListStore((state) => state.habits);
  const userDay = useUserDay();
  const dayStartMinute = useDayStartMinute();
  const summary = useHealthDay((day) => (day.date === date ? day.summary : NOTHING));
  const isKnown = [
    useTaskListStore(({ lastSyncAt }) => lastSyncAt !== null),
    useHabitListStore(areHabitsKnown),
    useStore(medicationPlans.useStore, ({ isReady, isKnown }) => isReady && isKnown),
  ].every(Boolean);
  const { state, fetch } = useListLoad(
    useCallback(() => loadDay(date), [date]),
    isKnown,
  );
  useEachVisit(fetch);

  const items = useMemo(
    () => todayActivities({ openTasks, completedTasks, habits, summary, date, userDay, dayStartMinute }),
    [openTasks, completedTasks, habits, summary, date, userDay, dayStartMinute],
  );
  return { items, state, fetch };
}

/** The doses, and on a new device the lists as well: what comes piece by piece moves away under the finger. */
async function loadDay(date: string): Promise<void> {
  await whenReadBack(useTaskListStore, useHabitListStore);
  const [doses] = await Promise.allSettled([
    openHealthDay(date).then(() => fetchHealthDay(date)),
    useTaskListStore.getState().lastSyncAt === null && loadTasks(),
    !areHabitsKnown(useHabitListStore.getState()) && getHabits(),
  ]);
  if (doses.status === 'rejected') throw doses.reason;
}

/** The open ones come last: with them the list counts as known. */
async function loadTasks(): Promise<void> {
  await loadCompletedTasks(1, { sortBy: 'completedAt', sortOrder: 'desc' }, () => true);
  await loadOpenTasks(() => true);
}
