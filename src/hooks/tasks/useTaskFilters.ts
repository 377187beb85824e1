import { useIsFocused } from 'expo-router';
import { useCallback, useEffect, useEffectEvent, useMemo, useState } from 'react';
import {
  FIRST_FILTERS,
  hasActiveFilters,
  hasNonDefaultFilters,
  NO_FILTERS,
  type StatusFilter,
  type TaskFilters,
  taskQueryOf,
} from '@/domain/tasks/taskFilterState';
import type { TaskQuery } from '@/domain/tasks/taskQuery';
import { onAppActive } from '@/platform/appState';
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

  const tell = useEffectEvent(() => onQueryChange(taskQueryOf(filters)));
  // biome-ignore lint/correctness/useExhaustiveDependencies(filters): each change is told
  useEffect(() => {
    const timer = clock.setTimeout(() => tell(), QUIET_MS);
    return () => clock.clearTimeout(timer);
  }, [filters]);
  // An app lives for days: whoever comes back in the morning wants the new day's list.
  useEffect(() => {
    if (!isFocused) return;
    tell();
    return onAppActive(() => tell());
  }, [isFocused]);

  const change = useCallback((changes: Partial<TaskFilters>) => {
    if (changes.status !== undefined) setIsStatusOfCard(false);
    setFilters((held) => ({ ...held, ...changes }));
  }, []);
  const clear = useCallback(() => {
    setFilters(NO_FILTERS);
    onQueryChange(taskQueryOf(NO_FILTERS));
  }, [onQueryChange]);
  const chooseCard = useCallback(
    (status: StatusFilter) => {
      const chosen = { ...filters, status, search: '', priority: '' } as const;
      setIsStatusOfCard(true);
      setFilters(chosen);
      onQueryChange(taskQueryOf(chosen));
    },
    [filters, onQueryChange],
  );

  return useMemo(
    () => ({
      filters,
      chipStatus: isStatusOfCard ? ('' as const) : filters.status,
      hasActiveFilters: hasActiveFilters(filters),
      hasNonDefaultFilters: hasNonDefaultFilters(filters),
      change,
      clear,
      chooseCard,
    }),
    [filters, isStatusOfCard, change, clear, chooseCard],
  );
}
