import type { HabitFrequency } from '../../../src/domain/habits/habit';
import { changeClock } from '../../core/changeClock';
import type { Db } from '../../core/database';
import { sharedBy } from '../../core/sharedBy';

/** A row of the table `habits`; times are milliseconds, and 1 stands for yes. */
export interface StoredHabit {
  id: number;
  userId: string;
  /** The id that it had on the device that made it. */
  localId: number | null;
  title: string;
  icon: string;
  color: string;
  frequency: HabitFrequency;
  targetDays: number | null;
  targetCountPerDay: number | null;
  reminderEnabled: number;
  reminderTime: string | null;
  emailReminderEnabled: number;
  emailReminderDaysThreshold: number | null;
  emailReminderAddress: string | null;
  emailReminderCustomMessage: string | null;
  sortOrder: number;
  archivedAt: number | null;
  createdAt: number;
  /** The newest edit and the newest order by a person, by their device's clock. */
  changedAt: number;
  /** When its fields were changed, as `newerChanges` notes it. */
  fieldTimes: string | null;
  orderedAt: number;
  /** Grows with every store of the record and every check-in. */
  storedAt: number;
}

type NewHabit = Omit<StoredHabit, 'id' | 'storedAt'>;

const COLUMNS: Record<keyof NewHabit, string> = {
  userId: 'user_id',
  localId: 'local_id',
  title: 'title',
  icon: 'icon',
  color: 'color',
  frequency: 'frequency',
  targetDays: 'target_days',
  targetCountPerDay: 'target_count_per_day',
  reminderEnabled: 'reminder_enabled',
  reminderTime: 'reminder_time',
  emailReminderEnabled: 'email_reminder_enabled',
  emailReminderDaysThreshold: 'email_reminder_days_threshold',
  emailReminderAddress: 'email_reminder_address',
  emailReminderCustomMessage: 'email_reminder_custom_message',
  sortOrder: 'sort_order',
  archivedAt: 'archived_at',
  createdAt: 'created_at',
  changedAt: 'changed_at',
  orderedAt: 'ordered_at',
  fieldTimes: 'field_times',
};

const fields = Object.entries({ ...COLUMNS, storedAt: 'stored_at' });

const SELECT = `SELECT id, ${fields.map(([field, column]) => `${column} AS ${field}`)} FROM habits`;

export const habitMigrations = [
  `CREATE TABLE habits (
    id INTEGER PRIMARY KEY AUTOINCREMENT, user_id TEXT NOT NULL REFERENCES user(id) ON DELETE CASCADE,
    local_id INTEGER, title TEXT NOT NULL, icon TEXT NOT NULL, color TEXT NOT NULL, frequency TEXT NOT NULL,
    target_days INTEGER, target_count_per_day INTEGER, reminder_enabled INTEGER NOT NULL, reminder_time TEXT,
    email_reminder_enabled INTEGER NOT NULL, email_reminder_days_threshold INTEGER, email_reminder_address TEXT,
    email_reminder_custom_message TEXT, sort_order INTEGER NOT NULL, archived_at INTEGER,
    created_at INTEGER NOT NULL, changed_at INTEGER NOT NULL, ordered_at INTEGER NOT NULL, stored_at INTEGER NOT NULL
  ) STRICT;
  CREATE INDEX habits_by_change ON habits (user_id, stored_at);
  CREATE UNIQUE INDEX habits_by_local_id ON habits (user_id, local_id);

  CREATE TABLE deleted_habits (
    id INTEGER PRIMARY KEY, user_id TEXT NOT NULL REFERENCES user(id) ON DELETE CASCADE,
    local_id INTEGER, stored_at INTEGER NOT NULL
  ) STRICT;
  CREATE INDEX deleted_habits_by_change ON deleted_habits (user_id, stored_at);
  CREATE TRIGGER remember_deleted_habit AFTER DELETE ON habits
  WHEN EXISTS (SELECT 1 FROM user WHERE id = old.user_id)
  BEGIN
    INSERT INTO deleted_habits SELECT old.id, old.user_id, old.local_id, now FROM change_clock;
  END;

  CREATE TABLE check_ins (
    id INTEGER PRIMARY KEY AUTOINCREMENT, habit_id INTEGER NOT NULL REFERENCES habits(id) ON DELETE CASCADE,
    day TEXT NOT NULL, note TEXT, created_at INTEGER NOT NULL
  ) STRICT;
  CREATE INDEX check_ins_by_day ON check_ins (habit_id, day);
  CREATE INDEX check_ins_by_time ON check_ins (habit_id, created_at, id);

  -- A tap may come again long after its answer was lost.
  CREATE TABLE habit_taps (
    user_id TEXT NOT NULL REFERENCES user(id) ON DELETE CASCADE, op_id TEXT NOT NULL,
    check_in_id INTEGER, at INTEGER NOT NULL, PRIMARY KEY (user_id, op_id)
  ) STRICT`,
  'ALTER TABLE habits ADD COLUMN field_times TEXT',
  `CREATE INDEX habits_that_remind ON habits (id)
    WHERE reminder_enabled AND reminder_time IS NOT NULL AND archived_at IS NULL`,
];

