import { type Habit, isHabitDone } from './habit';

/** Habits by what is still to do today or this week, each list in the given order. */
export function habitTabs(habits: readonly Habit[]) {
  const pick = (isDone: boolean, isWeekly: boolean) =>
    habits.filter((habit) => isHabitDone(habit) === isDone && (habit.frequency === 'weekly') === isWeekly);
  return {
    todoDaily: pick(false, false),
    todoWeekly: pick(false, true),
    checkedDaily: pick(true, false),
    checkedWeekly: pick(true, true),
  };
}
