import { useCallback, useState } from 'react';
import type { Habit } from '@/domain/habits/habit';
import { useHabitListStore, useHabits } from '@/store/habits/habitList';
import { getHabits } from '@/sync/habits';

interface HabitList {
  habits: Habit[];
  /** `ready` as soon as the device knows which habits there are, or that there are none. */
  state: 'loading' | 'ready' | 'failed';
  /** The user has asked for news, and they are on their way. */
  refreshing: boolean;
  /** Brings the list up to date behind the one that is shown. Never fails. */
  fetchHabits(): Promise<void>;
  /** The same with `refreshing`, for a pull at the list. */
  refreshHabits(): Promise<void>;
}

/** The user's active habits as the device has them. */
export function useHabitList(): HabitList {
  const habits = useHabits();
  const isKnown = useHabitListStore((list) => list.isInitialized || list.lastSyncAt !== null);
  const [refreshing, setRefreshing] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const fetchHabits = useCallback(async () => {
    setHasFailed(false);
    try {
      await getHabits();
    } catch (error) {
      console.log('[useHabits] The list was not loaded:', error instanceof Error ? error.message : error);
      setHasFailed(true);
    }
  }, []);
  const refreshHabits = useCallback(async () => {
    setRefreshing(true);
    await fetchHabits();
    setRefreshing(false);
  }, [fetchHabits]);
  const state = isKnown || habits.length > 0 ? 'ready' : hasFailed ? 'failed' : 'loading';
  return { habits, state, refreshing, fetchHabits, refreshHabits };
}
