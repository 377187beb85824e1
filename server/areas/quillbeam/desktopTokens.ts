import { randomBytes } from 'node:crypto';
import { clock } from '../../../src/platform/clock';
import type { Db } from '../../core/database';

/** What links a user's desktop bot to their account. There is one for each; a new one ends the last. */
export function desktopTokens(db: Db) {
  const find = db.prepare<[string], string>('SELECT token FROM desktop_tokens WHERE user_id = ?').pluck();
  const put = db.prepare('INSERT OR REPLACE INTO desktop_tokens (user_id, token, made_at) VALUES (?, ?, ?)');
  const remove = db.prepare('DELETE FROM desktop_tokens WHERE user_id = ?');
  const findOwner = db
    .prepare<[string], string>('SELECT user_id FROM desktop_tokens WHERE token = ?')
    .pluck();
  return {
    find: (userId: string): string | null => find.get(userId) ?? null,
    renew(userId: string): string {
      const token = `qb_${randomBytes(24).toString('base64url')}`;
      put.run(userId, token, clock.now());
      return token;
    },
    forget: (userId: string) => remove.run(userId),
    isKnown: (token: string): boolean => findOwner.get(token) !== undefined,
  };
}
