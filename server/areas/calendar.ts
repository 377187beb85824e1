import { z } from 'zod';
import type { Area } from '../core/area';
import { endpoint, refuse } from '../core/endpoint';

const PATH = '/api/calendar-sync/google';

interface Connection {
  calendarId: string | null;
  calendarSummary: string | null;
  enabled: 0 | 1;
}

/**
 * The connection with a user's Google calendars. This service keeps no access to them, so it only remembers the choice
 * and counts the runs.
 */
export const calendar: Area = {
  name: 'calendar',
  migrations: [
    `CREATE TABLE google_calendars (
      user_id TEXT PRIMARY KEY NOT NULL REFERENCES user(id) ON DELETE CASCADE,
      calendar_id TEXT, calendar_summary TEXT, enabled INTEGER NOT NULL DEFAULT 0, runs INTEGER NOT NULL DEFAULT 0
    ) STRICT`,
  ],
  endpoints({ db }) {
    const find = db.prepare<[string], Connection>(
      `SELECT calendar_id AS calendarId, calendar_summary AS calendarSummary, enabled
        FROM google_calendars WHERE user_id = ?`,
    );
    const connect = db.prepare('INSERT OR IGNORE INTO google_calendars (user_id) VALUES (?)');
    const choose = db.prepare(
      'UPDATE google_calendars SET calendar_id = ?, calendar_summary = ?, enabled = ? WHERE user_id = ?',
    );
    const countRun = db.prepare(
      'UPDATE google_calendars SET runs = runs + 1 WHERE user_id = ? AND enabled AND calendar_id IS NOT NULL',
    );
    const statusOf = (userId: string) => {
      const { calendarId = null, calendarSummary = null, enabled = 0 } = find.get(userId) ?? {};
      return { connected: !!find.get(userId), enabled: enabled === 1, calendarId, calendarSummary };
    };
    const demandConnection = (userId: string) => {
      if (!find.get(userId)) throw refuse(409, 'Google Calendar is not connected');
    };
    return [
      endpoint({ method: 'GET', path: `${PATH}/status`, handle: ({ user }) => statusOf(user.id) }),
      endpoint({
        method: 'POST',
        path: `${PATH}/connect`,
        body: z.object({
          accessToken: z.string().min(1),
          serverAuthCode: z.string().nullish(),
          scope: z.string().min(1),
        }),
        handle({ user }) {
          connect.run(user.id);
          return statusOf(user.id);
        },
      }),
      endpoint({
        method: 'GET',
        path: `${PATH}/calendars`,
        handle({ user }) {
          demandConnection(user.id);
          return [
            { id: 'family@group.calendar.google.example', summary: 'Family', primary: false },
            { id: user.email, summary: user.email, primary: true },
          ];
        },
      }),
      endpoint({
        method: 'PUT',
        path: `${PATH}/settings`,
        body: z.object({
          calendarId: z.string().min(1).max(200),
          calendarSummary: z.string().max(200).nullable(),
          enabled: z.boolean(),
        }),
        handle({ user, body }) {
          demandConnection(user.id);
          choose.run(body.calendarId, body.calendarSummary, body.enabled ? 1 : 0, user.id);
          return statusOf(user.id);
        },
      }),
      endpoint({
        method: 'POST',
        path: `${PATH}/sync`,
        handle({ user }) {
          const isDone = countRun.run(user.id).changes > 0;
          return { success: isDone, errors: isDone ? [] : ['Google Calendar is not connected'] };
        },
      }),
    ];
  },
};
