import { clock } from '../../src/platform/clock';
import type { Db } from './database';
import { newerChanges } from './fieldTimes';

/**
 * Of two changes of a setting the later one counts, also when it arrives first: gives back those that do, and notes their
 * time. Devices see on the user's record that there is something newer.
 */
export function latestSettings(db: Db) {
  const find = db
    .prepare<[string], string | null>('SELECT setting_times FROM profiles WHERE user_id = ?')
    .pluck();
  const save = db.prepare('UPDATE profiles SET setting_times = ? WHERE user_id = ?');
  const touch = db.prepare('UPDATE user SET updatedAt = ? WHERE id = ?');
  return <Settings extends object>(userId: string, asked: Settings, changedAt: number): Partial<Settings> => {
    const fieldTimes = find.get(userId) ?? null;
    const notedAt: number = fieldTimes ? JSON.parse(fieldTimes).notedAt : 0;
    const newer = newerChanges({ changedAt: notedAt, fieldTimes }, asked, changedAt);
    if (!newer) return {};
    save.run(newer.fieldTimes, userId);
    touch.run(new Date(clock.now()).toISOString(), userId);
    return newer.changes;
  };
}
