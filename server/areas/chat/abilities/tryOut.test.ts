import assert from 'node:assert/strict';
import { test } from 'node:test';
import Database from 'better-sqlite3';
import type { Service } from '../../../core/area';
import { changeClock } from '../../../core/changeClock';
import { setClock } from '../../../core/setClock';
import type { Said } from '../assistantTypes';
import { tryOut } from './tryOut';

test('of an attempt that came to nothing neither records nor news stay, and its stamp is given to no other change', (t) => {
  t.after(() => setClock(Date.now()));
  setClock(1000);
  const db = new Database(':memory:');
  db.exec(`
    CREATE TABLE change_clock (now INTEGER NOT NULL) STRICT; INSERT INTO change_clock VALUES (0);
    CREATE TABLE notes (text TEXT) STRICT`);
  const tick = changeClock(db);
  const news: string[] = [];
  const said = { push: (event: string) => news.push(event) } as unknown as Said;
  const attempt = tryOut({ db } as Service);
  const stamps: number[] = [];
  const note = (text: string, isMeant: boolean) =>
    attempt(said, ({ push }) => {
      stamps.push(tick());
      db.prepare('INSERT INTO notes VALUES (?)').run(text);
      push(text as never, {} as never);
      return isMeant || null;
    });

  note('dropped', false);
  note('kept', true);
  assert.deepEqual([db.prepare('SELECT text FROM notes').pluck().all(), news], [['kept'], ['kept']]);
  const [dropped = 0, kept = 0] = stamps;
  assert.ok(kept > dropped);
  // What only looked moves no stamp, so that all that was read before still holds.
  attempt(said, () => null);
  assert.equal(db.prepare('SELECT now FROM change_clock').pluck().get(), kept);
});
