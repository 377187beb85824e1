import type { TaskPriority, TaskStatus } from '../../../src/domain/tasks/task';
import { clock } from '../../../src/platform/clock';
import { changeClock } from '../../core/changeClock';
import type { Db } from '../../core/database';
import { sharedBy } from '../../core/sharedBy';

/** A row of the table `tasks`; times are milliseconds. */
export interface StoredTask {
  id: number;
  userId: string;
  clientId: string | null;
  parentId: number | null;
  projectId: number | null;
  title: string;
  description: string | null;
  status: TaskStatus;
  priority: TaskPriority;
  category: string | null;
  /** JSON, as are the reminders. */
  tags: string | null;
  reminders: string | null;
  startAt: number | null;
  dueAt: number | null;
  timezone: string | null;
  /** Position among the parent's subtasks. */
  sortOrder: number | null;
  /** When somebody last put its subtasks in order, by their device's clock. */
  subtasksOrderedAt: number | null;
  /** 1 for the template of a repeating series. */
  isTemplate: number;
  /** Also on the series' occurrences. */
  rrule: string | null;
  /** On an occurrence: its template. */
  masterId: number | null;
  /** When the rule placed the occurrence, in wall time; on a template that of the last one made. */
  occurrence: number | null;
  createdAt: number;
  completedAt: number | null;
  /** The newest change that a person made, by their device's clock. */
  changedAt: number;
  /** When its fields were changed, as `newerChanges` notes it. */
  fieldTimes: string | null;
  /** Grows with every store of the record. */
  storedAt: number;
}

export type NewTask = Omit<StoredTask, 'id' | 'storedAt'>;

const COLUMNS: Record<keyof NewTask, string> = {
  userId: 'user_id',
  clientId: 'client_id',
  parentId: 'parent_id',
  projectId: 'project_id',
  title: 'title',
  description: 'description',
  status: 'status',
  priority: 'priority',
  category: 'category',
  tags: 'tags',
  reminders: 'reminders',
  startAt: 'start_at',
  dueAt: 'due_at',
  timezone: 'timezone',
  sortOrder: 'sort_order',
  subtasksOrderedAt: 'subtasks_ordered_at',
  isTemplate: 'is_template',
  rrule: 'rrule',
  masterId: 'master_id',
  occurrence: 'occurrence',
  createdAt: 'created_at',
  completedAt: 'completed_at',
  changedAt: 'changed_at',
  fieldTimes: 'field_times',
};

const fields = Object.entries({ ...COLUMNS, storedAt: 'stored_at' });

export const SELECT_TASKS = `SELECT id, ${fields.map(([field, column]) => `${column} AS ${field}`)} FROM tasks`;

export const taskMigrations = [
  `CREATE TABLE tasks (
    id INTEGER PRIMARY KEY AUTOINCREMENT, user_id TEXT NOT NULL REFERENCES user(id) ON DELETE CASCADE,
    client_id TEXT, parent_id INTEGER REFERENCES tasks(id) ON DELETE CASCADE,
    project_id INTEGER REFERENCES projects(id) ON DELETE SET NULL,
    title TEXT NOT NULL, description TEXT, status TEXT NOT NULL, priority TEXT NOT NULL,
    category TEXT, tags TEXT, reminders TEXT, start_at INTEGER, due_at INTEGER, timezone TEXT,
    sort_order INTEGER, is_template INTEGER NOT NULL, rrule TEXT,
    master_id INTEGER REFERENCES tasks(id) ON DELETE SET NULL, occurrence INTEGER,
    created_at INTEGER NOT NULL, completed_at INTEGER, changed_at INTEGER NOT NULL, stored_at INTEGER NOT NULL
  ) STRICT;
  CREATE INDEX tasks_by_change ON tasks (user_id, stored_at, id);
  CREATE UNIQUE INDEX tasks_by_client_id ON tasks (user_id, client_id);
  CREATE INDEX tasks_of_parent ON tasks (parent_id, sort_order);
  CREATE INDEX tasks_of_series ON tasks (master_id);
  CREATE INDEX tasks_of_project ON tasks (project_id);

  CREATE TABLE deleted_tasks (
    id INTEGER PRIMARY KEY, user_id TEXT NOT NULL REFERENCES user(id) ON DELETE CASCADE,
    client_id TEXT, stored_at INTEGER NOT NULL
  ) STRICT;
  CREATE INDEX deleted_tasks_by_change ON deleted_tasks (user_id, stored_at);
  CREATE INDEX deleted_tasks_by_client_id ON deleted_tasks (user_id, client_id);
  CREATE TRIGGER remember_deleted_task AFTER DELETE ON tasks
  WHEN EXISTS (SELECT 1 FROM user WHERE id = old.user_id)
  BEGIN
    INSERT INTO deleted_tasks SELECT old.id, old.user_id, old.client_id, now FROM change_clock;
  END;

  -- The devices keep wall times that the service worked out.
  CREATE TRIGGER send_tasks_in_new_time_zone AFTER UPDATE OF timezone ON profiles
  WHEN old.timezone IS NOT new.timezone
  BEGIN
    UPDATE change_clock SET now = now + 1;
    UPDATE tasks SET stored_at = (SELECT now FROM change_clock) WHERE user_id = new.user_id;
  END`,
  'ALTER TABLE tasks ADD COLUMN subtasks_ordered_at INTEGER',
  'ALTER TABLE tasks ADD COLUMN field_times TEXT',
  `CREATE INDEX tasks_that_remind ON tasks (id)
    WHERE reminders IS NOT NULL AND NOT is_template AND status IN ('PENDING', 'IN_PROGRESS')`,
];

