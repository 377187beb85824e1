import { getCurrentDayKey } from '@/domain/time';

/**
 * What the home screen's widgets show. The app writes it whenever its tasks or habits change; a widget is drawn from it
 * and a tap changes it, also while the app isn't running.
 */
export interface WidgetSnapshot {
  /** The user's day on which it was made. */
  date: string;
  dayStartMinute?: number;
  /** The user's; older snapshots went by the device's. */
  timezone?: string;
  updatedAt: string;
  strings: WidgetTexts;
  tasks: WidgetTaskRow[];
  habits: WidgetHabitRow[];
}

/** In the app's language, which a widget couldn't ask for by itself. */
type WidgetTexts = Record<
  'tasksTitle' | 'tasksEmpty' | 'habitsTitle' | 'habitsEmpty' | 'habitsAllDone',
  string
>;

export interface WidgetTaskRow {
  id: string;
  title: string;
  done: boolean;
  /** HH:MM; empty for a task that is due on a day. */
  time?: string;
  color?: string;
}

export interface WidgetHabitRow {
  id: string;
  name: string;
  /** An emoji. */
  icon: string;
  done: boolean;
  color?: string;
  /** Check-ins of the day. */
  count?: number;
  /** How many of them make the day done. */
  target?: number;
  /** When the service last stored the habit, as far as the app has heard. */
  heardAt?: number;
}

export const ANDROID_TASKS_WIDGET_NAME = 'CorvantaTasks';
export const ANDROID_HABITS_WIDGET_NAME = 'CorvantaHabits';
export const WIDGET_ACTION_COMPLETE_TASK = 'COMPLETE_TASK';
export const WIDGET_ACTION_CHECK_HABIT = 'CHECK_HABIT';

export const currentWidgetDayKey = (dayStartMinute = 0, timezone?: string): string =>
  getCurrentDayKey(timezone, dayStartMinute);

/** What a snapshot says today: one of an earlier day has no finished tasks and no check-ins any more. */
export function ofToday(snapshot: WidgetSnapshot): WidgetSnapshot {
  const today = currentWidgetDayKey(snapshot.dayStartMinute, snapshot.timezone);
  if (snapshot.date === today) return snapshot;
  return {
    ...snapshot,
    date: today,
    tasks: snapshot.tasks.filter(({ done }) => !done),
    habits: snapshot.habits.map((habit) => ({ ...habit, done: false, count: 0 })),
  };
}

export const withoutRows = (snapshot: WidgetSnapshot): WidgetSnapshot => ({
  ...snapshot,
  tasks: [],
  habits: [],
});

export const withTaskDone = (snapshot: WidgetSnapshot, id: string, done = true): WidgetSnapshot => ({
  ...snapshot,
  tasks: snapshot.tasks.map((task) => (task.id === id ? { ...task, done } : task)),
});

/** With one check-in more; -1 takes one back. */
export const withHabitCheckIn = (snapshot: WidgetSnapshot, id: string, change = 1): WidgetSnapshot => ({
  ...snapshot,
  habits: snapshot.habits.map((habit) => {
    if (habit.id !== id) return habit;
    const count = Math.max(0, (habit.count ?? 0) + change);
    const isReached = count >= (habit.target ?? 1);
    return { ...habit, count, done: isReached || (change > 0 && habit.done) };
  }),
});
