import { isFinished, type Task } from '@/domain/tasks/task';
import { daysBetween, daysFrom } from './dateKeys';
import { isSameMonth } from './months';
import { getTaskDayRange, getTaskPlacement, startMinuteOf, type TaskPlacement } from './taskPlacement';

export interface AgendaEntry {
  task: Task;
  placement: TaskPlacement;
  /** Which day of how many this is, for a task of several days. */
  dayOf?: { index: number; total: number };
}

/** One row of the agenda; the tasks of a day follow each other, and the first one carries its date. */
export type AgendaRow =
  | { kind: 'overdue'; count: number }
  | { kind: 'late'; entry: AgendaEntry; end: string }
  | { kind: 'month'; date: string }
  /** Only today is shown when nothing lies on it. */
  | { kind: 'entry'; date: string; isFirst: boolean; entry: AgendaEntry | null };

/** A task that lasts longer is shown on its first days only. */
const MOST_DAYS = 31;

/** What is overdue, then every day that has something, under its month. */
export function buildAgenda(tasks: readonly Task[], today: string): AgendaRow[] {
  const late: { entry: AgendaEntry; end: string }[] = [];
  const days = new Map<string, AgendaEntry[]>([[today, []]]);
  for (const task of tasks) {
    if (task.isRecurrenceTemplate || task.parentId) continue;
    const placement = getTaskPlacement(task);
    const range = getTaskDayRange(task);
    if (!placement || !range) continue;
    if (range.end < today && !isFinished(task.status)) {
      late.push({ entry: { task, placement }, end: range.end });
      continue;
    }
    const total = Math.min(daysBetween(range.start, range.end) + 1, MOST_DAYS);
    for (const [place, day] of daysFrom(range.start, total).entries()) {
      const entries = days.get(day) ?? [];
      entries.push({ task, placement, ...(total > 1 && { dayOf: { index: place + 1, total } }) });
      days.set(day, entries);
    }
  }
  late.sort((a, b) => compare(a.end, b.end) || byStart(a.entry, b.entry));
  const rows: AgendaRow[] = late.map((one) => ({ kind: 'late', ...one }));
  if (late.length > 0) rows.unshift({ kind: 'overdue', count: late.length });
  return [...rows, ...dayRows(days)];
}

function dayRows(days: Map<string, AgendaEntry[]>): AgendaRow[] {
  const rows: AgendaRow[] = [];
  let last = '';
  for (const date of [...days.keys()].sort(compare)) {
    if (!isSameMonth(date, last)) rows.push({ kind: 'month', date });
    last = date;
    const entries = days.get(date) ?? [];
    if (entries.length === 0) rows.push({ kind: 'entry', date, isFirst: true, entry: null });
    for (const [place, entry] of entries.sort(byStart).entries()) {
      rows.push({ kind: 'entry', date, isFirst: place === 0, entry });
    }
  }
  return rows;
}

/** The row that shows a day, or the next day that has something; the month's name where it stands right above. */
export function agendaRowOf(rows: readonly AgendaRow[], date: string): number {
  const found = rows.findIndex((row) => row.kind === 'entry' && row.date >= date);
  const row = found < 0 ? rows.length - 1 : found;
  return rows[row - 1]?.kind === 'month' ? row - 1 : Math.max(0, row);
}

const byStart = (a: AgendaEntry, b: AgendaEntry) => startMinuteOf(a.placement) - startMinuteOf(b.placement);
const compare = (a: string, b: string) => (a < b ? -1 : Number(a > b));
