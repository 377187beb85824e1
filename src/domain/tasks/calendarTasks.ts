import { normalizeTime } from '@/domain/time/wallTime';
import type { Task } from './task';

/** Two days, YYYY-MM-DD, both included. */
export interface CalendarRange {
  startDate: string;
  endDate: string;
}

/** The tasks whose schedule touches the days of a range. */
export function tasksInRange(tasks: readonly Task[], { startDate, endDate }: CalendarRange): Task[] {
  const first = `${startDate} 00:00:00`;
  const last = `${endDate} 23:59:59`;
  return tasks.filter((task) => {
    const start = normalizeTime(task.startAtLocal || task.startAt);
    const due = normalizeTime(task.dueAtLocal || task.dueAt);
    const from = start ?? due;
    const to = due ?? start;
    return !!from && !!to && from <= last && to >= first;
  });
}
