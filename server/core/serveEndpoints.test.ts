import assert from 'node:assert/strict';
import { once } from 'node:events';
import { request } from 'node:http';
import { after, before, test } from 'node:test';
import { z } from 'zod';
import { pushes } from '../../src/domain/socket/protocol';
import { type TestServer, testServer } from '../testServer';
import type { Area } from './area';
import { openDatabase } from './database';
import { endpoint, refuse } from './endpoint';
import { NotYet } from './notYet';

const ENDINGS = ['thrown', 'returned', 'broken', 'unwritable', 'answered'] as const;

let isFirstVisit = true;
/** Comes when somebody else was answered. */
let others: Promise<unknown> | null = null;

/** Writes, tells the devices, and then ends in one way or another. */
const trials: Area = {
  name: 'trials',
  migrations: [
    'CREATE TABLE trials (ending TEXT NOT NULL) STRICT; CREATE TABLE visits (by TEXT NOT NULL) STRICT',
  ],
  endpoints: ({ db, settings }) => [
    endpoint({
      method: 'GET',
      path: '/api/trials/visits',
      handle() {
        const visits = db.prepare("SELECT count(*) FROM visits WHERE by = 'us'").pluck().get();
        // Another instance on the same data, which is done while this one is still at work.
        const other = openDatabase(settings.dataDir);
        if (isFirstVisit) other.exec("INSERT INTO visits VALUES ('others')");
        other.close();
        isFirstVisit = false;
        db.exec("INSERT INTO visits VALUES ('us')");
        return visits;
      },
    }),
    endpoint({
      method: 'GET',
      path: '/api/trials',
      auth: 'none',
      handle: () => db.prepare('SELECT ending FROM trials').pluck().all(),
    }),
    endpoint({
      method: 'POST',
      path: '/api/trials/:ending',
      params: z.object({ ending: z.enum([...ENDINGS, 'unready']) }),
      handle({ params: { ending }, push }) {
        db.prepare('INSERT INTO trials VALUES (?)').run(ending);
        push(pushes.settingsUpdate, { payload: { settings: { launchTab: ending } } });
        if (ending === 'thrown') throw refuse(400, 'No');
        if (ending === 'returned') return refuse(400, 'No');
        if (ending === 'broken') throw new Error('Oh');
        if (others && ending === 'unready') {
          const ready = others;
          others = null;
          throw new NotYet(() => ready);
        }
        return ending === 'unwritable' ? 1n : ending;
      },
    }),
  ],
};

let server: TestServer;
let token: string;

before(async () => {
  server = await testServer({}, [trials]);
  token = (await server.seed()).token;
});
after(() => server.close());

test('every refusal comes in the envelope', async () => {
  const { id } = (await server.ask('POST', '/api/projects', { title: 'Garden' }, { token })).body.data;
  const date = '2026-02-30';
  const cases: [method: string, path: string, body: unknown, token: string, status: number, error: RegExp][] =
    [
      ['GET', '/api/auth/profile', undefined, '', 401, /UNAUTHORIZED/],
      ['GET', '/api/auth/profile', undefined, 'made.up', 401, /UNAUTHORIZED/],
      ['GET', '/api/nothing-here', undefined, token, 404, /NOT_FOUND/],
      ['PUT', '/api/auth/profile', '{"nickname":', token, 400, /not JSON/],
      ['PUT', '/api/auth/profile', '[]', token, 400, /./],
      ['PUT', '/api/auth/profile/day-start', { dayStartMinute: 1440 }, token, 400, /dayStartMinute/],
      ['PUT', '/api/auth/profile', { timezone: 'Mars/Olympus' }, token, 400, /timezone/],
      ['POST', `/api/projects/${id}/milestones`, { title: 5 }, token, 400, /title/],
      ['POST', '/api/health/water', { amountMl: 250, date, clientId: 'cup' }, token, 400, /date/],
      ['POST', '/api/health/mood', { score: 3, classification: 'neutral', date }, token, 400, /date/],
      ['POST', '/api/client-error-logs', { platform: 'x'.repeat(2e6) }, '', 413, /too large/],
      ['POST', '/quillbeam-desktop/token', 'x'.repeat(13e6), '', 413, /too large/],
      ['POST', '/api/client-error-logs', `${'['.repeat(1e5)}${']'.repeat(1e5)}`, '', 400, /too deep/],
      ['PUT', '/api/auth/profile', `[${'0,'.repeat(2e5)}0]`, token, 400, /too many parts/],
    ];
  for (const [method, path, body, sent, status, error] of cases) {
    const answer = await server.ask(method, path, body, { token: sent });
    assert.equal(answer.status, status, `${method} ${path}`);
    assert.deepEqual([answer.body.success, answer.body.data], [false, null]);
    assert.match(answer.body.error, error);
  }
});

