import { isFinished, type Task } from '@/domain/tasks/task';
import { clock } from '@/platform/clock';
import { getDaysDifference } from './calendarDays';
import { getTodayStartTime, movedBy, toDate } from './dayStart';

// Overdue counts on the device's clock, and only `dueAtLocal` counts.

type Dated = Pick<Task, 'status' | 'dueAtLocal'>;

/** "precise": due before now. "daily": due before the user's current day began. */
export function isTaskOverdue(
  task: Dated,
  mode: 'precise' | 'daily' = 'precise',
  dayStartMinute = 0,
): boolean {
  const due = openDueDate(task);
  if (!due) return false;
  return due.getTime() < (mode === 'daily' ? getTodayStartTime(null, dayStartMinute).getTime() : clock.now());
}

/** Whether a task was due more than `days` days before the user's current day. */
export function isTaskOverdueBeyondDays(task: Dated, days: number, dayStartMinute = 0): boolean {
  const due = openDueDate(task);
  return !!due && due < movedBy(getTodayStartTime(null, dayStartMinute), -days);
}

/** By how many calendar days an unfinished task is late. */
export function getTaskOverdueDays(task: Dated): number {
  const due = openDueDate(task);
  return due ? Math.max(0, getDaysDifference(due, new Date(clock.now()))) : 0;
}

const openDueDate = (task: Dated) => (isFinished(task.status) ? null : toDate(task.dueAtLocal));
