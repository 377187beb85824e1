import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import type { SeededAccount } from '../core/scenes';
import { type TestServer, testServer } from '../testServer';

const EPOCH = new Date(0).toISOString();

let server: TestServer;

before(async () => {
  server = await testServer({ syncPageSize: 3 });
});
after(() => server.close());

/** One account's requests; they fail the test unless they are answered well. */
async function device(account?: SeededAccount) {
  const { token } = account ?? (await server.seed());
  const ask = async (method: string, path: string, body?: unknown) => {
    const answer = await server.ask(method, `/api/${path}`, body, { token });
    assert.equal(answer.status, 200, `${method} ${path}: ${answer.body.error}`);
    return answer.body.data;
  };
  return {
    ask,
    status: async (method: string, path: string, body?: unknown) =>
      (await server.ask(method, `/api/${path}`, body, { token })).status,
    add: (title: string, fields = {}) => ask('POST', 'tasks', { title, ...fields }),
    pull: async (since = EPOCH, cursor = '') => {
      const { serverTime, changes } = await ask(
        'GET',
        `sync/changes?since=${since}&taskPaging=1&types=tasks${cursor && `&taskCursor=${cursor}`}`,
      );
      return { serverTime, ...changes.tasks };
    },
    push: async (...operations: object[]) =>
      (
        await ask('POST', 'sync/push', {
          operations: operations.map((operation, i) => ({
            id: `op${i}`,
            entity: 'task',
            data: {},
            ...operation,
          })),
        })
      ).results,
  };
}

const titles = (tasks: { title: string }[]) => tasks.map(({ title }) => title);
const at = (time: string) => `2030-05-10T${time}:00.000Z`;

test('a task is created once, however often its creation arrives', async () => {
  const phone = await device();
  const body = { clientId: 'c1', clientUpdatedAt: at('10:00') };
  const first = await phone.add('Call the plumber', body);
  assert.equal((await phone.add('Call the plumber', body)).id, first.id);
  const create = {
    type: 'create',
    entityId: 'c1',
    clientUpdatedAt: at('10:00'),
    data: { title: 'x', ...body },
  };
  assert.equal((await phone.push(create)).op0.serverId, first.id);
  assert.deepEqual(titles((await phone.ask('GET', 'tasks')).tasks), ['Call the plumber']);
  assert.deepEqual(
    [first.clientId, first.status, first.isRecurrenceTemplate, first._count.subTasks, first.createdAt],
    ['c1', 'PENDING', false, 0, at('10:00')],
  );
});
