import { z } from 'zod';
import type { HealthSummary, MedicationCheck, MedicationPlan } from '../../src/domain/health/medication';
import { clock } from '../../src/platform/clock';
import type { Area } from '../core/area';
import { endpoint, refuse } from '../core/endpoint';
import { recordId } from '../core/input';

interface StoredPlan extends Pick<MedicationPlan, 'id' | 'name' | 'frequency'> {
  dosage: string;
  /** Lists as JSON. */
  daysOfWeek: string;
  daysOfMonth: string;
  times: string;
  startDate: string | null;
  endDate: string | null;
}

const DAY_MS = 86_400_000;
const day = z.string().regex(/^\d{4}-\d\d-\d\d$/);

/** What people take, and which doses they have taken. */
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
  ],
  endpoints({ db }) {
    const findPlans = db.prepare<[string], StoredPlan>(`
      SELECT id, name, dosage, frequency, days_of_week AS daysOfWeek, days_of_month AS daysOfMonth, times,
        start_date AS startDate, end_date AS endDate
      FROM medication_plans WHERE user_id = ? ORDER BY id`);
    const findChecks = db.prepare<[string, string, string], MedicationCheck>(`
      SELECT plan_id AS planId, date, time_slot AS timeSlot FROM medication_checks
      WHERE user_id = ? AND date BETWEEN ? AND ? ORDER BY date, plan_id, time_slot`);
    const findPlan = db.prepare('SELECT 1 FROM medication_plans WHERE user_id = ? AND id = ?');
    const check = db.prepare(`
      INSERT INTO medication_checks (user_id, plan_id, date, time_slot) VALUES (?, ?, ?, ?) ON CONFLICT DO NOTHING`);
    const uncheck = db.prepare(
      'DELETE FROM medication_checks WHERE user_id = ? AND plan_id = ? AND date = ? AND time_slot = ?',
    );
    const dose = {
      params: z.object({ id: recordId }),
      body: z.object({ date: day, timeSlot: z.string().min(1) }),
    };

    return [
      endpoint({
        method: 'GET',
        path: '/api/health/summary',
        query: z.object({ date: day }),
        handle({ user, query }): HealthSummary {
          const [monday, sunday] = weekAround(query.date);
          return {
            medications: {
              plans: findPlans.all(user.id).map(toPlan),
              weekEntries: findChecks.all(user.id, monday, sunday),
            },
          };
        },
      }),
      endpoint({
        method: 'POST',
        path: '/api/health/medication-plans/:id/check',
        ...dose,
        handle({ user, params, body }): MedicationCheck {
          if (!findPlan.get(user.id, params.id)) throw refuse(404, 'This plan no longer exists');
          check.run(user.id, params.id, body.date, body.timeSlot);
          return { planId: params.id, ...body };
        },
      }),
      endpoint({
        method: 'POST',
        path: '/api/health/medication-plans/:id/uncheck',
        ...dose,
        handle({ user, params, body }) {
          uncheck.run(user.id, params.id, body.date, body.timeSlot);
          return null;
        },
      }),
    ];
  },
  scenes: {
    everyday(user, { db }) {
      const add = db.prepare(
        'INSERT INTO medication_plans (user_id, name, dosage, times) VALUES (?, ?, ?, ?)',
      );
      const [vitamin] = PLANS.map(
        ([name, dosage, times]) => add.run(user.id, name, dosage, JSON.stringify(times)).lastInsertRowid,
      );
      const yesterday = new Date(clock.now() - DAY_MS).toISOString().slice(0, 10);
      db.prepare('INSERT INTO medication_checks (user_id, plan_id, date, time_slot) VALUES (?, ?, ?, ?)').run(
        user.id,
        vitamin,
        yesterday,
        '08:00',
      );
    },
  },
};

const PLANS: [name: string, dosage: string, times: string[]][] = [
  ['Vitamin D', '1000 IU', ['08:00']],
  ['Omega-3', '1 capsule', ['noon']],
  ['Magnesium', '300 mg', ['bedtime']],
];

const toPlan = ({ daysOfWeek, daysOfMonth, times, ...plan }: StoredPlan): MedicationPlan => ({
  ...plan,
  daysOfWeek: JSON.parse(daysOfWeek),
  daysOfMonth: JSON.parse(daysOfMonth),
  times: JSON.parse(times),
});

/** The Monday and the Sunday of a day's week. */
function weekAround(date: string): [string, string] {
  const time = Date.parse(date);
  const monday = time - ((new Date(time).getUTCDay() + 6) % 7) * DAY_MS;
  return [dayOf(monday), dayOf(monday + 6 * DAY_MS)];
}

const dayOf = (time: number) => new Date(time).toISOString().slice(0, 10);
