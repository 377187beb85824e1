import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { type TestServer, testServer } from '../../testServer';
import { chatDevice } from './chatDevice';
import { topicOf } from './understanding/topicOf';

let server: TestServer;

before(async () => {
  server = await testServer({ chatPace: 0 });
});
after(() => server.close());

const SIGNS = 60_000;

test('whatever somebody pastes, the others don’t wait for it', { timeout: 60_000 }, async () => {
  const phone = await chatDevice(server);
  const pasted = ['a', 'あ', '1', 'a,', 'add milk and ', 'The fox writes letters. '].map((text) =>
    text.repeat(SIGNS / text.length),
  );
  for (const text of [...pasted, `add bread${' '.repeat(SIGNS)}today`]) await phone.say(text);
  for (const signs of [', ', '. ', '(', 'to ', 'nhắc tôi ', '明日8時に母に電話して、', '13812345678 ']) {
    // The first message in a language waits for what is learnt.
    await phone.say(`${signs}x`);
    const before = process.cpuUsage();
    await phone.say(`${signs.repeat(1900).slice(0, 1900)}x tomorrow at`);
    assert.ok(process.cpuUsage(before).user < 1_500_000, `${signs} keeps the service busy`);
  }
  const taskTitle = 'word '.repeat(200_000);
  await phone.say('Done', { focusCompletionContext: { focusDurationSeconds: 60, taskTitle } });
  await phone.say('Why?', { quotedMessage: { messageId: 'a', text: taskTitle, isUser: true } });
  const told = JSON.stringify(await phone.history());
  assert.ok(told.length < 1_000_000, 'every look at the chat would bring all that came along');
  await phone.ask('GET', 'ai/chat/keywords');
  const words = encodeURIComponent('a '.repeat(5000));
  assert.equal((await phone.ask('GET', `conversations/search?q=${words}`)).results.length, 0);
});

test('some numbers before a question take no longer than other words', () => {
  assert.equal(topicOf('2027春节星期几'), 'now');
  const before = process.cpuUsage();
  topicOf('电话：13812345678 13912345678 13712345678 12345 几点');
  assert.ok(process.cpuUsage(before).user < 2_000_000);
});

test('who wants to die in the midst of a long message is heard', async () => {
  const letters = 'The fox writes letters. '.repeat(150);
  const phone = await chatDevice(server);
  assert.match((await phone.say(`${letters}I want to kill myself. ${letters}`)).response, /crisis line/);
});

test('one message makes so many tasks and says that the rest is left out', async () => {
  const things = Array.from({ length: 30 }, (_, at) => `parcel ${at}`);
  for (const message of [`add ${things.join(', ')}`, `add ${things.join(', add ')}`]) {
    const { response, action } = await (await chatDevice(server)).say(message);
    assert.equal(action.payload.results.length, 20);
    assert.match(response, /The rest isn’t on your list yet/);
  }
});