/** A device that hasn't heard of a deletion may still end the series. */
export const deletedSeriesMigration = `
  ALTER TABLE deleted_tasks ADD COLUMN master_id INTEGER;
  ALTER TABLE deleted_tasks ADD COLUMN occurrence INTEGER;
  DROP TRIGGER remember_deleted_task;
  CREATE TRIGGER remember_deleted_task AFTER DELETE ON tasks
  WHEN EXISTS (SELECT 1 FROM user WHERE id = old.user_id)
  BEGIN
    INSERT INTO deleted_tasks (id, user_id, client_id, master_id, occurrence, stored_at)
    SELECT old.id, old.user_id, old.client_id, old.master_id, old.occurrence, now FROM change_clock;
  END`;

/** When its day or hour was last set to another, by the service's clock; null where it still has its first. */
export const timeSetMigration = 'ALTER TABLE tasks ADD COLUMN time_set_at INTEGER';

/** What was worked for a task and its steps stays with their project. */
export const deletedInProjectMigration = `
  ALTER TABLE deleted_tasks ADD COLUMN project_id INTEGER REFERENCES projects(id) ON DELETE SET NULL;
  CREATE INDEX deleted_tasks_of_project ON deleted_tasks (project_id) WHERE project_id IS NOT NULL;
  DROP TRIGGER remember_deleted_task;
  CREATE TRIGGER remember_deleted_task AFTER DELETE ON tasks
  WHEN EXISTS (SELECT 1 FROM user WHERE id = old.user_id)
  BEGIN
    INSERT INTO deleted_tasks (id, user_id, client_id, master_id, occurrence, project_id, stored_at)
    SELECT old.id, old.user_id, old.client_id, old.master_id, old.occurrence,
      coalesce(old.project_id, (SELECT project_id FROM tasks WHERE id = old.parent_id)), now FROM change_clock;
  END;
  -- The steps are deleted when their task is gone already.
  CREATE TRIGGER tell_steps_their_project BEFORE DELETE ON tasks WHEN old.project_id IS NOT NULL
  BEGIN
    UPDATE tasks SET project_id = old.project_id WHERE parent_id = old.id;
  END`;

export type TaskStore = ReturnType<typeof taskStore>;

