import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { setTimeout } from 'node:timers/promises';
import { chatDevice } from '../../server/areas/chat/chatDevice';
import { type TestServer, testServer } from '../../server/testServer';
import { startChatApp } from './chatApp';

let server: TestServer;
let app: Awaited<ReturnType<typeof startChatApp>>;
before(async () => {
  server = await testServer({ chatPace: 0, webDir: '' });
  app = await startChatApp(server);
});
after(() => {
  app.end();
  return server.close();
});

/** Sends the texts one after the other in a new chat, and answers what the device shows of it in the end. */
async function converse(...texts: string[]) {
  const { addTempConversation } = app.useConversationStore.getState();
  const told: string[] = [];
  const chat = app.openChat(addTempConversation(), told);
  await Promise.all(texts.map((text) => chat.handleSendStreamingMessage(text)));
  const id = app.resolveConversationAlias(chat.conversationId);
  const shown = () => app.messages(id).map(({ id, content, _status }) => ({ id, content, _status }));
  return { ...chat, id, told, shown };
}

const served = async (id: string) => (await chatDevice(server, app.account)).history(`conversationId=${id}`);

/** The device shows each message that the service has, once and in its order, when it has looked at the history. */
async function assertSame(id: string): Promise<void> {
  await app.catchUp(id);
  const shown = app.messages(id).map((message) => [message.id, message.content]);
  assert.deepEqual(
    shown.reverse(),
    (await served(id)).map((message) => [message.id, message.text]),
  );
}

test('each message has one reply, however its connection fares', async () => {
  const scenes = ['several messages', 'refuse start', 'duplicate', 'plain refusal'];
  // These end the connection for all that is under way.
  for (const group of [scenes, ['drop', 'drop at once', 'reaction']]) {
    const chats = await Promise.all(group.map((scene) => converse(`scene:${scene}`)));
    for (const { id, told, shown } of chats) {
      assert.deepEqual(told, []);
      assert.equal(shown().at(-1)?._status, 'sent');
      // The service may still be at it.
      while ((await served(id)).at(-1)?.role === 'user');
      await assertSame(id);
    }
  }
});

test('messages in a row are answered together, and the answer can be asked for anew', async () => {
  const { id, shown, rewrite } = await converse('hello', 'I feel a bit lost today');
  const before = shown().map((message) => message.id);
  await rewrite('edit', 'I feel great today');
  assert.ok(!before.includes(shown()[0]?.id ?? ''));
  await assertSame(id);
  const asked = shown().filter(({ _status }) => _status === 'sent');
  assert.deepEqual(
    asked.map(({ content }) => content),
    ['I feel great today', 'hello'],
  );
});

test('a message that the service could not answer stays with a way to try again', async () => {
  const { id, told, shown, handleRetryStreamingMessage } = await converse('scene:fail');
  assert.deepEqual(told, ['The assistant is resting']);
  await assertSame(id);
  const [message] = shown();
  assert.equal(message?._status, 'failed');
  await handleRetryStreamingMessage(message.id, message.content);
  await assertSame(id);
  assert.deepEqual(
    shown().map(({ _status }) => _status),
    [undefined, 'sent'],
  );
});

test('a reply that another device has replaced goes with the next pull', async () => {
  const { id, shown } = await converse('hello');
  await assertSame(id);
  await app.pull();
  const [reply, question] = shown();
  const other = await chatDevice(server, app.account);
  await other.say('', { rewrite: { mode: 'regenerate', targetMessageId: question?.id } });
  await app.pull();
  assert.equal(shown().length, 2);
  assert.notEqual(shown()[0]?.id, reply?.id);
  await assertSame(id);
});

test('a plan that the assistant begins shows on the device, and is over for both once the user leaves it', async () => {
  const { id, shown, handleSendStreamingMessage } = await converse('Help me plan the birthday party');
  const { updateConversation } = app.useConversationStore.getState();
  const mode = () =>
    app.useConversationStore.getState().conversations.find((held) => held.id === id)?.chatMode;
  while (mode() !== 'plan') await setTimeout(20);
  updateConversation(id, { chatMode: null });
  await app.loadConversations();
  assert.equal(mode(), null);
  await handleSendStreamingMessage('hello');
  assert.equal(app.messages(id)[0]?.metadata?.chatMode, undefined, shown()[0]?.content);
  await app.loadConversations();
  assert.equal(mode(), undefined);
});
