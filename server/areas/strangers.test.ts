import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { z } from 'zod';
import type { Endpoint } from '../core/endpoint';
import { type TestServer, testServer } from '../testServer';
import { areas } from '.';

let server: TestServer;

before(async () => {
  server = await testServer();
});
after(() => server.close());

test('whatever somebody asks, no answer depends on what belongs to others', async () => {
  const ann = await server.seed('everyday');
  const bob = await server.seed();
  // Some questions make what they ask for.
  for (const own of ['main', 'feedback', 'dm/official'])
    await server.ask('GET', `/api/conversations/${own}`, undefined, bob);
  await useTheApp(ann);
  assert.deepEqual(emptyTables(), [], 'the scene "everyday" needs something in every table of an area');

  const questions = areas
    .flatMap((area) => area.endpoints?.(server.service) ?? [])
    .filter(({ method }) => method === 'GET')
    .map((endpoint) => questionsTo(endpoint, storedIds()));
  const answersToBob = async () => {
    const answers: Record<string, string> = {};
    for (const paths of questions) {
      const given = await Promise.all(paths.map((path) => server.ask('GET', path, undefined, bob)));
      assert.ok(
        given.some(({ status }) => status !== 400),
        `no question gets past the checks of ${paths[0]}`,
      );
      for (const [at, { status, body }] of given.entries()) {
        answers[paths[at] ?? ''] = `${status} ${JSON.stringify(body).replace(TIMES, 'a time')}`;
      }
    }
    return answers;
  };
  const besideAnn = await answersToBob();
  server.service.db.prepare('DELETE FROM user WHERE id = ?').run(ann.id);
  assert.deepEqual(besideAnn, await answersToBob());
});

const TIMES = /\d{4}-\d\d-\d\dT[\d:.]+Z|\b\d{13}\b/g;

/** Leaves what no scene can: the traces of a device that writes. */
async function useTheApp(user: { token: string }): Promise<void> {
  const { data: task } = (await server.ask('POST', '/api/tasks', { title: 'Never mind' }, user)).body;
  const clientUpdatedAt = new Date().toISOString();
  const deletion = { id: 'op', type: 'delete', entity: 'task', entityId: `${task.id}`, clientUpdatedAt };
  await server.ask('POST', '/api/sync/push', { operations: [deletion] }, user);
  const { data: habit } = (await server.ask('POST', '/api/habits', { title: 'Never mind' }, user)).body;
  await server.ask('POST', `/api/habits/${habit.id}/log`, { opId: 'tap' }, user);
  await server.ask('DELETE', `/api/habits/${habit.id}`, undefined, user);
  await server.ask('POST', '/api/ai/chat', { message: 'Hello', clientMessageId: 'temp-1' }, user);
  await server.ask('DELETE', '/api/ai/chat/messages/temp-1', undefined, user);
  await server.ask('POST', '/api/auth/account/send-delete-code', {}, user);
  await server.ask('POST', '/api/attribution', { platform: 'android', capturedAt: clientUpdatedAt }, user);
}

/** The tables whose records belong to somebody. */
function ownedTables(): string[] {
  const made = areas.flatMap(({ migrations = [] }) => [...migrations.join().matchAll(/CREATE TABLE (\w+)/g)]);
  const { db } = server.service;
  return made.flatMap(([, table = '']) =>
    (db.pragma(`foreign_key_list(${table})`) as unknown[]).length > 0 ? table : [],
  );
}

const emptyTables = () =>
  ownedTables().filter((table) => !server.service.db.prepare(`SELECT 1 FROM ${table}`).get());

/** The ids in one record of each kind, told apart by the columns that are set. */
function storedIds(): string[] {
  const ids = new Set<string>();
  for (const table of ownedTables()) {
    const rows = server.service.db.prepare<[], Record<string, unknown>>(`SELECT * FROM ${table}`).all();
    const kinds = new Map(rows.map((row) => [Object.values(row).map(Boolean).join(), row]));
    for (const [column, value] of [...kinds.values()].flatMap(Object.entries)) {
      if (/(^|_)id$/.test(column) && value !== null) ids.add(String(value));
    }
  }
  return [...ids];
}

/** An endpoint's addresses: the plain one, and with each id wherever it takes one. */
function questionsTo({ path, query }: Endpoint, ids: string[]): string[] {
  const fields = Object.entries(query instanceof z.ZodObject ? query.shape : {}) as [string, z.ZodType][];
  const needed = new URLSearchParams();
  for (const [name, field] of fields) {
    const value = field.safeParse(undefined).success
      ? undefined
      : SAMPLES.find((text) => field.safeParse(text).success);
    if (value) needed.set(name, value);
  }
  const paths = path.includes(':') ? ids.map((id) => path.replace(/:\w+/g, encodeURIComponent(id))) : [path];
  const idFields = fields.filter(([name]) => /id$/i.test(name));
  return paths.flatMap((address) => [
    `${address}?${needed}`,
    ...idFields.flatMap(([name]) =>
      ids.map((id) => `${address}?${new URLSearchParams([...needed, [name, id]])}`),
    ),
  ]);
}

/** For what a query can't do without. */
const SAMPLES = ['1970-01-01T00:00:00Z', '2026-05-04', '1', 'en'];
