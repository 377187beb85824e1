/*
 * Checks, stores and reads what each user has set for greetings and for the watch over a task.
 * Settings lie as JSON in one row per user and are laid over the defaults on reading, so a user
 * without a row needs no special case. A change is merged into the full settings and saved whole.
 */
import { z } from 'zod';
import {
  CHECKIN_STYLES,
  type CheckinConfig,
  type SupervisedTask,
  type SupervisionConfig,
} from '../../../src/domain/home/ritual';
import { pushes } from '../../../src/domain/socket/protocol';
import type { Db } from '../../core/database';
import { type Call, gone } from '../../core/endpoint';

/**
 * Without the comparison, `sort` would go by text and put 21 before 9. `[21, 9, 9]` becomes `[9,
 * 21]`, in a new array.
 */
export const ascending = (numbers: number[]) => [...new Set(numbers)].sort((a, b) => a - b);

/**
 * The limit of six hours counts duplicates, since they are dropped only afterwards. An instruction
 * is trimmed before it is measured.
 */
export const checkinChanges = z
  .object({
    enabled: z.boolean(),
    hours: z.array(z.number().int().min(0).max(23)).min(1).max(6).transform(ascending),
    style: z.enum(CHECKIN_STYLES),
    instruction: z.string().trim().max(500).nullable(),
  })
  .partial();

/**
 * From a quarter of an hour to a week: 7 × 24 × 60 = 10,080 minutes.
 */
export const supervisionChanges = z
  .object({ enabled: z.boolean(), intervalMinutes: z.number().int().min(15).max(10_080) })
  .partial();

/** Nobody is written to before they ask for it. */
const CHECKIN: CheckinConfig = {
  enabled: false,
  hours: [9, 21],
  style: 'warm',
  instruction: null,
  frequency: 'daily',
};
const SUPERVISION: SupervisionConfig = { enabled: false, intervalMinutes: 180 };

interface Stored {
  checkin: string;
  supervision: string;
}

/** The rituals that everybody has: how the assistant greets them, and which task it watches over. */
export function ritualSettings(db: Db) {
  const find = db.prepare<[string], Stored>(
    'SELECT checkin, supervision FROM ritual_settings WHERE user_id = ?',
  );
  // A column name can't be bound as a parameter, so its type admits only the two known ones. The
  // other column keeps its value.
  const save = (column: keyof Stored) =>
    db.prepare<[string, string]>(`
      INSERT INTO ritual_settings (user_id, ${column}) VALUES (?, ?)
      ON CONFLICT (user_id) DO UPDATE SET ${column} = excluded.${column}`);
  const saveCheckin = save('checkin');
  const saveSupervision = save('supervision');
  // A finished task drops out here though its id stays stored.
  const findTask = db.prepare<[string], SupervisedTask>(`
    SELECT tasks.id AS taskId, title AS taskTitle FROM ritual_settings JOIN tasks ON tasks.id = supervised_task_id
    WHERE ritual_settings.user_id = ? AND status IN ('PENDING', 'IN_PROGRESS')`);
  // The id decides between tasks changed at the same moment.
  const findBegun = db.prepare<[string], SupervisedTask>(`
    SELECT id AS taskId, title AS taskTitle FROM tasks
    WHERE user_id = ? AND status = 'IN_PROGRESS' AND NOT is_template ORDER BY changed_at DESC, id DESC LIMIT 1`);
  const hasTask = db.prepare('SELECT 1 FROM tasks WHERE user_id = ? AND id = ? AND NOT is_template');
  const saveTask = db.prepare(`
    INSERT INTO ritual_settings (user_id, supervised_task_id) VALUES (?, ?)
    ON CONFLICT (user_id) DO UPDATE SET supervised_task_id = excluded.supervised_task_id`);

  const checkinOf = (userId: string): CheckinConfig => ({
    ...CHECKIN,
    ...JSON.parse(find.get(userId)?.checkin ?? '{}'),
  });
  const supervisionOf = (userId: string): SupervisionConfig => ({
    ...SUPERVISION,
    ...JSON.parse(find.get(userId)?.supervision ?? '{}'),
  });

  return {
    checkinOf,
    supervisionOf,
    // Pushes the merged settings, not just the changes, and only once they are saved.
    changeCheckin(userId: string, changes: Partial<CheckinConfig>, push: Call['push']): CheckinConfig {
      const config = { ...checkinOf(userId), ...changes };
      saveCheckin.run(userId, JSON.stringify(config));
      push(pushes.ritualsUpdate, { payload: { event: 'checkin_config', config } });
      return config;
    },
    changeSupervision(userId: string, changes: Partial<SupervisionConfig>): SupervisionConfig {
      const changed = { ...supervisionOf(userId), ...changes };
      saveSupervision.run(userId, JSON.stringify(changed));
      return changed;
    },
    /** The one that was picked until it is done, else the one in progress. */
    supervisedTask: (userId: string): SupervisedTask | null =>
      findTask.get(userId) ?? findBegun.get(userId) ?? null,
    supervise(userId: string, taskId: number): void {
      // Keeps a user from picking a template or somebody else's task.
      if (!hasTask.get(userId, taskId)) throw gone();
      saveTask.run(userId, taskId);
    },
  };
}
