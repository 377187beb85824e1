import type { Area } from '../core/area';
import { recordTable } from '../core/recordTables';
import { activityEndpoints } from './health/activityEndpoints';
import { cycleEndpoints } from './health/cycleEndpoints';
import { dayEndpoints } from './health/dayEndpoints';
import { finishCutouts } from './health/pillCutout';
import { planEndpoints } from './health/planEndpoints';
import { healthScenes } from './health/scenes';

const OF_USER = 'user_id TEXT NOT NULL REFERENCES user(id) ON DELETE CASCADE';

/** What people take, eat and drink, how they move, sleep and feel, and their cycle. */
export const health: Area = {
  name: 'health',
  migrations: [
    `CREATE TABLE medication_plans (
      id INTEGER PRIMARY KEY AUTOINCREMENT, user_id TEXT NOT NULL REFERENCES user(id) ON DELETE CASCADE,
      name TEXT NOT NULL, dosage TEXT NOT NULL DEFAULT '', frequency TEXT NOT NULL DEFAULT 'daily',
      days_of_week TEXT NOT NULL DEFAULT '[]', days_of_month TEXT NOT NULL DEFAULT '[]', times TEXT NOT NULL,
      start_date TEXT, end_date TEXT
    ) STRICT;
    CREATE INDEX medication_plans_of_user ON medication_plans (user_id);
    CREATE TABLE medication_checks (
      user_id TEXT NOT NULL REFERENCES user(id) ON DELETE CASCADE,
      plan_id INTEGER NOT NULL REFERENCES medication_plans(id) ON DELETE CASCADE,
      date TEXT NOT NULL, time_slot TEXT NOT NULL,
      PRIMARY KEY (plan_id, date, time_slot)
    ) STRICT, WITHOUT ROWID;
    CREATE INDEX medication_checks_of_user ON medication_checks (user_id, date)`,
    // A dose that was taken outlives its plan, so it names the plan without referring to it.
    `CREATE TABLE taken_doses (
      ${OF_USER}, plan_id INTEGER NOT NULL, date TEXT NOT NULL, clock_time TEXT NOT NULL, time_slot TEXT NOT NULL,
      PRIMARY KEY (plan_id, date, clock_time)
    ) STRICT, WITHOUT ROWID;
    CREATE INDEX taken_doses_of_user ON taken_doses (user_id, date);
    INSERT INTO taken_doses SELECT user_id, plan_id, date,
      CASE time_slot WHEN 'morning' THEN '08:00' WHEN 'noon' THEN '12:00' WHEN 'evening' THEN '19:00'
        WHEN 'bedtime' THEN '22:30' ELSE time_slot END, time_slot
      FROM medication_checks WHERE true ON CONFLICT DO NOTHING;
    DROP TABLE medication_checks;
    ${recordTable('medicines')};
    INSERT INTO medicines (id, user_id, fields, created_at, changed_at, stored_at)
      SELECT id, user_id, json_object('name', name, 'kind', 'supplement', 'dosage', dosage, 'note', NULL,
        'frequency', frequency, 'daysOfWeek', json(days_of_week), 'daysOfMonth', json(days_of_month),
        'times', json(times), 'startDate', start_date, 'endDate', end_date, 'form', 'tablet',
        'colors', json('["#FCD34D"]'), 'photoUrls', json('[]'),
        'pillPhotoUrl', '', 'cutoutUrl', '', 'cutoutStatus', ''),
        unixepoch() * 1000, unixepoch() * 1000, unixepoch() * 1000 FROM medication_plans;
    DROP TABLE medication_plans`,
    `CREATE TABLE cups (
      id INTEGER PRIMARY KEY AUTOINCREMENT, ${OF_USER}, date TEXT NOT NULL, amount_ml INTEGER NOT NULL,
      created_at TEXT NOT NULL, client_id TEXT
    ) STRICT;
    CREATE INDEX cups_of_day ON cups (user_id, date);
    CREATE UNIQUE INDEX cups_by_client_id ON cups (user_id, client_id);
    CREATE TABLE activity_days (
      ${OF_USER}, date TEXT NOT NULL, summary TEXT NOT NULL, PRIMARY KEY (user_id, date)
    ) STRICT, WITHOUT ROWID;
    CREATE TABLE cycles (
      user_id TEXT PRIMARY KEY REFERENCES user(id) ON DELETE CASCADE, record TEXT NOT NULL,
      updated_at INTEGER NOT NULL
    ) STRICT;
    ${['meals', 'workouts', 'moods']
      .map(
        (table) => `CREATE TABLE ${table} (
          id INTEGER PRIMARY KEY AUTOINCREMENT, ${OF_USER}, date TEXT NOT NULL, entry TEXT NOT NULL
        ) STRICT;
        CREATE INDEX ${table}_of_day ON ${table} (user_id, date)`,
      )
      .join(';')}`,
    'ALTER TABLE taken_doses ADD COLUMN taken_at TEXT; ALTER TABLE taken_doses ADD COLUMN name TEXT',
    'ALTER TABLE taken_doses ADD COLUMN untaken_at TEXT',
  ],
  endpoints: (service) => [
    ...dayEndpoints(service),
    ...activityEndpoints(service),
    ...planEndpoints(service),
    ...cycleEndpoints(service),
  ],
  resume: finishCutouts,
  scenes: healthScenes,
};
