import assert from 'node:assert/strict';
import { request } from 'node:http';
import { after, before, test } from 'node:test';
import { type DirectMessageEvent, pushes } from '../../src/domain/socket/protocol';
import { PIXEL } from '../testPicture';
import { type TestServer, testServer } from '../testServer';
import { chatDevice } from './chat/chatDevice';
import { pushToDevices } from './messages/pushToDevices';

let server: TestServer;
before(async () => {
  server = await testServer();
});
after(() => server.close());

/** Someone on one device, with all that their live connection tells. */
async function person(email?: string, clientId = 'phone') {
  const account = await server.seed('empty', email);
  const device = await chatDevice(server, account);
  const { socket } = await device.connect(clientId);
  after(() => socket.close());
  const told: DirectMessageEvent[] = [];
  const counts: number[] = [];
  socket.on(pushes.directMessage, (event) => told.push(event));
  socket.on(pushes.systemMessageUnreadCount, (count) => counts.push(count));
  return { ...account, ...device, told, counts };
}

async function until(isTrue: () => boolean): Promise<void> {
  for (let tries = 0; tries < 250 && !isTrue(); tries++) await new Promise((done) => setTimeout(done, 20));
  assert.ok(isTrue(), 'it never came');
}

test('two people have one conversation, and each sees the other in it', async () => {
  const [ann, bob] = [await person(), await person()];
  const { conversation } = await ann.ask('POST', 'conversations/dm', { targetUserId: bob.id });
  const answered = await bob.ask('POST', 'conversations/dm', { targetUserId: ann.id });
  assert.deepEqual([conversation.source, conversation.id], ['dm', answered.conversation.id]);

  const official = await ann.ask('GET', 'conversations/dm/official');
  assert.equal((await ann.ask('GET', 'conversations/dm/official')).conversation.id, official.conversation.id);
  const others = async (device: typeof ann) =>
    (await device.ask('GET', 'conversations/dm')).conversations
      .map(({ otherParticipant }: { otherParticipant: { id: string } }) => otherParticipant.id)
      .sort();
  assert.deepEqual(await others(ann), [bob.id, official.officialUserId].sort());
  assert.deepEqual(await others(bob), [ann.id]);
  assert.ok(!JSON.stringify(await bob.ask('GET', 'conversations/dm')).includes(ann.email));
  for (const [targetUserId, status] of Object.entries({ nobody: 404, [ann.id]: 400 })) {
    assert.equal((await ann.refused('POST', 'conversations/dm', { targetUserId })).status, status);
  }
});

test('pictures lie at the service, whatever name their sender knows it by', async () => {
  const [ann, bob] = [await person(), await person()];
  const { id } = (await ann.ask('POST', 'conversations/dm', { targetUserId: bob.id })).conversation;
  const form = new FormData();
  form.set('conversationId', id);
  form.append('images', new File([PIXEL], 'a.png'));
  const { images } = (await server.ask('POST', '/api/dm/upload-images', form, ann)).body.data;
  const askAsElsewhere = (method: string, path: string, body: object) =>
    new Promise<number | undefined>((resolve, reject) => {
      const headers = {
        host: 'evil.example',
        'content-type': 'application/json',
        authorization: `Bearer ${ann.token}`,
      };
      const asked = request(new URL(path, server.url), { method, headers }, (answer) => {
        answer.resume();
        resolve(answer.statusCode);
      });
      asked.on('error', reject).end(JSON.stringify(body));
    });
  const message = { conversationId: id, message: 'Look', images };
  assert.equal(await askAsElsewhere('PUT', '/api/auth/profile', { avatarUrl: images[0].url }), 200);
  assert.equal(await askAsElsewhere('POST', '/api/dm/send', message), 200);
  await until(() => bob.told.length === 1);
  const seen = [
    bob.told,
    await bob.ask('GET', 'conversations/dm'),
    await bob.ask('GET', `dm/history?conversationId=${id}`),
    (await server.ask('GET', '/api/v2/auth/get-session', undefined, ann)).body,
  ].map((answer) => JSON.stringify(answer));
  for (const answer of seen) {
    assert.ok(answer.includes(`"${images[0].url}"`), answer);
    assert.doesNotMatch(answer, /evil/);
  }
});

