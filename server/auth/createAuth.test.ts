import assert from 'node:assert/strict';
import { type AddressInfo, createServer } from 'node:net';
import { after, before, test } from 'node:test';
import { setTimeout as sleep } from 'node:timers/promises';
import { PIXEL } from '../testPicture';
import { type TestServer, testServer } from '../testServer';

const AUTH = '/api/v2/auth';
let server: TestServer;

before(async () => {
  server = await testServer();
});
after(() => server.close());

const sendCode = (email: string, headers = {}) =>
  server.ask('POST', `${AUTH}/email-otp/send-verification-otp`, { email, type: 'sign-in' }, { headers });

const enter = (email: string, otp: string, headers = {}) =>
  server.ask('POST', `${AUTH}/sign-in/email-otp`, { email, otp }, { headers });

const signUp = async (email: string, password = 'a good password') =>
  server.ask('POST', `${AUTH}/sign-up/email`, { email, password, name: 'Ann', timezone: 'Asia/Tokyo' });

const googleProof = async (email: string) => {
  const { body } = await server.ask('POST', '/google-accounts', { email, name: 'Gia' });
  return { provider: 'google', idToken: { token: body.idToken } };
};

const sessionUser = async (token: string) =>
  (await server.ask('GET', `${AUTH}/get-session`, undefined, { token })).body?.user;

test('a mailed code makes the account, with the language and time zone of the device', async () => {
  await sendCode('new@x.co', { 'x-corvanta-locale': 'ja' });
  const { code = '', subject } = (await server.lastMail('new@x.co')) ?? {};
  assert.match(code, /^\d{6}$/);
  assert.equal(subject, 'ログイン用の認証コード');
  const { body, headers } = await enter('new@x.co', code, {
    'x-corvanta-locale': 'ja',
    'x-corvanta-timezone': 'Asia/Tokyo',
  });
  assert.equal(body.user.preferredLanguage, 'ja');
  assert.equal(body.user.timezone, 'Asia/Tokyo');
  assert.equal(body.user.onboardingCompleted, false);
  assert.equal((await sessionUser(headers.get('set-auth-token') ?? '')).email, 'new@x.co');
  assert.equal((await enter('new@x.co', code)).body.code, 'OTP_EXPIRED', 'a code works once');
  await sendCode('new@x.co', { 'x-corvanta-locale': 'de' });
  assert.equal((await server.lastMail('new@x.co'))?.subject, subject, 'on a borrowed device, too');
});