/** The stored habits of all users: whoever asks names the one whose habits are meant. */
export const habitStore = sharedBy((db: Db) => {
  const tick = changeClock(db);
  const find = db.prepare<[string, number, number], StoredHabit>(
    `${SELECT} WHERE user_id = ? AND (id = ? OR local_id = ?)`,
  );
  const findActive = db.prepare<[string], StoredHabit>(
    `${SELECT} WHERE user_id = ? AND archived_at IS NULL ORDER BY sort_order, created_at DESC, id DESC`,
  );
  const findArchived = db.prepare<[string], StoredHabit>(
    `${SELECT} WHERE user_id = ? AND archived_at IS NOT NULL ORDER BY archived_at DESC, id DESC`,
  );
  const findChanged = db.prepare<[string, number], StoredHabit>(
    `${SELECT} WHERE user_id = ? AND stored_at >= ? ORDER BY id`,
  );
  const findDeleted = db
    .prepare<[string, number], number>('SELECT id FROM deleted_habits WHERE user_id = ? AND stored_at >= ?')
    .pluck();
  const findDeletedId = db
    .prepare<[string, number, number], number>(
      'SELECT id FROM deleted_habits WHERE user_id = ? AND (id = ? OR local_id = ?)',
    )
    .pluck();
  const insert = db
    .prepare<[object], number>(`
      INSERT INTO habits (${fields.map(([, column]) => column)}) VALUES (${fields.map(([field]) => `@${field}`)})
      RETURNING id`)
    .pluck();
  const update = db.prepare(`
    UPDATE habits SET ${fields.map(([field, column]) => `${column} = @${field}`)} WHERE id = @id`);
  const updateOrder = db.prepare(
    'UPDATE habits SET sort_order = ?, ordered_at = ?, stored_at = ? WHERE id = ?',
  );
  const remove = db.prepare('DELETE FROM habits WHERE id = ?');

  return {
    /** By the service's id, or by the one that it had on its first device. */
    find: (userId: string, id: number) => find.get(userId, id, id),
    active: (userId: string) => findActive.all(userId),
    archived: (userId: string) => findArchived.all(userId),
    /** Also archived ones. */
    changed: (userId: string, since: number) => findChanged.all(userId, since),
    deleted: (userId: string, since: number) => findDeleted.all(userId, since),
    findDeletedId: (userId: string, id: number) => findDeletedId.get(userId, id, id),

    add(habit: NewHabit): StoredHabit {
      const storedAt = tick();
      return { ...habit, storedAt, id: insert.get({ ...habit, storedAt }) as number };
    },
    save(habit: StoredHabit): StoredHabit {
      const stored = { ...habit, storedAt: tick() };
      update.run(stored);
      return stored;
    },
    saveOrder(habits: StoredHabit[], orderedAt: number): void {
      const storedAt = tick();
      for (const [place, { id }] of habits.entries()) updateOrder.run(place, orderedAt, storedAt, id);
    },
    remove(habit: StoredHabit): void {
      tick();
      remove.run(habit.id);
    },
  };
});
