import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { type TestServer, testServer } from '../../../testServer';
import { chatDevice } from '../chatDevice';
import looks from './looks.json';

let server: TestServer;

before(async () => {
  server = await testServer({ chatPace: 0 });
});
after(() => server.close());

test('every look is complete, and the same in the history as live', async () => {
  const phone = await chatDevice(server);
  for (const name of Object.keys(looks)) {
    const reply = await phone.say(`scene:${name}`);
    const stored = (await phone.history('pageSize=1'))[0];
    assert.deepEqual([stored?.text, stored?.metadata], [reply.response, reply.metadata], name);
    assert.doesNotMatch(JSON.stringify(reply), /"\$\w|undefined|NaN/, name);
  }
  const { metadata, action } = await phone.say('scene:task\n{"taskStatus":"COMPLETED","task":null}');
  assert.deepEqual([metadata.taskStatus, 'task' in metadata, action.payload], ['COMPLETED', false, {}]);
});

test('a turn whose connection fails is whole and there once', async () => {
  for (const scene of ['drop', 'drop at once', 'duplicate', 'hang']) {
    const phone = await chatDevice(server);
    const { socket, stream } = await phone.connect();
    const turn = stream(`scene:${scene}`, { clientMessageId: 'temp-1' });
    if (scene !== 'hang') await turn;
    let reply = await phone.refused('POST', 'ai/chat', {
      message: `scene:${scene}`,
      clientMessageId: 'temp-1',
    });
    while (reply.status === 409) {
      reply = await phone.refused('POST', 'ai/chat', {
        message: `scene:${scene}`,
        clientMessageId: 'temp-1',
      });
    }
    socket.close();
    const texts = (await phone.history()).map(({ text }) => text);
    assert.deepEqual(texts, [`scene:${scene}`, reply.data.response], scene);
  }
});

test('what failed is stored, and answered when it comes again', async () => {
  const phone = await chatDevice(server);
  const { socket, stream } = await phone.connect();
  const { last } = await stream('scene:fail', { clientMessageId: 'temp-1' });
  assert.deepEqual(last, { type: 'error', error: 'The assistant is resting', userMessageSaved: true });
  assert.equal((await phone.history()).length, 1);
  await phone.say('scene:fail', { clientMessageId: 'temp-1' });
  assert.equal((await phone.history()).length, 2);

  const { answer } = await stream('scene:refuse start', { clientMessageId: 'temp-2' });
  assert.equal(answer.success, false);
  const several = await stream('scene:several messages', { clientMessageId: 'temp-3' });
  assert.equal(several.events.filter(({ type }) => type === 'intermediate_message').length, 2);
  assert.equal((await phone.history()).length, 6);
  socket.close();
});

test('of a turn that failed nothing was done, so that a retry doubles nothing', async () => {
  const phone = await chatDevice(server);
  const { socket, stream } = await phone.connect();
  const batchMessages = [
    { content: 'add milk', clientMessageId: 'temp-a' },
    { content: 'scene:fail', clientMessageId: 'temp-b' },
  ];
  const { last } = await stream('', { clientMessageId: 'temp-b', batchMessages });
  socket.close();
  assert.equal(last.type, 'error');
  assert.deepEqual((await phone.ask('GET', 'tasks')).tasks, []);
  await phone.say('add milk', { clientMessageId: 'temp-a' });
  assert.equal((await phone.ask('GET', 'tasks')).tasks.length, 1);
});

test('a reply that the service speaks comes sentence by sentence, with an end', async () => {
  const phone = await chatDevice(server);
  const { socket, stream } = await phone.connect();
  const segments: { audioUrl?: string; text: string; clientMessageId: string }[] = [];
  const ended = new Promise<void>((resolve) => {
    socket.on('voice:speech', (segment) => {
      segments.push(segment);
      if (segment.final) resolve();
    });
  });
  const { last } = await stream('scene:server voice', { clientMessageId: 'temp-1', voiceMode: true });
  await ended;
  socket.close();
  assert.equal(last.serverSpeech, true);
  assert.deepEqual(
    segments.map(({ audioUrl }) => !!audioUrl),
    [true, false, true, false],
  );
  assert.ok(segments.every(({ clientMessageId }) => clientMessageId === 'temp-1'));
});
