import type { Habit, HabitInput } from '@/domain/habits/habit';
import { generateOperationId } from '@/services/syncApi';
import { useHabitListStore } from '@/store/habitList';
import { requestQueue } from '@/sync/requestQueue';
import { lineOf, waiting } from './habitQueue';

/**
 * Queues once more the habits that only this device knows though nothing waits to be sent: two tabs of a browser write
 * their queues over each other. The service knows by their ids here what it has made already.
 */
export async function queueUnsentHabits(): Promise<void> {
  await requestQueue.initialize();
  const queued = waiting('habit_create').map(({ optimisticHabit }) => optimisticHabit.id);
  for (const habit of useHabitListStore.getState().habits) {
    if (habit.id > 0 || queued.includes(habit.id)) continue;
    const creation = { opId: generateOperationId(), data: inputOf(habit), optimisticHabit: habit };
    void requestQueue.enqueue('habit_create', creation, { line: lineOf(habit.id) });
  }
}

function inputOf(habit: Habit): HabitInput {
  const { title, icon, color, frequency, targetDays, targetCountPerDay } = habit;
  const { reminderEnabled, reminderTime, emailReminderEnabled, emailReminderDaysThreshold } = habit;
  const { emailReminderAddress, emailReminderCustomMessage } = habit;
  return {
    title,
    icon,
    color,
    frequency,
    targetDays,
    targetCountPerDay,
    reminderEnabled,
    reminderTime,
    emailReminderEnabled,
    emailReminderDaysThreshold,
    emailReminderAddress,
    emailReminderCustomMessage,
  };
}
