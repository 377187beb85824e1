import assert from 'node:assert/strict';
import { test } from 'node:test';
import Database from 'better-sqlite3';
import { z } from 'zod';
import { changesOf } from './input';
import { recordPusher } from './recordEndpoints';
import type { PushCall } from './recordSync';
import { asRecordTable, DELETED_RECORDS, recordTable } from './recordTables';
import { simpleRecords } from './simpleRecords';

test('an older table keeps its records and what refers to them, and tells devices of each change', () => {
  const db = openDatabase();
  db.exec(`
    CREATE TABLE shelves (id INTEGER PRIMARY KEY AUTOINCREMENT, user_id TEXT NOT NULL, title TEXT NOT NULL, rows TEXT) STRICT;
    CREATE TABLE things (shelf_id INTEGER REFERENCES shelves(id) ON DELETE CASCADE) STRICT;
    INSERT INTO shelves VALUES (7, 'ann', 'Cellar', '[1,2]'); INSERT INTO things VALUES (7)`);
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

test('records are their user’s alone under each of their names, are made once, and tell of each change', () => {
  const db = openDatabase();
  db.exec(recordTable('books'));
  const input = z.object({ name: z.string() });
  const books = simpleRecords({ db }, { table: 'books', input, changes: changesOf(input) });
  const names = (userId: string) => books.list(userId).map(({ fields }) => fields.name);
  const emma = books.create('ann', { name: 'Emma', clientId: '5_a' });
  assert.equal(books.create('ann', { name: 'Emma', clientId: '5_a' }).id, emma.id);
  for (const name of [emma.id, '5_a']) assert.equal(books.find('bob', name), null);
  books.remove(emma);
  for (const name of [emma.id, '5_a']) assert.equal(books.deletedId('bob', name), undefined);
  // The answer was lost, and the record has gone since.
  assert.throws(() => books.create('ann', { name: 'Emma', clientId: '5_a' }));

  // The clock of the device that made it is ahead.
  const dune = books.create('ann', { name: 'Dun', clientUpdatedAt: Date.now() + 60_000 });
  books.update(dune, { name: 'Dune' });
  assert.equal(books.list('ann', dune.storedAt + 1).length, 1);
  books.create('bob', { name: 'Ulysses', clientId: '5_a' });
  assert.deepEqual([names('ann'), names('bob')], [['Dune'], ['Ulysses']]);
});

function openDatabase() {
  const db = new Database(':memory:');
  db.pragma('foreign_keys = ON');
  db.exec(`
    CREATE TABLE user (id TEXT PRIMARY KEY) STRICT; INSERT INTO user VALUES ('ann'), ('bob');
    CREATE TABLE change_clock (now INTEGER NOT NULL) STRICT; INSERT INTO change_clock VALUES (0)`);
  db.exec(DELETED_RECORDS);
  return db;
}