test('the conversation in which something was written last comes first, with its words and the user’s concern', async () => {
  const [ann, bob] = [await person(), await person()];
  const { id } = (await ann.ask('POST', 'conversations/dm', { targetUserId: bob.id })).conversation;
  const support = (await ann.ask('GET', 'conversations/dm/official')).conversation.id;
  const concern = { conversationId: support, feedbackType: 'bug', locale: 'en' };
  await ann.ask('POST', 'conversations/dm/feedback-type', concern);
  for (const message of ['Hello', 'Are you there?'])
    await ann.ask('POST', 'dm/send', { conversationId: id, message });
  type Listed = { id: string; lastMessage: object | null; feedbackType: string | null };
  const { conversations }: { conversations: Listed[] } = await ann.ask('GET', 'conversations/dm');
  assert.deepEqual(
    conversations.map(({ id, lastMessage, feedbackType }) => [id, lastMessage, feedbackType]),
    [
      [id, { content: 'Are you there?' }, null],
      [support, null, 'bug'],
    ],
  );
});

test('a message reaches both people’s devices under the id that the history gives it, and counts until it is read', async () => {
  const [ann, bob, eve] = [await person(), await person(), await person()];
  const { id } = (await ann.ask('POST', 'conversations/dm', { targetUserId: bob.id })).conversation;
  const form = new FormData();
  form.set('conversationId', id);
  for (const name of ['a.png', 'b.png']) form.append('images', new File([PIXEL], name));
  const { images } = (await server.ask('POST', '/api/dm/upload-images', form, ann)).body.data;
  assert.equal(images.length, 2);

  const send = { conversationId: id, message: ' Look ', images };
  for (const pictures of [images, [{ url: 'https://x.co/a.png' }]]) {
    assert.equal((await bob.refused('POST', 'dm/send', { ...send, images: pictures })).status, 400);
  }
  const sameRequest = { token: ann.token, headers: { 'x-request-id': 'once', 'x-client-id': 'phone' } };
  const first = (await server.ask('POST', '/api/dm/send', send, sameRequest)).body.data;
  const again = (await server.ask('POST', '/api/dm/send', send, sameRequest)).body.data;
  assert.equal(first.clientMessageId, again.clientMessageId);
  await until(() => ann.told.length === 1 && bob.told.length === 1);
  const { messages } = await bob.ask('GET', `dm/history?conversationId=${id}`);
  assert.deepEqual(messages, [bob.told[0]?.payload.message]);
  assert.deepEqual(messages[0], { ...messages[0], id: first.clientMessageId, content: 'Look', images });
  assert.deepEqual(
    [ann.told[0], bob.told[0]].map((event) => [event?.sourceClientId, event?.payload.message.isUser]),
    [
      ['phone', true],
      [undefined, false],
    ],
  );

  const unread = async (who: typeof bob) => (await who.ask('GET', 'dm/total-unread-count')).unreadCount;
  assert.deepEqual([await unread(ann), await unread(bob)], [0, 1]);
  await bob.ask('POST', 'dm/mark-read', { conversationId: id });
  assert.equal(await unread(bob), 0);

  for (const [method, path] of [
    ['GET', `dm/history?conversationId=${id}`],
    ['POST', 'dm/send'],
    ['POST', 'dm/mark-read'],
    ['POST', 'conversations/dm/feedback-type'],
  ] as const) {
    const body =
      method === 'POST'
        ? { conversationId: id, message: 'Hi', feedbackType: 'bug', locale: 'en' }
        : undefined;
    assert.equal((await eve.refused(method, path, body)).status, 404, path);
  }
});

test('people are found by name or by their whole address, which nobody is told', async () => {
  const [ann, bob] = [await person(), await person('bob.b_b@corvanta.example')];
  await bob.ask('PUT', 'auth/profile', { nickname: 'Bob Özil 100%' });
  const find = async (q: string) =>
    (await ann.ask('GET', `users/search?${new URLSearchParams({ q })}`)).users.map(
      ({ nickname, emailHint }: { nickname: string; emailHint: string }) => `${nickname} ${emailHint}`,
    );
  const bobs = ['Bob Özil 100% b…@corvanta.example'];
  for (const [text, found] of [
    ['özil 100%', bobs],
    ['BOB.b_b@corvanta.example ', bobs],
    ['bob.b', []],
    ['_ob 100', []],
    ['  ', []],
    [ann.email, []],
  ] as const) {
    assert.deepEqual(await find(text), found, text);
  }
  assert.equal((await ann.refused('GET', `users/${bob.id}`)).status, 404);
  await ann.ask('POST', 'conversations/dm', { targetUserId: bob.id });
  assert.equal((await ann.ask('GET', `users/${bob.id}`)).user.nickname, 'Bob Özil 100%');
});

