import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { QUILLBEAM_DESKTOP_PATH } from '../../src/domain/quillbeam/desktopPath';
import { type TestServer, testServer } from '../testServer';

let server: TestServer;

before(async () => {
  server = await testServer();
});
after(() => server.close());

async function user(scene: 'empty' | 'everyday' = 'empty') {
  const { token } = await server.seed(scene);
  return async (method: string, path: string, body?: object) =>
    (await server.ask(method, `/api/${path}`, body, { token })).body;
}

test('a second desktop leaves the first one linked, and a code ends after ten minutes', async () => {
  const ask = await user();
  const scan = async (afterMinutes = 0) => {
    const page: string = (await server.ask('GET', QUILLBEAM_DESKTOP_PATH)).body;
    await server.ask('PUT', '/test/clock', { now: Date.now() + afterMinutes * 60_000 });
    return ask('POST', 'devices/pairing/confirm', { sessionId: page.match(/[\da-f-]{36}/)?.[0] });
  };
  const first = await scan();
  assert.deepEqual((await scan()).data, first.data);
  assert.equal((await scan(11)).success, false);
  await server.ask('PUT', '/test/clock', { now: Date.now() });
});

test('the code on the desktop links it once, and a new token ends the last', async () => {
  const ask = await user();
  assert.deepEqual((await ask('GET', 'desktop-queue/health')).data.online, false);
  assert.equal((await ask('POST', 'desktop-queue/send', { prompt: 'Hello' })).success, false);

  const page: string = (await server.ask('GET', QUILLBEAM_DESKTOP_PATH)).body;
  const sessionId = page.match(/[\da-f-]{36}/)?.[0];
  const isLinked = async () =>
    (await server.ask('GET', `${QUILLBEAM_DESKTOP_PATH}/${sessionId}`)).body.isLinked;
  assert.equal(await isLinked(), false);
  const { data } = await ask('POST', 'devices/pairing/confirm', { sessionId });
  assert.deepEqual(data, (await ask('GET', 'devices/desktop-token')).data);
  assert.equal(await isLinked(), true);
  assert.equal((await ask('POST', 'devices/pairing/confirm', { sessionId })).success, false);

  await ask('POST', 'devices/generate-user-token');
  const paste = await server.ask('POST', `${QUILLBEAM_DESKTOP_PATH}/token`, data.token);
  assert.equal(paste.body.isLinked, false);
});

test('the bot goes on step by step to its end, and fails where it can’t work', async () => {
  const ask = await user();
  await ask('POST', 'devices/generate-user-token');
  const send = async (body: object) => (await ask('POST', 'desktop-queue/send', body)).data.id;
  const id = await send({ prompt: 'Plan the week', workDir: null });
  const lost = await send({ prompt: 'Plan the week', workDir: '/nowhere' });
  const after = async (item: number, ms: number) => {
    await server.ask('PUT', '/test/clock', { now: Date.now() + ms });
    return (await ask('GET', `desktop-queue/status/${item}`)).data;
  };
  const [early, late, end] = [await after(id, 1600), await after(id, 3000), await after(id, 60_000)];
  assert.equal(early.status, 'processing');
  assert.deepEqual(late.progressSteps.slice(0, early.progressSteps.length), early.progressSteps);
  assert(late.progressSteps.length > early.progressSteps.length);
  assert.match(end.progressSteps.join('\n'), /^\[context\] 12% remaining$/m);
  assert.deepEqual([end.status, /Plan the week/.test(end.response)], ['completed', true]);
  const { status, errorMessage } = await after(lost, 60_000);
  assert.deepEqual([status, errorMessage], ['failed', 'There is no directory /nowhere']);
  await server.ask('PUT', '/test/clock', { now: Date.now() });
});

test('each conversation has its own history, which comes in pages, the newest first, and names it', async () => {
  const ask = await user('everyday');
  const { conversations } = (await ask('GET', 'conversations?source=quillbeam')).data;
  const page = async (query: string) => (await ask('GET', `desktop-queue/history?limit=2&${query}`)).data;
  const of = `conversationId=${conversations[0].id}`;
  const first = await page(of);
  const second = await page(`${of}&cursor=${first.pagination.nextCursor}`);
  assert.deepEqual(
    [first.pagination.hasMore, second.pagination],
    [true, { hasMore: false, nextCursor: null }],
  );
  const ids = [...first.items, ...second.items].map(({ id }: { id: number }) => id);
  assert.deepEqual(
    ids,
    [...ids].sort((a: number, b: number) => b - a),
  );
  assert.equal(ids.length, 3);
  assert.deepEqual((await page('')).items, []);

  const titled = await ask('POST', `conversations/${conversations[0].id}/generate-title`);
  assert.match(titled.data.title, /^Make a list/);
});
