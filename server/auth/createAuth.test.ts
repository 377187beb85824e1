import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { type TestServer, testServer } from '../testServer';

const AUTH = '/api/v2/auth';
let server: TestServer;

before(async () => {
  server = await testServer();
});
after(() => server.close());

const sendCode = (email: string) =>
  server.ask('POST', `${AUTH}/email-otp/send-verification-otp`, { email, type: 'sign-in' });

const enter = (email: string, otp: string, headers = {}) =>
  server.ask('POST', `${AUTH}/sign-in/email-otp`, { email, otp }, { headers });

const signUp = async (email: string, password = 'a good password') =>
  server.ask('POST', `${AUTH}/sign-up/email`, { email, password, name: 'Ann', timezone: 'Asia/Tokyo' });

const sessionUser = async (token: string) =>
  (await server.ask('GET', `${AUTH}/get-session`, undefined, { token })).body?.user;

test('a mailed code makes the account, with the language and time zone of the device', async () => {
  await sendCode('new@x.co');
  const code = (await server.lastMail('new@x.co'))?.code ?? '';
  assert.match(code, /^\d{6}$/);
  const { body, headers } = await enter('new@x.co', code, {
    'x-corvanta-locale': 'ja',
    'x-corvanta-timezone': 'Asia/Tokyo',
  });
  assert.equal(body.user.preferredLanguage, 'ja');
  assert.equal(body.user.timezone, 'Asia/Tokyo');
  assert.equal(body.user.onboardingCompleted, false);
  assert.equal((await sessionUser(headers.get('set-auth-token') ?? '')).email, 'new@x.co');
  assert.equal((await enter('new@x.co', code)).body.code, 'OTP_EXPIRED', 'a code works once');
});

test('wrong codes are counted, and codes are sent three times a minute at most', async () => {
  await sendCode('guess@x.co');
  const code = (await server.lastMail('guess@x.co'))?.code;
  const wrong = code === '000000' ? '000001' : '000000';
  const answers = [];
  for (let i = 0; i < 7; i++) answers.push((await enter('guess@x.co', wrong)).body.code);
  assert.deepEqual(answers, [...Array(5).fill('INVALID_OTP'), 'TOO_MANY_ATTEMPTS', 'OTP_EXPIRED']);

  assert.deepEqual(
    [
      (await sendCode('guess@x.co')).status,
      (await sendCode('guess@x.co')).status,
      (await sendCode('Guess@x.co')).status,
    ],
    [200, 200, 429],
  );
});

test('a refused password says whether the account or the password is wrong', async () => {
  await signUp('pass@x.co');
  const signIn = (email: string, password: string) =>
    server.ask('POST', `${AUTH}/sign-in/email`, { email, password, rememberMe: true });
  assert.match((await signIn('nobody@x.co', 'whatever')).body.message, /用户未注册/);
  assert.match((await signIn('pass@x.co', 'whatever')).body.message, /密码错误/);
  assert.equal((await signIn('Pass@X.co', 'a good password')).body.user.timezone, 'Asia/Tokyo');
});

test('phones get a cookie, browsers only a token', async () => {
  const { headers: phone } = await signUp('phone@x.co');
  assert.match(phone.get('set-cookie') ?? '', /session_token=/);
  const { headers: browser } = await server.ask(
    'POST',
    `${AUTH}/sign-in/email`,
    { email: 'phone@x.co', password: 'a good password' },
    { headers: { origin: server.url } },
  );
  assert.equal(browser.get('set-cookie'), null);
  assert.ok(browser.get('set-auth-token'));
});

test('a changed password ends the other sessions and keeps this one', async () => {
  const here = (await signUp('change@x.co')).headers.get('set-auth-token') ?? '';
  const signIn = await server.ask('POST', `${AUTH}/sign-in/email`, {
    email: 'change@x.co',
    password: 'a good password',
  });
  const other = signIn.headers.get('set-auth-token') ?? '';
  const change = (currentPassword: string, token = here) =>
    server.ask(
      'POST',
      `${AUTH}/change-password`,
      { currentPassword, newPassword: 'another password', revokeOtherSessions: true },
      { token },
    );
  await server.ask('PUT', '/api/auth/profile', { pushToken: 'this phone' }, { token: here });
  const { token: withoutPassword } = await server.seed();
  assert.equal((await change('any', withoutPassword)).body.code, 'CREDENTIAL_ACCOUNT_NOT_FOUND');
  assert.match((await change('not it')).body.message, /current password|incorrect/);
  const renewed = (await change('a good password')).headers.get('set-auth-token') ?? '';
  assert.equal((await sessionUser(renewed)).pushToken, 'this phone');
  assert.equal(await sessionUser(other), undefined);
});

test('a confirmed address changes only through links to the old and the new one', async () => {
  const { token, email } = await server.seed();
  const change = (newEmail: string, callbackURL = `${server.url}/email-updated`) =>
    server.ask('POST', `${AUTH}/change-email`, { newEmail, callbackURL }, { token });
  const taken = await server.seed();
  assert.match((await change(taken.email)).body.message, /already/);
  assert.equal((await change('moved@x.co', 'https://evil.example/')).status, 403);

  assert.equal((await change('moved@x.co')).status, 200);
  const open = async (to: string) => {
    const answer = await fetch((await server.lastMail(to))?.link ?? '', { redirect: 'manual' });
    return answer.headers.get('location');
  };
  assert.match((await open(email)) ?? '', /email-updated$/);
  assert.equal((await sessionUser(token)).email, email);
  await open('moved@x.co');
  assert.equal((await sessionUser(token)).email, 'moved@x.co');
});

test('Google sign-in takes tokens of the test issuer and no others', async () => {
  const { body } = await server.ask('POST', '/google-accounts', { email: 'g@gmail.example', name: 'Gia' });
  const signIn = (token: string) =>
    server.ask('POST', `${AUTH}/sign-in/social`, { provider: 'google', idToken: { token } });
  const { user } = (await signIn(body.idToken)).body;
  assert.deepEqual([user.email, user.nickname, user.timezone], ['g@gmail.example', 'Gia', null]);

  const [head, , signature] = body.idToken.split('.');
  const claims = {
    iss: 'corvanta-test-issuer',
    aud: 'corvanta-local',
    sub: 'x',
    email: 'victim@x.co',
    exp: 9e9,
    iat: 1,
  };
  const forged = [head, Buffer.from(JSON.stringify(claims)).toString('base64url'), signature].join('.');
  assert.equal((await signIn(forged)).status, 401);
});

test('signing out ends the session, and a session outlives a restart', async (t) => {
  const first = await testServer();
  const kept = await first.seed();
  const ended = await first.seed();
  assert.equal((await first.ask('POST', `${AUTH}/sign-out`, {}, { token: ended.token })).status, 200);
  await first.close();

  const second = await testServer({ dataDir: first.dataDir });
  t.after(() => second.close());
  const read = async (token: string) => second.ask('GET', '/api/auth/profile', undefined, { token });
  assert.equal((await read(kept.token)).body.data.id, kept.id);
  assert.equal((await read(ended.token)).status, 401);
  assert.equal((await second.ask('POST', `${AUTH}/sign-out`, {}, { token: ended.token })).status, 200);
});
