import { clock } from '../../../../src/platform/clock';
import type { Db } from '../../../core/database';

export const breakdownMigrations = [
  `CREATE TABLE breakdowns (
    user_id TEXT NOT NULL REFERENCES user(id) ON DELETE CASCADE, at INTEGER NOT NULL
  ) STRICT;
  CREATE INDEX breakdowns_by_time ON breakdowns (user_id, at)`,
];

/** When the assistant parted something large into steps; the year in review counts it. */
export function breakdownLog(db: Db): (userId: string, at?: number) => void {
  const add = db.prepare('INSERT INTO breakdowns (user_id, at) VALUES (?, ?)');
  return (userId, at = clock.now()) => void add.run(userId, at);
}
