import assert from 'node:assert/strict';
import { test } from 'node:test';
import { testServer } from '../testServer';
import { chatDevice } from './chat/chatDevice';

test('two people have one conversation, and each sees the other in it', async (t) => {
  const server = await testServer();
  t.after(() => server.close());
  const [ann, bob] = [await server.seed(), await server.seed()];
  const [anns, bobs] = [await chatDevice(server, ann), await chatDevice(server, bob)];
  const { conversation } = await anns.ask('POST', 'conversations/dm', { targetUserId: bob.id });
  const answered = await bobs.ask('POST', 'conversations/dm', { targetUserId: ann.id });
  assert.deepEqual([conversation.source, conversation.id], ['dm', answered.conversation.id]);

  const official = await anns.ask('GET', 'conversations/dm/official');
  assert.equal(
    (await anns.ask('GET', 'conversations/dm/official')).conversation.id,
    official.conversation.id,
  );
  const others = async (device: typeof anns) =>
    (await device.ask('GET', 'conversations/dm')).conversations
      .map(({ otherParticipant }: { otherParticipant: { id: string } }) => otherParticipant.id)
      .sort();
  assert.deepEqual(await others(anns), [bob.id, official.officialUserId].sort());
  assert.deepEqual(await others(bobs), [ann.id]);
  assert.ok(!JSON.stringify(await bobs.ask('GET', 'conversations/dm')).includes(ann.email));
  for (const [targetUserId, status] of Object.entries({ nobody: 404, [ann.id]: 400 })) {
    assert.equal((await anns.refused('POST', 'conversations/dm', { targetUserId })).status, status);
  }
});
