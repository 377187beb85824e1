import type { FocusHabitRef, FocusMode, FocusSession } from '../../../src/domain/socket/protocol';
import { changeClock } from '../../core/changeClock';
import type { Db } from '../../core/database';
import { sharedBy } from '../../core/sharedBy';

/** A refused session runs on its device, which may finish it here later. */
type StoredStatus = FocusSession['status'] | 'REFUSED';

/** A row of the table `focus_sessions`; times are texts as devices send them. */
export interface StoredSession {
  id: number;
  userId: string;
  mode: FocusMode;
  status: StoredStatus;
  plannedDurationSec: number | null;
  elapsedSec: number;
  remainingSec: number | null;
  startedAt: string;
  lastStateChangeAt: string;
  finishedAt: string | null;
  /** What it was for, as it was then: a history outlives its tasks. JSON, as is the habit. */
  task: string | null;
  habit: string | null;
  summary: string | null;
  /** Grows with every store of the record. */
  storedAt: number;
}

export interface SessionTask {
  id: number;
  title: string;
  category: string | null;
  tags: string[];
}

const COLUMNS: Record<keyof Omit<StoredSession, 'id'>, string> = {
  userId: 'user_id',
  mode: 'mode',
  status: 'status',
  plannedDurationSec: 'planned_sec',
  elapsedSec: 'elapsed_sec',
  remainingSec: 'remaining_sec',
  startedAt: 'started_at',
  lastStateChangeAt: 'last_change_at',
  finishedAt: 'finished_at',
  task: 'task',
  habit: 'habit',
  summary: 'summary',
  storedAt: 'stored_at',
};

const fields = Object.entries(COLUMNS);

const SELECT = `SELECT id, ${fields.map(([field, column]) => `${column} AS ${field}`)} FROM focus_sessions`;

/** What counts as worked: finished, and no break. */
export const WORKED = `status = 'FINISHED' AND mode IN ('focus', 'countup')`;

export const focusMigrations = [
  `CREATE TABLE focus_settings (
    user_id TEXT PRIMARY KEY REFERENCES user(id) ON DELETE CASCADE, settings TEXT NOT NULL
  ) STRICT`,
  `CREATE TABLE focus_sessions (
    id INTEGER PRIMARY KEY AUTOINCREMENT, user_id TEXT NOT NULL REFERENCES user(id) ON DELETE CASCADE,
    mode TEXT NOT NULL, status TEXT NOT NULL, planned_sec INTEGER, elapsed_sec INTEGER NOT NULL,
    remaining_sec INTEGER, started_at TEXT NOT NULL, last_change_at TEXT NOT NULL, finished_at TEXT,
    task TEXT, habit TEXT, summary TEXT, stored_at INTEGER NOT NULL
  ) STRICT;
  CREATE UNIQUE INDEX focus_sessions_by_start ON focus_sessions (user_id, started_at);
  CREATE UNIQUE INDEX active_focus_session ON focus_sessions (user_id) WHERE status IN ('RUNNING', 'PAUSED');
  CREATE INDEX focus_sessions_by_change ON focus_sessions (user_id, stored_at, id);

  CREATE TABLE focus_targets (
    user_id TEXT PRIMARY KEY REFERENCES user(id) ON DELETE CASCADE,
    task_id INTEGER REFERENCES tasks(id) ON DELETE SET NULL, habit TEXT
  ) STRICT`,
  `CREATE INDEX focus_sessions_of_task ON focus_sessions (user_id, task ->> '$.id')`,
  'CREATE INDEX focus_sessions_by_last_step ON focus_sessions (user_id, last_change_at)',
];

/** The focus sessions of all users: whoever asks names the one whose sessions are meant. */
export const sessionStore = sharedBy((db: Db) => {
  const tick = changeClock(db);
  const findActive = db.prepare<[string], StoredSession>(
    `${SELECT} WHERE user_id = ? AND status IN ('RUNNING', 'PAUSED')`,
  );
  const findLast = db.prepare<[string], StoredSession>(
    `${SELECT} WHERE user_id = ? AND status != 'REFUSED' ORDER BY last_change_at DESC, id DESC LIMIT 1`,
  );
  const findRunning = db.prepare<[], StoredSession>(`${SELECT} WHERE status = 'RUNNING'`);
  // By their users, as the index has it; others have no phone that could hear of it.
  const findFinished = db.prepare<[string], StoredSession>(`
    ${SELECT} WHERE user_id IN (SELECT user_id FROM push_devices) AND last_change_at >= ? AND status = 'FINISHED'`);
  const find = db.prepare<[string, number], StoredSession>(`${SELECT} WHERE user_id = ? AND id = ?`);
  const findByStart = db.prepare<[string, string], StoredSession>(
    `${SELECT} WHERE user_id = ? AND started_at = ?`,
  );
  const findWorked = db.prepare<[string, string], StoredSession>(
    `${SELECT} WHERE user_id = ? AND finished_at >= ? AND ${WORKED} ORDER BY finished_at DESC, id DESC`,
  );
  const findBeside = db.prepare<[string, string, string], StoredSession>(
    `${SELECT} WHERE user_id = ? AND started_at < ? AND finished_at > ? AND ${WORKED}`,
  );
  const findChanged = db.prepare<[object], StoredSession>(`
    ${SELECT} WHERE user_id = @userId AND ${WORKED} AND stored_at >= @since
      AND (stored_at, id) < (@storedAt, @id) ORDER BY stored_at DESC, id DESC LIMIT @limit`);
  const findOfTask = db.prepare(`SELECT 1 FROM focus_sessions WHERE user_id = ? AND task ->> '$.id' = ?`);
  const insert = db
    .prepare<[object], number>(`
      INSERT INTO focus_sessions (${fields.map(([, column]) => column)})
      VALUES (${fields.map(([field]) => `@${field}`)}) RETURNING id`)
    .pluck();
  const update = db.prepare(`
    UPDATE focus_sessions SET ${fields.map(([field, column]) => `${column} = @${field}`)} WHERE id = @id`);

  return {
    active: (userId: string) => findActive.get(userId),
    /** In which something has happened last. */
    last: (userId: string) => findLast.get(userId),
    /** Of all users with a phone, what runs and what was finished since a time. */
    ending: (since: number) => [...findRunning.all(), ...findFinished.all(new Date(since).toISOString())],
    find: (userId: string, id: number) => find.get(userId, id),
    findByStart: (userId: string, startedAt: string) => findByStart.get(userId, startedAt),
    /** The newest first, of those that ended since then. */
    worked: (userId: string, since = '') => findWorked.all(userId, since),
    /** What was worked in a time, if only in part. */
    workedBetween: (userId: string, begin: string, end: string) => findBeside.all(userId, end, begin),
    /** Whether any was for a task. */
    hadTask: ({ userId, id }: { userId: string; id: number }) => !!findOfTask.get(userId, id),
    /** One page, the newest change first. */
    changed: (page: { userId: string; since: number; storedAt: number; id: number; limit: number }) =>
      findChanged.all(page),

    add(session: Omit<StoredSession, 'id' | 'storedAt'>): StoredSession {
      const storedAt = tick();
      return { ...session, storedAt, id: insert.get({ ...session, storedAt }) as number };
    },
    save(session: StoredSession): StoredSession {
      const stored = { ...session, storedAt: tick() };
      update.run(stored);
      return stored;
    },
  };
});

export const taskOf = ({ task }: StoredSession): SessionTask | null => task && JSON.parse(task);
export const habitOf = ({ habit }: StoredSession): FocusHabitRef | null => habit && JSON.parse(habit);
