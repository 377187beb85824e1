import { z } from 'zod';
import { clock } from '../../src/platform/clock';
import type { Area } from '../core/area';
import { endpoint } from '../core/endpoint';
import { listOf } from '../core/input';
import { toWall } from '../core/wallClock';

const DAY_MS = 86_400_000;

/** So far only on which days the assistant has written a report. */
export const reports: Area = {
  name: 'reports',
  migrations: [
    `CREATE TABLE daily_reports (
      user_id TEXT NOT NULL REFERENCES user(id) ON DELETE CASCADE,
      date TEXT NOT NULL, PRIMARY KEY (user_id, date)
    ) STRICT`,
  ],
  endpoints({ db }) {
    const find = db.prepare('SELECT 1 FROM daily_reports WHERE user_id = ? AND date = ?');
    return [
      endpoint({
        method: 'POST',
        path: '/api/daily-reports/batch/exists',
        body: z.object({ dates: listOf(z.iso.date()) }),
        handle: ({ user, body }) => ({
          reports: Object.fromEntries(
            body.dates.map((date) => [date, find.get(user.id, date) !== undefined]),
          ),
        }),
      }),
    ];
  },
  scenes: {
    everyday(user, { db }) {
      const add = db.prepare('INSERT INTO daily_reports (user_id, date) VALUES (?, ?)');
      const today = toWall(clock.now(), user.timezone);
      for (const daysAgo of [1, 2, 4, 5, 8]) {
        add.run(user.id, new Date(today - daysAgo * DAY_MS).toISOString().slice(0, 10));
      }
    },
  },
};
