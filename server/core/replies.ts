import { createHash } from 'node:crypto';
import type { MiddlewareHandler } from 'hono';
import type { Db } from './database';
import { migrate } from './database';

declare module 'hono' {
  interface ContextVariableMap {
    userId: string;
  }
}

interface StoredReply {
  status: number;
  headers: string;
  body: string;
}

/**
 * A client that got no answer can't know whether the service has acted, and sends the request again
 * with the same `x-request-id`. It then gets the first reply, and nothing happens twice.
 */
export function answerResends(db: Db): MiddlewareHandler {
  migrate(db, 'replies', [
    `CREATE TABLE replies (
      key TEXT PRIMARY KEY, status INTEGER NOT NULL, headers TEXT NOT NULL, body TEXT NOT NULL,
      at INTEGER NOT NULL, user_id TEXT REFERENCES user(id) ON DELETE CASCADE
    ) STRICT;
    CREATE INDEX replies_at ON replies (at)`,
  ]);
  const find = db.prepare<[string], StoredReply>('SELECT status, headers, body FROM replies WHERE key = ?');
  const save = db.prepare(`
    INSERT OR IGNORE INTO replies VALUES (?, ?, ?, ?, ?, (SELECT id FROM user WHERE id = ?))`);
  const forget = db.prepare('DELETE FROM replies WHERE at < ?');
  const running = new Map<string, Promise<void>>();

  return async (c, next) => {
    const id = c.req.header('x-request-id');
    if (!id || c.req.method === 'GET') return next();
    const asker = c.req.header('authorization') ?? c.req.header('cookie') ?? '';
    const key = createHash('sha256')
      .update([id, c.req.method, c.req.path, asker].join('\n'))
      .digest('base64');

    while (running.has(key)) await running.get(key);
    const known = find.get(key);
    if (known) return new Response(known.body, { status: known.status, headers: JSON.parse(known.headers) });

    let done = () => {};
    running.set(key, new Promise((resolve) => (done = resolve)));
    try {
      await next();
      if (!c.res.ok) return;
      const now = Date.now();
      const body = await c.res.clone().text();
      const owner = c.get('userId') ?? signedInBy(body);
      save.run(key, c.res.status, JSON.stringify([...c.res.headers]), body, now, owner);
      forget.run(now - 24 * 60 * 60 * 1000);
    } finally {
      running.delete(key);
      done();
    }
  };
}

/** A reply to a sign-in belongs to its user, with whom it is deleted. */
function signedInBy(body: string): string | null {
  try {
    return JSON.parse(body)?.user?.id ?? null;
  } catch {
    return null;
  }
}
