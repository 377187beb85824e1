import { dayNumber, daysFrom } from '../../../src/domain/calendar/dateKeys';
import type { Db } from '../../core/database';
import { sessionStore } from '../focus/sessionStore';
import { userDays } from '../tasks/userDay';

/** What somebody did on one of their days, which begins when they say. */
export interface DayFigures {
  /** YYYY-MM-DD. */
  day: string;
  /** Ordinary tasks that were finished on it; steps don't count. */
  tasks: number;
  focusSec: number;
  sessions: number;
  checkIns: number;
}

const DAY_MS = 86_400_000;
/** Wall clocks and late beginnings move a day by less than that. */
const MARGIN_MS = 2 * DAY_MS;

/** One entry for each day from the first to the last, also for those on which nothing was done. */
export function figures(db: Db) {
  const dayOf = userDays(db);
  const sessions = sessionStore(db);
  const findCompleted = db
    .prepare<[string, number, number], number>(`
      SELECT completed_at FROM tasks WHERE user_id = ? AND completed_at BETWEEN ? AND ?
        AND parent_id IS NULL AND NOT is_template`)
    .pluck();
  const countCheckIns = db.prepare<[string, string, string], { day: string; count: number }>(`
    SELECT day, count(*) AS count FROM check_ins JOIN habits ON habits.id = habit_id
    WHERE user_id = ? AND day BETWEEN ? AND ? GROUP BY day`);

  return (userId: string, first: string, last: string): DayFigures[] => {
    const start = dayNumber(first);
    const days = daysFrom(first, Math.max(0, dayNumber(last) - start + 1)).map(
      (day): DayFigures => ({ day, tasks: 0, focusSec: 0, sessions: 0, checkIns: 0 }),
    );
    const { of } = dayOf(userId);
    const at = (instant: number) => days[of(instant) - start];

    const from = start * DAY_MS - MARGIN_MS;
    const to = dayNumber(last) * DAY_MS + DAY_MS + MARGIN_MS;
    for (const time of findCompleted.all(userId, from, to)) {
      const day = at(time);
      if (day) day.tasks++;
    }
    for (const { finishedAt, startedAt, elapsedSec } of sessions.worked(userId)) {
      const day = at(Date.parse(finishedAt ?? startedAt));
      if (!day) continue;
      day.sessions++;
      day.focusSec += elapsedSec;
    }
    for (const { day, count } of countCheckIns.all(userId, first, last)) {
      const figuresOfDay = days[dayNumber(day) - start];
      if (figuresOfDay) figuresOfDay.checkIns = count;
    }
    return days;
  };
}

/** A span as one. */
export function totalOf(days: DayFigures[]): Omit<DayFigures, 'day'> {
  const total = { tasks: 0, focusSec: 0, sessions: 0, checkIns: 0 };
  for (const day of days) {
    total.tasks += day.tasks;
    total.focusSec += day.focusSec;
    total.sessions += day.sessions;
    total.checkIns += day.checkIns;
  }
  return total;
}
