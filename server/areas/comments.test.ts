import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { type TestServer, testServer } from '../testServer';

let server: TestServer;

before(async () => {
  server = await testServer();
});
after(() => server.close());

test('notes keep what was finished, newest first, also when the task is gone', async () => {
  const { token } = await server.seed();
  const ask = (method: string, path: string, body?: unknown) =>
    server.ask(method, `/api/${path}`, body, { token });
  const task = (await ask('POST', 'tasks', { title: 'Paint the fence' })).body.data;
  const note = { taskId: task.id, habitId: null, subject: task.title, content: 'Took two hours' };
  const { data } = (await ask('POST', 'comments', note)).body;
  assert.deepEqual([data.content, data.task], ['Took two hours', { id: task.id, title: 'Paint the fence' }]);
  await ask('POST', 'comments', { ...note, taskId: null, content: 'Second' });

  const contents = async (query: string) =>
    (await ask('GET', `comments?${query}`)).body.data.map(({ content }: typeof note) => content);
  assert.deepEqual(await contents('limit=200'), ['Second', 'Took two hours']);
  assert.deepEqual(await contents(`taskId=${task.id}`), ['Took two hours']);

  await ask('DELETE', `tasks/${task.id}`);
  const [, old] = (await ask('GET', 'comments')).body.data;
  assert.deepEqual([old.taskId, old.task, old.subject], [null, null, 'Paint the fence']);
  assert.equal((await ask('POST', 'comments', note)).status, 404);
  assert.equal((await ask('POST', 'comments', { ...note, taskId: null, habitId: 3 })).status, 404);
});
