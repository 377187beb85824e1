import type { Habit, HabitInput } from './habit';

/** A new habit as this device shows it until the service has made it. */
export function buildNewHabit(input: HabitInput, { id, now }: { id: number; now: string }): Habit {
  return {
    id,
    userId: '',
    icon: 'star',
    color: '#4A90E2',
    frequency: 'daily',
    targetDays: null,
    targetCountPerDay: null,
    reminderEnabled: true,
    reminderTime: null,
    emailReminderEnabled: false,
    emailReminderDaysThreshold: null,
    emailReminderAddress: null,
    emailReminderCustomMessage: null,
    ...input,
    sortOrder: 0,
    todayCount: 0,
    weeklyCount: 0,
    isCompletedToday: false,
    recentDays: {},
    createdAt: now,
    updatedAt: now,
    clientUpdatedAt: now,
    _isOptimistic: true,
  };
}