test('a request sent again after its answer was lost happens once', async () => {
  const sendCode = (id: string) =>
    server.ask('POST', '/api/auth/account/send-delete-code', undefined, {
      token,
      headers: { 'x-request-id': id },
    });
  await server.ask('POST', '/test/faults', { kind: 'lose' });
  await assert.rejects(sendCode('one'));
  // A second run would be refused, because a code was mailed within the minute.
  assert.deepEqual((await sendCode('one')).body, { success: true, data: null });
  assert.equal((await sendCode('two')).status, 429);

  const other = await server.seed();
  const asOther = { token: other.token, headers: { 'x-request-id': 'one' } };
  await server.ask('POST', '/api/auth/account/send-delete-code', undefined, asOther);
  assert.ok((await server.lastMail(other.email))?.code, 'an id counts for the one who sent it');
});

test('two copies of a request at the same time happen once', async () => {
  const { token, email } = await server.seed();
  const send = () =>
    server.ask('POST', '/api/auth/account/send-delete-code', undefined, {
      token,
      headers: { 'x-request-id': 'twin' },
    });
  assert.deepEqual(
    (await Promise.all([send(), send()])).map(({ status }) => status),
    [200, 200],
  );
  assert.equal((await server.ask('GET', `/test/mails?to=${email}`)).body.length, 1);
});

test('a write happens once for its user, at whichever instance and after whichever sign-in it comes again', async (t) => {
  const { token, email } = await server.seed();
  const second = await testServer({ dataDir: server.dataDir });
  t.after(() => second.close());
  const write = async (at: TestServer, content: string, by = token) =>
    at.ask(
      'POST',
      '/api/comments',
      { subject: 'Day', content },
      { token: by, headers: { 'x-request-id': 'n' } },
    );

  const [one, two] = await Promise.all([write(server, 'A note'), write(second, 'A note')]);
  const later = await server.seed('empty', email);
  const three = await write(server, 'A note', later.token);
  assert.deepEqual([two.body, three.body], [one.body, one.body]);
  assert.notEqual((await write(server, 'Another note')).body.data.id, one.body.data.id);
  const { data } = (await server.ask('GET', '/api/comments', undefined, { token })).body;
  assert.equal(data.length, 2);

  await server.ask('POST', '/api/v2/auth/sign-out', {}, { token });
  assert.equal((await write(server, 'A note')).status, 401);
});

test('a request whose body arrives after the sign-out writes nothing', async () => {
  const { token } = await server.seed();
  const [start, end] = ['{"subject":"Day",', '"content":"Late"}'];
  // Of a body without a known length the service first waits for the end.
  const late = request(`${server.url}/api/comments`, {
    method: 'POST',
    headers: { authorization: `Bearer ${token}`, 'content-length': start.length + end.length },
  });
  const answer = once(late, 'response');
  await new Promise((resolve) => late.write(start, resolve));
  // Once this later request has its answer, the first has passed its check of the session too.
  await server.ask('GET', '/api/comments', undefined, { token });
  await server.ask('POST', '/api/v2/auth/sign-out', {}, { token });
  late.end(end);
  const [{ statusCode }] = await answer;
  assert.equal(statusCode, 401);
});

