import { useFocusEffect } from 'expo-router';
import { useCallback, useMemo, useState } from 'react';
import { getTodayString } from '@/domain/calendar/dateKeys';
import type { HealthSummary } from '@/domain/health/medication';
import type { DoseChanges } from '@/domain/health/pendingDoses';
import { todayActivities } from '@/domain/home/todayActivities';
import { useToday } from '@/hooks/calendar/useToday';
import { loadCachedHealthSummary } from '@/services/health/healthSummaryCache';
import { useHabitListStore } from '@/store/habits/habitList';
import { useSettingsStore } from '@/store/shell/settings';
import { useTaskListStore } from '@/store/tasks/taskList';
import { fetchHealthDay } from '@/sync/health/healthDay';
import { pendingQueueKeys } from '@/sync/health/pendingQueueKeys';
import { requestQueue } from '@/sync/requestQueue';

interface Doses {
  date: string;
  summary: HealthSummary | null;
  changes: DoseChanges;
}

const NONE: DoseChanges = { checked: new Set(), unchecked: new Set() };

/** What somebody has to do today. Tasks and habits follow at once, the doses whenever the screen comes to the front. */
export function useTodayActivities() {
  const date = useToday();
  const openTasks = useTaskListStore((state) => state.incompleteTasks);
  const completedTasks = useTaskListStore((state) => state.completedTasks);
  const habits = useHabitListStore((state) => state.habits);
  const { timezone, dayStartMinute } = useSettingsStore((state) => state.settings);
  const [doses, setDoses] = useState<Doses>({ date, summary: null, changes: NONE });

  const refreshMedications = useCallback(async () => {
    const day = getTodayString();
    await requestQueue.initialize();
    const show = (summary: HealthSummary | null) =>
      setDoses({ date: day, summary, changes: pendingQueueKeys(day) });
    const held = await loadCachedHealthSummary(day);
    if (held) show(held);
    await fetchHealthDay(day).then(show, () => show(held));
  }, []);
  useFocusEffect(
    useCallback(() => {
      void refreshMedications();
    }, [refreshMedications]),
  );

  const items = useMemo(
    () =>
      todayActivities({
        ...{ openTasks, completedTasks, habits, date, timezone, dayStartMinute },
        // Yesterday's doses are not today's.
        summary: doses.date === date ? doses.summary : null,
        doseChanges: doses.changes,
      }),
    [openTasks, completedTasks, habits, date, timezone, dayStartMinute, doses],
  );
  return { items, refreshMedications };
}
