import { startTransition, useCallback, useEffect, useRef, useState } from 'react';
import type { Task } from '@/domain/tasks/task';
import { getTaskFilterType, isCompletedOnlyFilter, type TaskQuery } from '@/domain/tasks/taskQuery';
import { afterInteractions } from '@/platform/afterInteractions';
import { useAuthStore } from '@/store/account/auth';
import { useTaskListStore } from '@/store/tasks/taskList';
import { whenReadBack } from '@/sync/readBack';
import { syncIncremental } from '@/sync/syncEngine';
import { useTaskDerivedState } from './useTaskDerivedState';
import { useTaskLoads } from './useTaskLoads';
import { useTaskSubtaskLoader } from './useTaskSubtaskLoader';
import { useTasksOperations } from './useTasksOperations';
import { useTaskUpdateEvents } from './useTaskUpdateEvents';

const NO_FILTERS: TaskQuery = {};

/**
 * A screen's view of the user's tasks, and what it can do with them. All screens share the held tasks. It begins with
 * the view that the first filters ask for.
 */
export function useTasks(firstFilters = NO_FILTERS) {
  const userId = useAuthStore((state) => state.user?.id);
  const isInitialized = useTaskListStore((state) => state.isInitialized);
  const openCount = useTaskListStore((state) => state.incompleteTasks.length);
  const activeRequestRef = useRef(0);
  const { loading, loadingMore, loads } = useTaskLoads(activeRequestRef);
  const [refreshing, setRefreshing] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const [currentFilters, setCurrentFilters] = useState(firstFilters);
  const filtersRef = useRef(firstFilters);
  const derived = useTaskDerivedState(currentFilters);
  const { loadAllSubtasks } = useTaskSubtaskLoader();
  const operations = useTasksOperations(activeRequestRef);
  useTaskUpdateEvents(userId);

  // The first screen of a run fetches the open tasks; an open list that has become empty is fetched again.
  useEffect(() => {
    if (userId === undefined) loads.setLoading(false);
    if (userId === undefined || (isInitialized && openCount > 0)) return;
    let isWanted = true;
    const load = async () => {
      // What is read back changes the count, and would start a second load beside the first.
      await whenReadBack(useTaskListStore);
      if (!isWanted) return;
      await loads.open();
      if (!useTaskListStore.getState().isInitialized) setHasFailed(true);
    };
    // The screen opens first.
    const cancel = afterInteractions(() => void load());
    return () => {
      isWanted = false;
      cancel();
    };
  }, [userId, isInitialized, openCount, loads]);

  const updateFilters = useCallback(
    async (filters: TaskQuery) => {
      if (JSON.stringify(filters) === JSON.stringify(filtersRef.current)) return;
      filtersRef.current = filters;
      // A long list comes behind the answer to the press that asks for it.
      startTransition(() => setCurrentFilters(filters));
      const type = getTaskFilterType(filters);
      if (type === 'RECURRING') await loads.templates();
      if (type === 'COMPLETED') await loads.completed(1, filters);
      if (type === 'CANCELLED') await loads.cancelled();
    },
    [loads],
  );

  const refreshTasks = useCallback(async (): Promise<boolean> => {
    setRefreshing(true);
    const isDone = await refresh(filtersRef.current, loads);
    setRefreshing(false);
    // Nobody waits for the steps of what was done.
    if (isDone && isCompletedOnlyFilter(filtersRef.current)) {
      void loadAllSubtasks(useTaskListStore.getState().completedTasks, { skipCached: true });
    }
    return isDone;
  }, [loads, loadAllSubtasks]);

  const loadMoreTasks = useCallback(async () => {
    const { completedHasMore, completedPage } = useTaskListStore.getState();
    const filters = filtersRef.current;
    if (loading || loadingMore || !completedHasMore || !isCompletedOnlyFilter(filters)) return;
    await loads.completed(completedPage + 1, filters);
  }, [loading, loadingMore, loads]);

  const handleVisibleTasksChange = useCallback(
    (tasks: Task[]) => {
      if (isCompletedOnlyFilter(filtersRef.current)) void loadAllSubtasks(tasks, { skipCached: true });
    },
    [loadAllSubtasks],
  );

  /** The same figures for what is drawn later. */
  const readTaskStats = useCallback(() => derived.computedStats, [derived]);

  return {
    /** Worked out when it is read. */
    get tasks() {
      return derived.sortedTasks;
    },
    /** Counted when it is read. */
    get taskStats() {
      return derived.computedStats;
    },
    readTaskStats,
    statsLoading: false,
    // Before the first load has ended, none has failed.
    loading: loading || derived.isYetToCome || (!isInitialized && !hasFailed),
    loadingMore,
    refreshing,
    hasMore: derived.hasMore,
    currentFilters,
    loadTasks: loads.open,
    refreshTasks,
    refreshTasksWithStats: refreshTasks,
    loadMoreTasks,
    updateFilters,
    handleVisibleTasksChange,
    ...operations,
  };
}

/** Pull to refresh; whether it brought the newest state. */
async function refresh(
  filters: TaskQuery,
  loads: ReturnType<typeof useTaskLoads>['loads'],
): Promise<boolean> {
  const type = getTaskFilterType(filters);
  if (type === 'RECURRING') return loads.templates();
  if (type === 'COMPLETED') return loads.completed(1, filters);
  if (type === 'CANCELLED') return loads.cancelled();
  // Whoever pulls the list down doesn't mean what was new a minute ago.
  return (await syncIncremental(['tasks'], undefined, { skipThresholdCheck: true })).success;
}
