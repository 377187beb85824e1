import { changeClock } from '../../core/changeClock';
import type { Db } from '../../core/database';

/** A row of the table `reports`; times are milliseconds. */
export interface StoredReport {
  id: number;
  userId: string;
  kind: 'daily' | 'weekly';
  /** The day or the week's Monday, YYYY-MM-DD. */
  day: string;
  /** Markdown of a day, JSON of a week. */
  content: string;
  /** Tells whether the records that it was written from have changed since. */
  basis: string;
  /** No two of a user have the same, so it is also a report's place in the journal. */
  createdAt: number;
}

export const reportMigrations = [
  `CREATE TABLE daily_reports (
    user_id TEXT NOT NULL REFERENCES user(id) ON DELETE CASCADE,
    date TEXT NOT NULL, PRIMARY KEY (user_id, date)
  ) STRICT`,
  `DROP TABLE daily_reports;
  CREATE TABLE reports (
    id INTEGER PRIMARY KEY AUTOINCREMENT, user_id TEXT NOT NULL REFERENCES user(id) ON DELETE CASCADE,
    kind TEXT NOT NULL, day TEXT NOT NULL, content TEXT NOT NULL, basis TEXT NOT NULL,
    created_at INTEGER NOT NULL, stored_at INTEGER NOT NULL, UNIQUE (user_id, kind, day)
  ) STRICT;
  CREATE UNIQUE INDEX reports_in_order ON reports (user_id, created_at);
  CREATE INDEX reports_by_change ON reports (user_id, stored_at)`,
];

const COLUMNS = 'id, user_id AS userId, kind, day, content, basis, created_at AS createdAt';
const SELECT = `SELECT ${COLUMNS} FROM reports`;

/** The reports of all users: whoever asks names the one whose reports are meant. */
export function reportStore(db: Db) {
  const tick = changeClock(db);
  const find = db.prepare<[string, string, string], StoredReport>(
    `${SELECT} WHERE user_id = ? AND kind = ? AND day = ?`,
  );
  const findSince = db.prepare<[string, string, number], StoredReport>(
    `${SELECT} WHERE user_id = ? AND kind = ? AND stored_at >= ? ORDER BY id`,
  );
  const findPage = db.prepare<[string, number, number], StoredReport>(
    `${SELECT} WHERE user_id = ? AND created_at < ? ORDER BY created_at DESC LIMIT ?`,
  );
  const findNewest = db
    .prepare<[string], number>('SELECT coalesce(max(created_at), 0) FROM reports WHERE user_id = ?')
    .pluck();
  const save = db.prepare<[object], StoredReport>(`
    INSERT INTO reports (user_id, kind, day, content, basis, created_at, stored_at)
    VALUES (@userId, @kind, @day, @content, @basis, @createdAt, @storedAt)
    ON CONFLICT (user_id, kind, day) DO UPDATE
      SET content = @content, basis = @basis, created_at = @createdAt, stored_at = @storedAt
    RETURNING ${COLUMNS}`);

  return {
    find: (userId: string, kind: StoredReport['kind'], day: string) => find.get(userId, kind, day),
    changed: (userId: string, kind: StoredReport['kind'], since: number) =>
      findSince.all(userId, kind, since),
    /** The newest first, of those before that place in the journal. */
    page: (userId: string, before: number, limit: number) => findPage.all(userId, before, limit),
    /** The next place in the journal, at that time if it is free. */
    placeAt: (userId: string, time: number) => Math.max(time, (findNewest.get(userId) ?? 0) + 1),
    /** In place of the one that the day or week has. */
    save: (report: Omit<StoredReport, 'id'>) => save.get({ ...report, storedAt: tick() }) as StoredReport,
  };
}
