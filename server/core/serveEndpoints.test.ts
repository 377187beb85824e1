import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { type TestServer, testServer } from '../testServer';

let server: TestServer;
let token: string;

before(async () => {
  server = await testServer();
  token = (await server.seed()).token;
});
after(() => server.close());

test('every refusal comes in the envelope', async () => {
  const cases: [method: string, path: string, body: unknown, token: string, status: number, error: RegExp][] =
    [
      ['GET', '/api/auth/profile', undefined, '', 401, /UNAUTHORIZED/],
      ['GET', '/api/auth/profile', undefined, 'made.up', 401, /UNAUTHORIZED/],
      ['GET', '/api/nothing-here', undefined, token, 404, /NOT_FOUND/],
      ['PUT', '/api/auth/profile', '{"nickname":', token, 400, /not JSON/],
      ['PUT', '/api/auth/profile', '[]', token, 400, /./],
      ['PUT', '/api/auth/profile/day-start', { dayStartMinute: 1440 }, token, 400, /dayStartMinute/],
      ['PUT', '/api/auth/profile', { timezone: 'Mars/Olympus' }, token, 400, /timezone/],
      ['POST', '/api/client-error-logs', { platform: 'x'.repeat(13e6) }, '', 413, /too large/],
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
