import { useDeferredValue, useMemo } from 'react';
import { useShallow } from 'zustand/react/shallow';
import { isCompletedOnlyFilter, type TaskQuery } from '@/domain/tasks/taskQuery';
import { countTasks, shownTasks } from '@/domain/tasks/taskView';
import { readUserClock, useUserDay } from '@/hooks/calendar/useUserClock';
import { useDayStartMinute, useTimezone } from '@/store/shell/settings';
import { useTaskListStore } from '@/store/tasks/taskList';

/**
 * The tasks that a filter shows, and the figures. Both are worked out when they are read, and after the screen has
 * answered the user: a tick must not wait for the whole list.
 */
export function useTaskDerivedState(filters: TaskQuery) {
  const newest = useTaskListStore(
    useShallow(({ incompleteTasks, completedTasks, recurringTasks }) => ({
      incompleteTasks,
      completedTasks,
      recurringTasks,
    })),
  );
  const held = useDeferredValue(newest);
  const isYetToCome = isEmpty(held) && !isEmpty(newest);
  const completedHasMore = useTaskListStore((state) => state.completedHasMore);
  const timezone = useTimezone();
  const dayStartMinute = useDayStartMinute();
  const today = useUserDay();

  const day = useMemo(() => ({ today, timezone, dayStartMinute }), [today, timezone, dayStartMinute]);
  // Tasks get late meanwhile, and whoever asks for others must find as many as the card says.
  const stats = useMemo(() => once(() => countTasks(held, day), readUserClock), [held, day]);

  return useMemo(() => {
    const shown = once(() => shownTasks(held, filters, day));
    return {
      /** The first tasks have just arrived, and are not among those shown: nobody has none. */
      isYetToCome,
      hasMore: completedHasMore && isCompletedOnlyFilter(filters),
      get sortedTasks() {
        return shown();
      },
      get computedStats() {
        return stats();
      },
    };
  }, [held, isYetToCome, filters, completedHasMore, day, stats]);
}

const isEmpty = (held: Record<string, readonly unknown[]>) =>
  Object.values(held).every((list) => list.length === 0);

/** Holds a result for as long as `time`, when given, answers the same. */
function once<T>(compute: () => T, time?: () => unknown): () => T {
  let result: { value: T; time: unknown } | null = null;
  return () => {
    const now = time?.();
    if (!result || result.time !== now) result = { value: compute(), time: now };
    return result.value;
  };
}
