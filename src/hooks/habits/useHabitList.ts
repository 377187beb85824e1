import type { Habit } from '@/domain/habits/habit';
import { type ListLoad, useListLoad } from '@/hooks/shell/useListLoad';
import { areHabitsKnown, useHabitListStore, useHabits } from '@/store/habits/habitList';
import { getHabits } from '@/sync/habits';

/** The user's active habits as the device has them. */
export function useHabitList(): ListLoad & { habits: Habit[] } {
  const habits = useHabits();
  const isKnown = useHabitListStore(areHabitsKnown);
  return { habits, ...useListLoad(getHabits, isKnown || habits.length > 0) };
}
