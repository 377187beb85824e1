import assert from 'node:assert/strict';
import { test } from 'node:test';
import Database from 'better-sqlite3';
import { z } from 'zod';
import { changesOf } from './input';
import { recordPusher } from './recordEndpoints';
import type { PushCall } from './recordSync';
import { asRecordTable, DELETED_RECORDS } from './recordTables';
import { simpleRecords } from './simpleRecords';

test('an older table keeps its records and what refers to them, and tells devices of each change', () => {
  const db = new Database(':memory:');
  db.pragma('foreign_keys = ON');
  db.exec(`
    CREATE TABLE user (id TEXT PRIMARY KEY) STRICT; INSERT INTO user VALUES ('ann');
    CREATE TABLE change_clock (now INTEGER NOT NULL) STRICT; INSERT INTO change_clock VALUES (0);
    CREATE TABLE shelves (id INTEGER PRIMARY KEY AUTOINCREMENT, user_id TEXT NOT NULL, title TEXT NOT NULL, rows TEXT) STRICT;
    CREATE TABLE things (shelf_id INTEGER REFERENCES shelves(id) ON DELETE CASCADE) STRICT;
    INSERT INTO shelves VALUES (7, 'ann', 'Cellar', '[1,2]'); INSERT INTO things VALUES (7)`);
  db.exec(DELETED_RECORDS);
  db.exec(asRecordTable('shelves', { name: 'title', rows: 'json(rows)' }, ['title', 'rows']));

  const input = z.object({ name: z.string(), rows: z.array(z.number()).default([]) });
  const count = db.prepare('SELECT count(*) FROM things WHERE shelf_id = ?').pluck();
  const news: unknown[] = [];
  const shelves = simpleRecords<z.output<typeof input>>(
    { db },
    {
      table: 'shelves',
      input,
      changes: changesOf(input),
      tell: ({ id }) => ({ things: count.get(id) }),
      announce: (_, event, { name }) => news.push([event, name]),
    },
  );
  const push = (type: 'create' | 'update' | 'delete', entityId: string, data = {}) =>
    recordPusher(shelves).apply({ user: { id: 'ann' } } as PushCall, {
      type,
      entityId,
      data,
      clientUpdatedAt: Date.now() + 1000,
    });
  push('update', '7', { name: 'Attic' });
  const { serverId } = push('create', '-5', { name: 'Hall', clientId: '5_a' });
  push('delete', `${serverId}`);
  // The answer was lost, and the record has gone since.
  assert.equal(push('create', '-5', { name: 'Hall', clientId: '5_a' }).serverId, serverId);

  const [attic, ...others] = shelves.list('ann').map(shelves.told);
  assert.deepEqual([attic, others], [{ ...attic, id: 7, name: 'Attic', rows: [1, 2], things: 1 }, []]);
  assert.deepEqual(news, [
    ['updated', 'Attic'],
    ['created', 'Hall'],
    ['deleted', 'Hall'],
  ]);
});
