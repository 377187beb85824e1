import { createHash } from 'node:crypto';
import { setTimeout as sleep } from 'node:timers/promises';
import type { Context } from 'hono';
import { clock } from '../../src/platform/clock';
import type { Db } from './database';
import { migrate, whenIdle } from './database';

export interface Answer {
  status: number;
  headers: [string, string][];
  body: string;
}

/**
 * A client that got no answer can't know whether the service has acted, and sends the request again
 * with the same `x-request-id`. It then gets the first answer, and nothing happens twice.
 */
export interface Replies {
  has(key: string | null): boolean;
  /** Runs in the caller's transaction, so that what `work` writes and its answer stand or fall together. */
  once(key: string | null, userId: string | undefined, work: () => Answer): Answer;
  /**
   * For work that takes its time and keeps transactions of its own. A copy of the request waits for the answer,
   * also at another instance on the same data. The key is asked again at the end, when the asker may be another.
   */
  onceSlowly(findKey: () => Promise<string | null>, work: () => Promise<Answer>): Promise<Answer>;
}

const KEPT_MS = 24 * 60 * 60_000;
/** No longer than the mailed code that a sign-in took. */
const SIGN_IN_KEPT_MS = 10 * 60_000;
/** After a crash a copy waits no longer for the answer. */
const LONGEST_WORK_MS = 30_000;
const AT_WORK = 0;

export function openReplies(db: Db): Replies {
  migrate(db, 'replies', [
    `CREATE TABLE replies (
      key TEXT PRIMARY KEY, status INTEGER NOT NULL, headers TEXT NOT NULL, body TEXT NOT NULL,
      at INTEGER NOT NULL, user_id TEXT REFERENCES user(id) ON DELETE CASCADE
    ) STRICT;
    CREATE INDEX replies_at ON replies (at)`,
    // An answer goes with its user, and one that carries a session with that.
    `DROP TABLE replies;
    CREATE TABLE replies (
      key TEXT PRIMARY KEY, status INTEGER NOT NULL, headers TEXT NOT NULL, body TEXT NOT NULL,
      kept_until INTEGER NOT NULL, user_id TEXT REFERENCES user(id) ON DELETE CASCADE,
      session_id TEXT REFERENCES session(id) ON DELETE CASCADE
    ) STRICT;
    CREATE INDEX replies_kept_until ON replies (kept_until);
    CREATE INDEX replies_of_user ON replies (user_id);
    CREATE INDEX replies_of_session ON replies (session_id)`,
  ]);
  const find = db.prepare<[string, number], Omit<Answer, 'headers'> & { headers: string }>(
    'SELECT status, headers, body FROM replies WHERE key = ? AND kept_until > ?',
  );
  const save = db.prepare(`
    INSERT OR REPLACE INTO replies VALUES (@key, @status, @headers, @body, @keptUntil,
      (SELECT id FROM user WHERE id = @userId), (SELECT id FROM session WHERE token = @token))`);
  const forgetOld = db.prepare('DELETE FROM replies WHERE kept_until <= ?');
  const giveUp = db.prepare(`DELETE FROM replies WHERE key = ? AND status = ${AT_WORK}`);

  function recall(key: string): Answer | undefined {
    const known = find.get(key, clock.now());
    if (!known) return;
    // Devices set their clocks by it: a late copy would put them back.
    const body = known.body.replace(/"serverNow":\d+/, () => `"serverNow":${clock.now()}`);
    return { ...known, body, headers: JSON.parse(known.headers) };
  }

  function keep(key: string, answer: Answer, keptMs: number, owner: { userId?: string; token?: string }) {
    const now = clock.now();
    forgetOld.run(now);
    const { userId = null, token = null } = owner;
    const headers = JSON.stringify(answer.headers);
    save.run({ ...answer, key, headers, keptUntil: now + keptMs, userId, token });
  }

  const begin = db.transaction((key: string) => {
    const known = recall(key);
    if (!known) keep(key, { status: AT_WORK, headers: [], body: '' }, LONGEST_WORK_MS, {});
    return known;
  });

  return {
    has: (key) => key !== null && !!recall(key),

    once(key, userId, work) {
      const known = key && recall(key);
      if (known) return known;
      const answer = work();
      if (key) keep(key, answer, KEPT_MS, { userId });
      return answer;
    },

    async onceSlowly(findKey, work) {
      let key: string | null;
      for (;;) {
        key = await findKey();
        if (!key) return work();
        await whenIdle(db);
        const known = begin.immediate(key);
        if (!known) break;
        if (known.status !== AT_WORK) return known;
        await sleep(50);
      }
      try {
        const answer = await work();
        const lastKey = answer.status < 400 ? await findKey() : null;
        await whenIdle(db);
        if (lastKey) keep(lastKey, answer, SIGN_IN_KEPT_MS, { token: sessionIn(answer) });
        return answer;
      } finally {
        await whenIdle(db);
        giveUp.run(key);
      }
    },
  };
}

/** Names a request by its id, what it asks and who asks; nobody else gets its answer, nor does another request. */
export function requestKey(c: Context, asker: string, body: string): string | null {
  const id = c.req.header('x-request-id');
  if (!id || c.req.method === 'GET') return null;
  const { pathname, search } = new URL(c.req.url);
  return createHash('sha256')
    .update([id, c.req.method, pathname + search, asker, body].join('\n'))
    .digest('base64');
}

function sessionIn({ body }: Answer): string | undefined {
  try {
    return JSON.parse(body)?.token ?? undefined;
  } catch {
    return undefined;
  }
}