test('a code on its way stays good when another is asked for', async () => {
  await sendCode('slow@x.co');
  const code = (await server.lastMail('slow@x.co'))?.code ?? '';
  await sendCode('slow@x.co');
  assert.equal((await enter('slow@x.co', code)).status, 200);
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

test('a code is out of reach of guesses, however many are mailed and by whatever name one asks for them', async (t) => {
  const own = await testServer();
  t.after(() => own.close());
  const { email } = await own.seed();
  let now = Date.now();
  t.mock.method(Date, 'now', () => now);
  const ask = async (path: string, body: object) => (await own.ask('POST', `${AUTH}${path}`, body)).status;
  const asking = '/email-otp/request-password-reset';
  for (const path of ['/forget-password/email-otp', `${asking}/`, asking.toUpperCase(), `/${asking}`]) {
    assert.equal(await ask(path, { email }), 404, path);
  }
  const taken = { mails: 0, guesses: 0 };
  for (let minute = 0; minute < 60; minute++, now += 60_000) {
    for (let at = 0; at < 4; at++) if ((await ask(asking, { email })) === 200) taken.mails++;
    for (let at = 0; at < 6; at++) {
      const guess = { email, otp: 'no code', password: 'a new password' };
      if ((await ask('/email-otp/reset-password', guess)) !== 429) taken.guesses++;
    }
  }
  assert.deepEqual(taken, { mails: 30, guesses: 50 });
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

test('a repeated sign-in gets its first answer; one with another code or address never does', async (t) => {
  await sendCode('victim@x.co');
  const code = (await server.lastMail('victim@x.co'))?.code ?? '';
  const again = (email: string, otp: string) => enter(email, otp, { 'x-request-id': 'seen' });
  // The second comes while the first is still being worked on.
  const [first, twin] = await Promise.all([again('victim@x.co', code), again('victim@x.co', code)]);
  assert.deepEqual(twin.body, first.body);
  const token = first.headers.get('set-auth-token') ?? '';
  assert.deepEqual((await again('victim@x.co', code)).body, first.body);
  assert.equal((await again('victim@x.co', '000000')).status, 400);
  assert.equal((await again('stranger@x.co', code)).status, 400);

  const soon = Date.now() + 11 * 60_000;
  const time = t.mock.method(Date, 'now', () => soon);
  assert.equal(
    (await again('victim@x.co', code)).status,
    400,
    'a session is handed out for ten minutes at most',
  );
  time.mock.restore();

  await server.ask('POST', `${AUTH}/sign-out`, {}, { token });
  assert.equal((await again('victim@x.co', code)).status, 400, 'the answer goes with its session');
});

test('many passwords at once are all checked, and nobody is locked out by a stranger’s tries', async (t) => {
  const port = await freePort();
  const proxied = await testServer({ port, publicUrl: `http://localhost:${port}` });
  t.after(() => proxied.close());
  const email = 'ann@x.co';
  const password = 'a good password';
  await proxied.ask('POST', `${AUTH}/sign-up/email`, { email, password, name: 'Ann' });
  const signIn = async (from: string, tried: string) =>
    (
      await proxied.ask(
        'POST',
        `${AUTH}/sign-in/email`,
        { email, password: tried },
        { headers: { 'x-forwarded-for': `made up, ${from}` } },
      )
    ).status;
  const guesses = await Promise.all(Array.from({ length: 12 }, () => signIn('10.0.0.9', 'a guess')));
  assert.deepEqual(guesses.sort(), [...Array(10).fill(401), 429, 429]);
  assert.equal(await signIn('10.0.0.1', password), 200);
});

test('whoever signs up keeps nobody else waiting', async () => {
  const { token } = await server.seed();
  let signedUp = 0;
  const signUps = Array.from({ length: 12 }, async (_, at) => {
    assert.equal((await signUp(`one-of-many-${at}@x.co`)).status, 200);
    signedUp++;
  });
  await Promise.race(signUps);
  await server.ask('POST', '/api/comments', { subject: 'Day', content: 'A note' }, { token });
  assert.ok(signedUp < 9, `${signedUp} of 12 sign-ups went first`);
  await Promise.all(signUps);
});

async function freePort(): Promise<number> {
  const probe = createServer();
  await new Promise<void>((resolve) => probe.listen(0, '127.0.0.1', resolve));
  const { port } = probe.address() as AddressInfo;
  await new Promise((resolve) => probe.close(resolve));
  return port;
}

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
      { token, headers: { 'x-request-id': 'change' } },
    );
  await server.ask('PUT', '/api/auth/profile', { pushToken: 'this phone' }, { token: here });
  const { token: withoutPassword } = await server.seed();
  assert.equal((await change('any', withoutPassword)).body.code, 'CREDENTIAL_ACCOUNT_NOT_FOUND');
  assert.match((await change('not it')).body.message, /current password|incorrect/);
  const changed = await change('a good password');
  const renewed = changed.headers.get('set-auth-token') ?? '';
  assert.equal((await sessionUser(renewed)).pushToken, 'this phone');
  assert.deepEqual((await change('a good password')).body, changed.body, 'asked again after a lost answer');
  assert.equal(await sessionUser(other), undefined);
});

test('a password set by a mailed code ends the sessions of before', async () => {
  const email = 'reset@x.co';
  const token = (await signUp(email)).headers.get('set-auth-token') ?? '';
  await server.ask('POST', `${AUTH}/email-otp/request-password-reset`, { email });
  const otp = (await server.lastMail(email))?.code;
  const reset = { email, otp, password: 'a new password' };
  assert.equal((await server.ask('POST', `${AUTH}/email-otp/reset-password`, reset)).status, 200);
  assert.equal(await sessionUser(token), undefined);
  const signIn = await server.ask('POST', `${AUTH}/sign-in/email`, { email, password: reset.password });
  assert.equal(signIn.status, 200);
});

test('whoever signed up with another’s address keeps no way in once its owner comes', async () => {
  for (const [email, path] of [
    ['owner-1@x.co', 'sign-in/email-otp'],
    ['owner-2@x.co', 'email-otp/reset-password'],
    ['owner-3@x.co', 'sign-in/social'],
  ] as const) {
    const first = (await signUp(email)).headers.get('set-auth-token') ?? '';
    const { body: desktop } = await server.ask(
      'POST',
      '/api/devices/generate-user-token',
      {},
      { token: first },
    );
    assert.ok(desktop.data.token);
    if (path === 'sign-in/email-otp') await sendCode(email);
    else await server.ask('POST', `${AUTH}/email-otp/request-password-reset`, { email });
    const proof =
      path === 'sign-in/social'
        ? await googleProof(email)
        : { email, otp: (await server.lastMail(email))?.code, password: 'the owner’s own' };
    assert.equal((await server.ask('POST', `${AUTH}/${path}`, proof)).status, 200);
    assert.equal(await sessionUser(first), undefined);
    const password = 'a good password';
    assert.equal((await server.ask('POST', `${AUTH}/sign-in/email`, { email, password })).status, 401);
    await sendCode(email);
    const { headers } = await enter(email, (await server.lastMail(email))?.code ?? '');
    const token = headers.get('set-auth-token') ?? '';
    const link = await server.ask('GET', '/api/devices/has-desktop-token', undefined, { token });
    assert.deepEqual(link.body.data, { hasToken: false }, path);
  }
});

test('a user’s picture lies at the service, where nobody else learns who looks at it', async () => {
  const [ann, bob] = [await server.seed(), await server.seed()];
  const form = new FormData();
  form.set('avatar', new File(['picture'], 'me.png', { type: 'image/png' }));
  assert.equal((await server.ask('POST', '/api/auth/avatar', form, ann)).status, 415);
  form.set('avatar', new File([PIXEL], 'me.png', { type: 'image/png' }));
  const { avatarUrl } = (await server.ask('POST', '/api/auth/avatar', form, ann)).body.data;
  const save = async (url: string | null, user = ann) =>
    (await server.ask('PUT', '/api/auth/profile', { avatarUrl: url }, user)).status;
  const elsewhere = 'https://x.co/a.png';
  assert.deepEqual(
    [await save(elsewhere), await save(avatarUrl, bob), await save(null), await save(avatarUrl)],
    [400, 400, 200, 200],
  );
  // Whatever host it names, it is read here.
  assert.equal(await save(avatarUrl.replace(server.url, 'https://x.co')), 200);
  assert.equal((await sessionUser(ann.token)).image, avatarUrl);
  const withPicture = { email: 'picture@x.co', password: 'a good password', name: 'Ann', image: elsewhere };
  assert.equal((await server.ask('POST', `${AUTH}/sign-up/email`, withPicture)).status, 400);
});

test('a confirmed address changes only through links to the old and the new one', async () => {
  const { token, email } = await server.seed();
  // The app may be open at another name of this computer than its mails' links.
  const origin = server.url.replace('localhost', '127.0.0.1');
  const change = (newEmail: string, callbackURL = `${origin}/email-updated`) =>
    server.ask('POST', `${AUTH}/change-email`, { newEmail, callbackURL }, { token, headers: { origin } });
  const taken = await server.seed();
  assert.match((await change(taken.email)).body.message, /already/);
  assert.equal((await change(email.toUpperCase())).body.code, 'SAME_EMAIL');
  assert.equal((await change('moved@x.co', 'https://evil.example/')).status, 403);

  await server.ask('PUT', '/api/auth/profile', { preferredLanguage: 'ja' }, { token });
  assert.equal((await change('moved@x.co')).status, 200);
  assert.match(await server.openMailedLink(email), /<html lang="ja">.*あと一歩です/s);
  assert.equal((await sessionUser(token)).email, email);
  assert.match((await server.lastMail('moved@x.co'))?.text ?? '', /^“Robin” wants to use this address/m);
  assert.match(await server.openMailedLink('moved@x.co'), /確認が完了しました/);
  assert.equal((await sessionUser(token)).email, 'moved@x.co');
});

test('whoever asks for too many mails is told so, whichever way they ask', async (t) => {
  const own = await testServer();
  t.after(() => own.close());
  let now = Date.now();
  t.mock.method(Date, 'now', () => now);
  const signUp = { email: 'many@x.co', password: 'a good password', name: 'Ann at evil.example' };
  const headers = { 'x-corvanta-locale': 'de' };
  const { headers: signedUp } = await own.ask('POST', `${AUTH}/sign-up/email`, signUp, { headers });
  const { text = '' } = (await own.lastMail('many@x.co')) ?? {};
  assert.match(
    text,
    /^„Ann at evil example“ möchte.*öffne diesen Link nicht\.\n\n.*don’t open this link\.$/s,
  );
  await own.ask('POST', `${AUTH}/sign-up/email`, { ...signUp, email: 'nameless@x.co', name: '' });
  assert.match((await own.lastMail('nameless@x.co'))?.text ?? '', /^Somebody wants to use this address/);
  const token = signedUp.get('set-auth-token') ?? '';
  const ask = async (method: string, path: string, body: object) => {
    const answer = await own.ask(method, path, body, { token });
    return answer.status === 200 && answer.body.success !== false;
  };
  const findEmail = own.service.db.prepare('SELECT email FROM user').pluck();
  const ways = [
    () => ask('POST', `${AUTH}/send-verification-email`, { email: findEmail.get() }),
    () => ask('POST', `${AUTH}/change-email`, { newEmail: `${now}@x.co` }),
    () => ask('POST', '/api/auth/resend-verification', {}),
    () => ask('PUT', '/api/auth/profile', { email: `${now}@x.co` }),
  ];
  const before = own.service.outbox.mails.length;
  const mailed = () => own.service.outbox.mails.length - before;
  let allowed = 0;
  for (let minute = 0; minute < 40; minute++, now += 61_000) {
    if (await ways[minute % 4]?.()) allowed++;
    // Each goes out after its answer.
    for (let tries = 0; mailed() < allowed && tries < 500; tries++) await sleep(5);
  }
  for (const way of ways) assert.equal(await way(), false);
  assert.deepEqual([allowed, mailed()], [30, 30]);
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
  assert.equal((await server.ask('POST', `${AUTH}/sign-in/social`, { provider: 'google' })).status, 400);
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