test('what is refused or can’t be answered leaves no write and tells no device', async (t) => {
  const { token } = await server.seed();
  const socket = await (await server.device({ token })).connect();
  t.after(() => socket.disconnect());
  const heard: unknown[] = [];
  const told = new Promise<void>((resolve) =>
    socket.on(pushes.settingsUpdate, ({ payload }) => {
      heard.push(payload.settings);
      if (payload.settings.launchTab === 'answered') resolve();
    }),
  );
  const statuses = [];
  for (const ending of ENDINGS) {
    const headers = { 'x-request-id': ending };
    statuses.push((await server.ask('POST', `/api/trials/${ending}`, {}, { token, headers })).status);
  }
  await told;
  assert.deepEqual(statuses, [400, 400, 500, 500, 200]);
  assert.deepEqual(heard, [{ launchTab: 'answered' }]);
  const { body } = await server.ask('GET', '/api/trials');
  assert.deepEqual(body.data, ['returned', 'answered'], 'a returned refusal keeps its writes');
});

test('a question that writes is answered though another instance writes at the same time', async () => {
  for (const visits of [0, 1]) {
    const { status, body } = await server.ask('GET', '/api/trials/visits', undefined, { token });
    assert.deepEqual([status, body.data], [200, visits]);
  }
});

test('whoever waits for something to get ready keeps nobody else waiting, and gets it once', async (t) => {
  const written = async () => (await server.ask('GET', '/api/trials')).body.data;
  const device = await server.device({ token });
  const told: string[] = [];
  (await device.connect()).on(pushes.settingsUpdate, ({ payload }) => told.push(payload.settings.launchTab));
  const before = await written();
  let tellOthers = (_: unknown) => {};
  others = new Promise((resolve) => {
    tellOthers = resolve;
  });
  const answer = device.ask('POST', 'trials/unready');
  while (others) await new Promise(setImmediate);
  t.after(tellOthers);
  await device.ask('POST', 'trials/answered');
  assert.deepEqual(await written(), [...before, 'answered']);
  tellOthers(null);
  assert.equal(await answer, 'unready');
  assert.deepEqual(await written(), [...before, 'answered', 'unready']);
  await device.ask('GET', 'tasks');
  assert.deepEqual(told, ['answered', 'unready']);
});

test('only known pages may call the service from a browser', async () => {
  const preflight = async (origin: string) => {
    const { headers } = await server.ask('OPTIONS', '/api/auth/profile', undefined, {
      headers: {
        origin,
        'access-control-request-method': 'PUT',
        'access-control-request-headers': 'x-client-id,x-request-id',
      },
    });
    return [headers.get('access-control-allow-origin'), headers.get('access-control-allow-headers')];
  };
  assert.deepEqual(await preflight('http://localhost:8081'), [
    'http://localhost:8081',
    'x-client-id,x-request-id',
  ]);
  assert.equal((await preflight('https://evil.example'))[0], null);
});

test('a refusal speaks the language of the app that asks', async () => {
  const cases: [language: string, error: string][] = [
    ['de', 'Das gibt es nicht mehr'],
    ['zh-HK', '這裡的內容已經不存在了'],
    ['fr-CA,fr;q=0.9', 'Cela n’existe plus'],
    ['pt', 'This was not found'],
  ];
  for (const [language, error] of cases) {
    const headers = { 'accept-language': language };
    const { body } = await server.ask('GET', '/api/tasks/999999', undefined, { token, headers });
    assert.equal(body.error, error);
  }
  const askForCode = () =>
    server.ask(
      'POST',
      '/api/auth/account/send-delete-code',
      {},
      { token, headers: { 'accept-language': 'it' } },
    );
  await askForCode();
  assert.match((await askForCode()).body.error, /^Attendi \d+ secondi/);
});
