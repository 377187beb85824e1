import { useFocusEffect } from 'expo-router';
import { useCallback, useMemo, useState } from 'react';
import type { HealthSummary } from '@/domain/health/healthSummary';
import { todayActivities } from '@/domain/home/todayActivities';
import { useToday } from '@/hooks/calendar/useToday';
import { useUserDay } from '@/hooks/calendar/useUserClock';
import { useHabitListStore } from '@/store/habits/habitList';
import { useDayStartMinute } from '@/store/shell/settings';
import { useTaskListStore } from '@/store/tasks/taskList';
import { fetchHealthDay, openHealthDay, useHealthDay } from '@/sync/health/healthDay';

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

  const [asked, setAsked] = useState<'answered' | 'failed'>();
  const hasList = useTaskListStore((state) => state.lastSyncAt !== null);
  const refreshMedications = useCallback(async () => {
    await openHealthDay(date);
    // What the device holds stays on screen.
    setAsked(
      await fetchHealthDay(date).then(
        () => 'answered',
        () => 'failed',
      ),
    );
  }, [date]);
  useFocusEffect(
    useCallback(() => {
      void refreshMedications();
    }, [refreshMedications]),
  );

  const items = useMemo(
    () => todayActivities({ openTasks, completedTasks, habits, summary, date, userDay, dayStartMinute }),
    [openTasks, completedTasks, habits, summary, date, userDay, dayStartMinute],
  );
  return {
    items,
    /** Before the service has answered, or could not, an empty day would be a guess. */
    isKnown: !!asked,
    /** Nothing was ever heard of the user's tasks. */
    hasFailed: asked === 'failed' && !hasList,
    refreshMedications,
  };
}
