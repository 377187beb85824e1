import { routeText } from '@/domain/shell/routeText';
import type { Habit } from './habit';

/** A habit as the address of its form carries it: texts only, empty for what it doesn't have. */
export type HabitFormRouteParams = Record<keyof ReturnType<typeof habitFormParams>, string>;

export function habitFormParams(habit: Habit) {
  return {
    id: String(habit.id),
    title: routeText(habit.title),
    icon: habit.icon,
    color: habit.color,
    frequency: habit.frequency?.toLowerCase() || 'daily',
    targetDays: String(habit.targetDays ?? ''),
    targetCountPerDay: String(habit.targetCountPerDay ?? ''),
    reminderEnabled: String(habit.reminderEnabled ?? true),
    reminderTime: habit.reminderTime ?? '',
    emailReminderEnabled: String(habit.emailReminderEnabled ?? false),
    emailReminderDaysThreshold: String(habit.emailReminderDaysThreshold ?? 3),
    emailReminderAddress: habit.emailReminderAddress ?? '',
    emailReminderCustomMessage: routeText(habit.emailReminderCustomMessage ?? ''),
  };
}
