import { z } from 'zod';
import type { Area } from '../core/area';
import { endpoint } from '../core/endpoint';

/** Anybody can send reports, so what they leave stays small. */
const MOST_REPORTS = 1000;
const shorten = (text: string) => text.slice(0, 5000);
/** Nothing that a stranger writes may look like another line of the service, or steer the terminal. */
const onOneLine = (text: string) => text.replace(/[\p{C}\p{Zl}\p{Zp}]+/gu, ' ');

const errorBatch = z.object({
  platform: z.string().max(20),
  osVersion: z.string().max(50).nullish(),
  appVersion: z.string().max(50).nullish(),
  updateId: z.string().max(100).nullish(),
  entries: z
    .array(
      z.object({
        source: z.string().max(100),
        // Refused, a long one would hold up all reports behind it.
        message: z.string().transform(shorten),
        context: z.record(z.string(), z.unknown()).optional(),
        occurredAt: z.string().max(50),
      }),
    )
    .max(50),
});

/** What the app's shell reports and asks, whoever is signed in. */
export const app: Area = {
  name: 'app',
  migrations: [
    `CREATE TABLE client_errors (
      id INTEGER PRIMARY KEY, source TEXT NOT NULL, message TEXT NOT NULL, context TEXT,
      device TEXT NOT NULL, occurred_at TEXT NOT NULL
    ) STRICT;
    CREATE TABLE attributions (
      user_id TEXT PRIMARY KEY REFERENCES user(id) ON DELETE CASCADE,
      platform TEXT NOT NULL, captured_at TEXT NOT NULL
    ) STRICT`,
  ],
  endpoints({ db, settings }) {
    const addError = db.prepare(`
      INSERT INTO client_errors (source, message, context, device, occurred_at) VALUES (?, ?, ?, ?, ?)`);
    const forgetOld = db.prepare(`
      DELETE FROM client_errors WHERE id <= (SELECT max(id) FROM client_errors) - ${MOST_REPORTS}`);
    const attribute = db.prepare('INSERT OR IGNORE INTO attributions VALUES (?, ?, ?)');
    return [
      endpoint({
        method: 'POST',
        path: '/api/client-error-logs',
        // Reports come before anybody is signed in, and a 401 would end a session.
        auth: 'none',
        body: errorBatch,
        handle({ body: { entries, ...device } }) {
          for (const { source, message, context, occurredAt } of entries) {
            addError.run(
              source,
              message,
              context ? shorten(JSON.stringify(context)) : null,
              JSON.stringify(device),
              occurredAt,
            );
            settings.log(`⚠ app (${onOneLine(source)}): ${onOneLine(message)}`);
          }
          forgetOld.run();
        },
      }),
      endpoint({
        method: 'POST',
        path: '/api/attribution',
        body: z.object({ platform: z.string().max(20), capturedAt: z.string().max(50) }),
        handle({ user, body }) {
          attribute.run(user.id, body.platform, body.capturedAt);
        },
      }),
    ];
  },
  routes(hono, { settings }) {
    hono.get('/health', (c, next) => {
      // The app has a screen of that address too, which only a page load asks for.
      return c.req.header('accept')?.includes('text/html') ? next() : c.json({ status: 'ok' });
    });
    hono.get('/geo', (c) => c.json(settings.country ? { country: settings.country } : {}));
    hono.get('/latest.json', (c) => c.json({ android: settings.release }));
  },
};
