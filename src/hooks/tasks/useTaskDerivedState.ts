import { useDeferredValue, useMemo, useSyncExternalStore } from 'react';
import { useShallow } from 'zustand/react/shallow';
import { isCompletedOnlyFilter, type TaskQuery } from '@/domain/tasks/taskQuery';
import { countTasks, shownTasks } from '@/domain/tasks/taskView';
import { toDayKey } from '@/domain/time/wallTime';
import { onAppActive } from '@/platform/appState';
import { clock } from '@/platform/clock';
import { useDayStartMinute, useTimezone } from '@/store/shell/settings';
import { useTaskListStore } from '@/store/tasks/taskList';

/**
 * The tasks that a filter shows, and the figures. Both are worked out when they are read, and after the screen has
 * answered the user: a tick must not wait for the whole list.
 */
export function useTaskDerivedState(filters: TaskQuery) {
  const held = useDeferredValue(
    useTaskListStore(
      useShallow(({ incompleteTasks, completedTasks, recurringTasks }) => ({
        incompleteTasks,
        completedTasks,
        recurringTasks,
      })),
    ),
  );
  const completedHasMore = useTaskListStore((state) => state.completedHasMore);
  const timezone = useTimezone();
  const dayStartMinute = useDayStartMinute();
  const today = useSyncExternalStore(onAppActive, readToday);

  return useMemo(() => {
    const day = { today, timezone, dayStartMinute };
    const shown = once(() => shownTasks(held, filters, day));
    const stats = once(() => countTasks(held, day));
    return {
      hasMore: completedHasMore && isCompletedOnlyFilter(filters),
      get sortedTasks() {
        return shown();
      },
      get computedStats() {
        return stats();
      },
    };
  }, [held, filters, completedHasMore, today, timezone, dayStartMinute]);
}

/** The device's day; an app that is opened again in the morning has a new one. */
const readToday = () => toDayKey(new Date(clock.now()));

function once<T>(compute: () => T): () => T {
  let result: { value: T } | null = null;
  return () => {
    result ??= { value: compute() };
    return result.value;
  };
}
