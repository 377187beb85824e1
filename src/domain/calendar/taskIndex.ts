import type { Task } from '@/domain/tasks/task';
import { navigateToMonth } from './months';
import { parseStamp, type TaskDayRange } from './taskPlacement';

/** The tasks that a calendar can show, found by their days: what isn't shown costs nothing. */
export interface TaskIndex {
  /** Those that touch the days, both included, in the order of the lists; maybe some that end before them. */
  between(first: string, last: string): Task[];
}

interface Entry extends TaskDayRange {
  task: Task;
  order: number;
}

/** Longer ones would fill the index, and are few. */
const MOST_MONTHS = 24;

export function indexTasks(lists: readonly (readonly Task[])[]): TaskIndex {
  const byMonth = new Map<string, Entry[]>();
  const endless: Entry[] = [];
  let order = 0;
  for (const list of lists) {
    for (const task of list) {
      const days = task.isRecurrenceTemplate ? null : daysOf(task);
      if (!days) continue;
      const entry = { task, order: order++, start: days.start, end: days.end };
      const months = monthsOf(days);
      if (!months) endless.push(entry);
      for (const month of months ?? []) {
        const entries = byMonth.get(month);
        if (entries) entries.push(entry);
        else byMonth.set(month, [entry]);
      }
    }
  }
  return {
    between(first, last) {
      const found = new Set<Entry>();
      const add = (entry: Entry) => {
        if (entry.start <= last && entry.end >= first) found.add(entry);
      };
      for (const entry of endless) add(entry);
      for (let month = first.slice(0, 7); month <= last.slice(0, 7); month = monthAfter(month)) {
        for (const entry of byMonth.get(month) ?? []) add(entry);
      }
      return [...found].sort((a, b) => a.order - b.order).map(({ task }) => task);
    },
  };
}

/** Null for a task that lasts too long to be listed under each of its months. */
function monthsOf({ start, end }: TaskDayRange): string[] | null {
  const last = end.slice(0, 7);
  const months = [start.slice(0, 7)];
  while ((months.at(-1) ?? last) < last) {
    if (months.length === MOST_MONTHS) return null;
    months.push(monthAfter(months.at(-1) ?? last));
  }
  return months;
}

const monthAfter = (month: string) => navigateToMonth(month, 1).slice(0, 7);

/** The last one may end at its midnight: whoever shows the tasks places them exactly. */
function daysOf(task: Task): TaskDayRange | null {
  const due = dayOf(task.dueAtLocal || task.dueAt);
  const start = dayOf(task.startAtLocal || task.startAt) || due;
  return start ? { start, end: due && due > start ? due : start } : null;
}

/** Wall time begins with its day, which is all that most tasks have to be asked for. */
const dayOf = (text: string | null | undefined) =>
  text && (WALL_TIME.test(text) ? text.slice(0, 10) : parseStamp(text)?.date);

const WALL_TIME = /^\d{4}-\d\d-\d\d(?!T)/;
