import type { Habit } from '@/domain/habits/habit';
import { countedFor } from '@/domain/habits/habitCounts';
import type { HabitDayKey } from '@/domain/habits/habitDay';
import { getServerTimestamp } from '@/domain/records/changeTimes';
import { wasDueBefore } from '@/domain/tasks/overdue';
import type { Task, TaskPriority } from '@/domain/tasks/task';
import { getFilteredIncompleteTasks } from '@/domain/tasks/taskFilters';
import { normalizeTime, userClockAt } from '@/domain/time';
import { getEmojiFromIcon } from '@/domain/vocabulary';
import { clock } from '@/platform/clock';
import type { WidgetHabitRow, WidgetTaskRow } from './widgetSnapshot';

/** No home screen has room for more. */
const MOST_ROWS = 12;

const PRIORITY_COLORS: Record<TaskPriority, string> = {
  URGENT: '#EF4444',
  HIGH: '#FB923C',
  MEDIUM: '#FBBF24',
  LOW: '#94A3B8',
};

/** The day's open tasks in the order of the app's own list, without those of earlier days. */
export function widgetTaskRows(
  tasks: Task[],
  timeZone: string | null | undefined,
  dayStartMinute: number,
): WidgetTaskRow[] {
  const { dayStart, today } = userClockAt(clock.now(), timeZone, dayStartMinute);
  // The late ones go first, or all of them would be put in order.
  const inTime = tasks.filter((task) => !wasDueBefore(task, dayStart));
  return getFilteredIncompleteTasks(inTime, 'TODAY', today, timeZone, dayStartMinute)
    .slice(0, MOST_ROWS)
    .map((task) => ({
      id: String(task.id),
      title: task.title,
      done: false,
      time: (normalizeTime(task.dueAtLocal) ?? normalizeTime(task.dueAt))?.slice(11, 16),
      color: PRIORITY_COLORS[task.priority],
    }));
}

/** The user's habits as they stand on that day: the app may have slept since they were counted. */
export function widgetHabitRows(habits: Habit[], today: HabitDayKey): WidgetHabitRow[] {
  const place = ({ sortOrder }: Habit) => sortOrder ?? Number.POSITIVE_INFINITY;
  return habits
    .filter(({ archivedAt }) => !archivedAt)
    .sort((a, b) => (place(a) === place(b) ? 0 : place(a) - place(b)))
    .slice(0, MOST_ROWS)
    .map((habit) => {
      const count = countedFor(habit, today).todayCount ?? 0;
      const target = habit.targetCountPerDay ?? 1;
      return {
        id: String(habit.id),
        name: habit.title,
        icon: getEmojiFromIcon(habit.icon),
        done: count >= target,
        color: habit.color,
        count,
        target,
        heardAt: getServerTimestamp(habit),
      };
    });
}
