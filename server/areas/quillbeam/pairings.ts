import { randomUUID } from 'node:crypto';
import { clock } from '../../../src/platform/clock';
import type { Db } from '../../core/database';

/** For how long a desktop's code can be scanned. */
const LASTS_MS = 10 * 60_000;

/** The codes that desktops show, to be confirmed by whoever scans them. */
export function pairings(db: Db) {
  const add = db.prepare('INSERT INTO desktop_pairings (session_id, shown_at) VALUES (?, ?)');
  const removeOld = db.prepare('DELETE FROM desktop_pairings WHERE shown_at < ?');
  const confirm = db.prepare(
    'UPDATE desktop_pairings SET is_confirmed = 1 WHERE session_id = ? AND shown_at >= ? AND NOT is_confirmed',
  );
  const find = db
    .prepare<[string], number>('SELECT is_confirmed FROM desktop_pairings WHERE session_id = ?')
    .pluck();
  return {
    begin(): string {
      const sessionId = randomUUID();
      removeOld.run(clock.now() - LASTS_MS);
      add.run(sessionId, clock.now());
      return sessionId;
    },
    /** Answers whether there was something to confirm. */
    confirm: (sessionId: string): boolean => confirm.run(sessionId, clock.now() - LASTS_MS).changes === 1,
    isConfirmed: (sessionId: string): boolean => find.get(sessionId) === 1,
  };
}