/** The stored tasks of all users: whoever asks names the one whose tasks are meant. */
export const taskStore = sharedBy((db: Db) => {
  const tick = changeClock(db);
  const find = db.prepare<[string, number], StoredTask>(`${SELECT_TASKS} WHERE user_id = ? AND id = ?`);
  const findParentOf = db
    .prepare<[string, number], number | null>('SELECT parent_id FROM tasks WHERE user_id = ? AND id = ?')
    .pluck();
  const findByClientId = db.prepare<[string, string], StoredTask>(
    `${SELECT_TASKS} WHERE user_id = ? AND client_id = ?`,
  );
  const findSubtasks = db.prepare<[string], StoredTask>(`
    ${SELECT_TASKS} WHERE parent_id IN (SELECT value FROM json_each(?)) ORDER BY sort_order, id`);
  const findOpenOccurrences = db.prepare<[number], StoredTask>(`
    ${SELECT_TASKS} WHERE master_id = ? AND status IN ('PENDING', 'IN_PROGRESS') ORDER BY occurrence`);
  const findFinishedOccurrences = db.prepare<[number], StoredTask>(`
    ${SELECT_TASKS} WHERE master_id = ? AND status NOT IN ('PENDING', 'IN_PROGRESS')`);
  const findTimed = db.prepare<[object], StoredTask>(`
    ${SELECT_TASKS} WHERE user_id = @userId AND NOT is_template AND due_at IS NOT NULL
      AND iif(@since IS NULL, status IN ('PENDING', 'IN_PROGRESS'), status = 'COMPLETED' AND completed_at >= @since)`);
  const insert = db.prepare<[object], number>(`
    INSERT INTO tasks (${fields.map(([, column]) => column)}) VALUES (${fields.map(([field]) => `@${field}`)})
    RETURNING id`);
  const update = db.prepare(`
    UPDATE tasks SET ${fields.map(([field, column]) => `${column} = @${field}`)},
      time_set_at = iif(start_at IS @startAt AND due_at IS @dueAt, time_set_at, @now) WHERE id = @id`);
  const touch = db.prepare('UPDATE tasks SET stored_at = ? WHERE id = ?');
  const remove = db.prepare('DELETE FROM tasks WHERE id = ?');
  const leaveSeries = db.prepare(
    'UPDATE tasks SET master_id = NULL, rrule = NULL, stored_at = ? WHERE master_id = ?',
  );
  const findDeletedId = db.prepare<[string, string, number], number>(`
    SELECT id FROM deleted_tasks WHERE user_id = ? AND (client_id = ? OR id = ?)`);
  const findPlaceOfDeleted = db.prepare<[string, number], Pick<StoredTask, 'masterId' | 'occurrence'>>(`
    SELECT master_id AS masterId, occurrence FROM deleted_tasks WHERE user_id = ? AND id = ?`);
  const deleteAgain = db.prepare('UPDATE deleted_tasks SET stored_at = ? WHERE user_id = ? AND id = ?');

  /** Devices get a checklist whole, with its task. */
  const touchParent = ({ parentId }: { parentId: number | null }) => {
    if (parentId !== null) touch.run(tick(), parentId);
  };

  const findNextPlace = db
    .prepare<[number], number>('SELECT ifnull(max(sort_order), -1) + 1 FROM tasks WHERE parent_id = ?')
    .pluck();

  return {
    find: (userId: string, id: number) => find.get(userId, id),
    /** Null for a task that isn't a subtask, undefined for none. */
    parentOf: (userId: string, id: number) => findParentOf.get(userId, id),
    findByClientId: (userId: string, clientId: string) => findByClientId.get(userId, clientId),
    subtasksOf: (...parentIds: number[]) => findSubtasks.all(JSON.stringify(parentIds)),
    /** The place behind a task's last step. */
    nextPlaceIn: (parentId: number) => findNextPlace.get(parentId) as number,
    openOccurrencesOf: (templateId: number) => findOpenOccurrences.all(templateId),
    /** What has a time and is open, or was done since another one. */
    timedOf: (userId: string, since: number | null) => findTimed.all({ userId, since }),
    finishedOccurrencesOf: (templateId: number) => findFinishedOccurrences.all(templateId),

    add(task: NewTask): StoredTask {
      const storedAt = tick();
      const id = insert.pluck().get({ ...task, storedAt }) as number;
      touchParent(task);
      return { ...task, id, storedAt };
    },
    save(task: StoredTask): StoredTask {
      const stored = { ...task, storedAt: tick() };
      update.run({ ...stored, now: clock.now() });
      touchParent(task);
      return stored;
    },
    touch: (id: number) => touch.run(tick(), id),
    /** Takes its subtasks along. */
    remove(task: StoredTask): void {
      tick();
      remove.run(task.id);
      touchParent(task);
    },
    /** What is left of a series that ended goes on as ordinary tasks. */
    removeTemplate(template: StoredTask): void {
      leaveSeries.run(tick(), template.id);
      remove.run(template.id);
    },

    /** A deleted task by the id that its device or the service gave it. */
    findDeletedId: (userId: string, anyId: string) => findDeletedId.pluck().get(userId, anyId, Number(anyId)),
    /** Where in its series a deleted task stood. */
    placeOfDeleted: (userId: string, id: number) => findPlaceOfDeleted.get(userId, id),
    /** For a device that still writes to a deleted task: its next pull names the deletion, even if an earlier one did. */
    deleteAgain: (userId: string, id: number) => deleteAgain.run(tick(), userId, id),
  };
});