test('the makers’ news reach everybody, and all devices of a user agree on how many are unread', async () => {
  const [ann, bob] = [await person(), await person()];
  const link = { linkType: 'EXTERNAL', linkUrl: '/blog/post' };
  for (const title of ['One', 'Two', 'Three']) await server.ask('POST', '/test/news', { title, ...link });
  await until(() => ann.counts.length === 3);
  const { messages, hasMore } = await ann.ask('GET', 'messages?limit=2');
  assert.deepEqual([messages.length, hasMore], [2, true]);
  const [oldest, ...more] = (await ann.ask('GET', 'messages?limit=2&page=2')).messages;
  assert.deepEqual([oldest.title, more], ['One', []]);
  assert.equal(messages[0].linkUrl, `${server.url}/blog/post`);
  await ann.ask('GET', `messages/${messages[0].id}`);
  await ann.ask('GET', `messages/${messages[0].id}`);
  assert.equal((await ann.ask('GET', 'messages?includeRead=false')).messages.length, 2);
  assert.equal((await ann.ask('POST', 'messages/mark-all-read')).markedCount, 2);
  await until(() => ann.counts.length === 5);
  assert.deepEqual(ann.counts, [1, 2, 3, 2, 0]);
  assert.equal((await ann.ask('GET', 'messages/unread-count')).unreadCount, 0);
  assert.equal((await bob.ask('GET', 'messages/unread-count')).unreadCount, 3);
});

test('a notification goes to the devices that are switched on and signed in, with the number of unread messages', async () => {
  const ann = await person();
  const official = await chatDevice(server, await server.seed('empty', 'team@corvanta.example'));
  const { id } = (await ann.ask('GET', 'conversations/dm/official')).conversation;
  await server.ask('POST', '/test/news', { title: 'Four' });
  await official.ask('POST', 'dm/send', { conversationId: id, message: 'Can we help?' });
  for (const pushTokenDeviceId of ['phone', 'tablet'])
    await ann.ask('PUT', 'auth/profile', { pushToken: `token of ${pushTokenDeviceId}`, pushTokenDeviceId });
  await ann.ask('DELETE', 'auth/push-tokens', { deviceId: 'tablet' });
  const remind = () =>
    pushToDevices(server.service, ann.id, {
      title: 'Corvanta',
      body: 'Time for a break',
      data: { taskId: 7 },
    });
  remind();
  await server.ask('POST', '/api/v2/auth/sign-out', {}, ann);
  remind();
  const sent = server.service.outbox.pushes.filter(({ userId }) => userId === ann.id);
  assert.deepEqual(
    sent.map(({ token, badge, data }) => ({ token, badge, data })),
    [{ token: 'token of phone', badge: 2, data: { taskId: 7 } }],
  );
});

test('a wish arrives with one picture as with several, and not without words', async () => {
  const ann = await person();
  const wish = (title: string, pictures: number) => {
    const form = new FormData();
    form.set('title', title);
    form.set('content', 'Please');
    for (let i = 0; i < pictures; i++) form.append('images', new File([PIXEL], `wish-${i + 1}.jpg`));
    return server.ask('POST', '/api/wishes', form, ann);
  };
  const statuses = [
    await wish('A map', 1),
    await wish('A map', 4),
    await wish('A map', 5),
    await wish(' ', 0),
  ];
  assert.deepEqual(
    statuses.map(({ status }) => status),
    [200, 200, 400, 400],
  );
  const kept = server.service.db
    .prepare<[string], { content: string; images: string }>(
      'SELECT content, images FROM wishes WHERE user_id = ?',
    )
    .all(ann.id);
  assert.deepEqual(
    kept.map(({ content, images }) => [content, JSON.parse(images).length]),
    [
      ['Please', 1],
      ['Please', 4],
    ],
  );
});
