import { useCallback, useState } from 'react';
import type { Habit } from '@/domain/habits/habit';
import { useHabits } from '@/store/habitList';
import { getHabits } from '@/sync/habits';

interface HabitList {
  habits: Habit[];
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
  const [refreshing, setRefreshing] = useState(false);
  const refreshHabits = useCallback(async () => {
    setRefreshing(true);
    await fetchHabits();
    setRefreshing(false);
  }, []);
  return { habits, refreshing, fetchHabits, refreshHabits };
}

async function fetchHabits(): Promise<void> {
  try {
    await getHabits();
  } catch (error) {
    console.log('[useHabits] The list was not loaded:', error instanceof Error ? error.message : error);
  }
}
