import type { Task } from '@/domain/tasks/task';
import { daysBetween, daysFrom } from './dateKeys';
import { getTaskDayRange, getTaskPlacement, startMinuteOf } from './taskPlacement';

/** A task that lasts longer is listed on its first days only. */
const MOST_DAYS = 62;

/** Each day's tasks, those of the whole day first, then by time. Days without any have no entry. */
export function groupTasksByDay(tasks: readonly Task[], timeZone?: string): Record<string, Task[]> {
  const days: Record<string, Task[]> = {};
  for (const task of sortedByStart(tasks, timeZone)) {
    const range = task.isRecurrenceTemplate ? null : getTaskDayRange(task, timeZone);
    if (!range) continue;
    for (const day of daysFrom(range.start, Math.min(daysBetween(range.start, range.end) + 1, MOST_DAYS))) {
      const listed = days[day];
      if (listed) listed.push(task);
      else days[day] = [task];
    }
  }
  return days;
}

function sortedByStart(tasks: readonly Task[], timeZone?: string): Task[] {
  return tasks
    .map((task) => {
      const placement = getTaskPlacement(task, timeZone);
      return { task, start: placement ? startMinuteOf(placement) : -1 };
    })
    .sort((a, b) => a.start - b.start)
    .map(({ task }) => task);
}
