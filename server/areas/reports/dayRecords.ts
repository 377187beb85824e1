import { dayNumber, daysFrom } from '../../../src/domain/calendar/dateKeys';
import { beginningOf } from '../../../src/domain/focus/sessionTime';
import type { TaskPriority } from '../../../src/domain/tasks/task';
import type { Db } from '../../core/database';
import { DAY_MS } from '../../core/wallClock';
import { habitOf, sessionStore, taskOf } from '../focus/sessionStore';
import { userDays } from '../tasks/userDay';

/** What somebody did on one of their days, which begins when they say. */
export interface DayRecords {
  /** YYYY-MM-DD. */
  day: string;
  /** Ordinary tasks that were finished on it, without steps, in this order. */
  tasks: DoneTask[];
  /** The focus that ended on it. */
  sessions: DoneSession[];
  /** Those that were checked in, and how often they are to be on a day. */
  habits: { title: string; count: number; target: number }[];
  /** What they wrote to the assistant, outside of private conversations. */
  messages: number;
  /** What they wanted to have written there, in their words. */
  thoughts?: string[];
}

export interface DoneTask {
  title: string;
  priority: TaskPriority;
  /** One of a series. */
  isRepeated: 0 | 1;
  at: number;
}

export interface DoneSession {
  /** What it was for, if for anything. */
  title: string | null;
  sec: number;
  startedAt: number;
  summary: string | null;
}

/** Wall clocks and late beginnings move a day by less than that. */
const MARGIN_MS = 2 * DAY_MS;

type Span = [userId: string, from: number, to: number];

/** One entry for each day from the first to the last, also for those on which nothing was done. */
export function dayRecords(db: Db) {
  const dayOf = userDays(db);
  const sessions = sessionStore(db);
  const findTasks = db.prepare<Span, DoneTask>(`
    SELECT title, priority, master_id IS NOT NULL AS isRepeated, completed_at AS at FROM tasks
    WHERE user_id = ? AND completed_at BETWEEN ? AND ? AND parent_id IS NULL AND NOT is_template
    ORDER BY completed_at, id`);
  const findMessages = db
    .prepare<Span, number>(`
      SELECT at FROM chat_messages JOIN conversations ON conversations.id = conversation_id
      WHERE chat_messages.user_id = ? AND at BETWEEN ? AND ? AND role = 'user' AND NOT is_private`)
    .pluck();
  const findCheckIns = db.prepare<[string, string, string], DayRecords['habits'][number] & { day: string }>(`
    SELECT day, title, count(*) AS count, coalesce(target_count_per_day, 1) AS target FROM habits JOIN check_ins ON habit_id = habits.id
    WHERE user_id = ? AND day BETWEEN ? AND ? GROUP BY day, habit_id ORDER BY sort_order, habit_id`);

  const findThoughts = db.prepare<Span, { content: string; at: number }>(`
    SELECT content, at FROM memories WHERE user_id = ? AND at BETWEEN ? AND ? AND is_for_journal ORDER BY at, id`);

  return (userId: string, first: string, last: string): DayRecords[] => {
    const start = dayNumber(first);
    const days = daysFrom(first, Math.max(0, dayNumber(last) - start + 1)).map(
      (day): DayRecords => ({ day, tasks: [], sessions: [], habits: [], messages: 0 }),
    );
    const { of } = dayOf(userId);
    const at = (instant: number) => days[of(instant) - start];
    const from = start * DAY_MS - MARGIN_MS;
    const to = dayNumber(last) * DAY_MS + DAY_MS + MARGIN_MS;

    for (const task of findTasks.all(userId, from, to)) at(task.at)?.tasks.push(task);
    for (const session of sessions.worked(userId, new Date(from).toISOString()).reverse()) {
      at(Date.parse(session.finishedAt ?? session.startedAt))?.sessions.push({
        title: taskOf(session)?.title ?? habitOf(session)?.title ?? null,
        sec: session.elapsedSec,
        startedAt: beginningOf(session.startedAt, session.finishedAt, session.elapsedSec),
        summary: session.summary,
      });
    }
    for (const { day, ...habit } of findCheckIns.all(userId, first, last)) {
      days[dayNumber(day) - start]?.habits.push(habit);
    }
    for (const time of findMessages.all(userId, from, to)) {
      const day = at(time);
      if (day) day.messages++;
    }
    for (const thought of findThoughts.all(userId, from, to)) {
      const day = at(thought.at);
      if (day) day.thoughts = [...(day.thoughts ?? []), thought.content];
    }
    return days;
  };
}

/** Those that were done as often as they are to be. */
export const keptHabits = ({ habits }: Pick<DayRecords, 'habits'>): string[] =>
  habits.flatMap(({ title, count, target }) => (count >= target ? title : []));
