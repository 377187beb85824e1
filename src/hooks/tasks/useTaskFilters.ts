import { useIsFocused } from 'expo-router';
import { useCallback, useEffect, useEffectEvent, useMemo, useState } from 'react';
import {
  FIRST_FILTERS,
  hasActiveFilters,
  NO_FILTERS,
  type StatusFilter,
  type TaskFilters,
  taskQueryOf,
} from '@/domain/tasks/taskFilterState';
import type { TaskQuery } from '@/domain/tasks/taskQuery';
import { useUserDay } from '@/hooks/calendar/useUserClock';
import { clock } from '@/platform/clock';

/** Typing makes one query, not one for each letter. */
const QUIET_MS = 100;

/**
 * Holds how the task list is filtered, and tells each new query. `useTasks` has the tasks that answer it, and
 * `domain/tasks/taskListRows` turns them into rows: what is next, the dividers, and what is folded away.
 */
export function useTaskFilters(onQueryChange: (query: TaskQuery) => void) {
  const [filters, setFilters] = useState(FIRST_FILTERS);
  /** Its card shows what the status is, so that no chip has to. */
  const [isStatusOfCard, setIsStatusOfCard] = useState(true);
  const isFocused = useIsFocused();
  const today = useUserDay();

  const tell = useEffectEvent(() => onQueryChange(taskQueryOf(filters, today)));
  // biome-ignore lint/correctness/useExhaustiveDependencies(filters): each change is told
  useEffect(() => {
    const timer = clock.setTimeout(() => tell(), QUIET_MS);
    return () => clock.clearTimeout(timer);
  }, [filters]);
  // An app lives for days: whoever looks at it in the morning wants the new day's list.
  // biome-ignore lint/correctness/useExhaustiveDependencies(today): each new day is told
  useEffect(() => {
    if (isFocused) tell();
  }, [isFocused, today]);

  const change = useCallback((changes: Partial<TaskFilters>) => {
    if (changes.status !== undefined) setIsStatusOfCard(false);
    setFilters((held) => ({ ...held, ...changes }));
  }, []);
  const clear = useCallback(() => {
    setFilters(NO_FILTERS);
    onQueryChange(taskQueryOf(NO_FILTERS, today));
  }, [onQueryChange, today]);
  const chooseCard = useCallback(
    (status: StatusFilter) => {
      const chosen = { ...filters, status, search: '', priority: '' } as const;
      setIsStatusOfCard(true);
      setFilters(chosen);
      onQueryChange(taskQueryOf(chosen, today));
    },
    [filters, onQueryChange, today],
  );

  return useMemo(
    () => ({
      filters,
      chipStatus: isStatusOfCard ? ('' as const) : filters.status,
      hasActiveFilters: hasActiveFilters(filters),
      change,
      clear,
      chooseCard,
    }),
    [filters, isStatusOfCard, change, clear, chooseCard],
  );
}
