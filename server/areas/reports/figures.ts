import type { Db } from '../../core/database';
import { type DayRecords, dayRecords } from './dayRecords';

/** How much somebody did on one of their days. */
export interface DayFigures {
  /** YYYY-MM-DD. */
  day: string;
  /** Ordinary tasks that were finished on it; steps don't count. */
  tasks: number;
  focusSec: number;
  sessions: number;
  checkIns: number;
  /** What they wrote to the assistant. */
  messages: number;
}

/** One entry for each day from the first to the last, also for those on which nothing was done. */
export function figures(db: Db) {
  const recordsOf = dayRecords(db);
  return (userId: string, first: string, last: string): DayFigures[] =>
    recordsOf(userId, first, last).map(figuresOf);
}

export const figuresOf = ({ day, tasks, sessions, habits, messages }: DayRecords): DayFigures => ({
  day,
  tasks: tasks.length,
  focusSec: sessions.reduce((sum, { sec }) => sum + sec, 0),
  sessions: sessions.length,
  checkIns: habits.reduce((sum, { count }) => sum + count, 0),
  messages,
});

/** A span as one. */
export function totalOf(days: DayFigures[]): Omit<DayFigures, 'day'> {
  const total = { tasks: 0, focusSec: 0, sessions: 0, checkIns: 0, messages: 0 };
  for (const day of days) {
    total.tasks += day.tasks;
    total.focusSec += day.focusSec;
    total.sessions += day.sessions;
    total.checkIns += day.checkIns;
    total.messages += day.messages;
  }
  return total;
}
