import assert from 'node:assert/strict';
import { test } from 'node:test';
import { withTwoDevices } from '../twoDevices';
import { runChatChaos } from './run';
import type { ChatApp } from './talk';

const seed = Number(process.env.SEED ?? 1);

test(`what is said on two devices is there once and answered, whatever goes wrong (seed ${seed})`, async () => {
  const { complaints, diary } = await runChatChaos(seed);
  // One seed alone tells all that happened.
  if (process.env.SEED) console.log(diary.join('\n'));
  assert.deepEqual(complaints, []);
});

test('a title given on a phone whose clock is behind takes the place of one that it has just heard of', () =>
  withTwoDevices(
    { seed: 1, entry: new URL('./app.ts', import.meta.url) },
    async ({ devices, open, time }) => {
      open();
      await time.pass(5000);
      const [phone, browser] = devices.map((device) => device.app) as unknown as [ChatApp, ChatApp];
      const id = browser.newChat(false);
      void browser.send(id, 'What grows in the shade?');
      await time.pass(10_000);
      const named = browser.resolveConversationAlias(id);
      void phone.loadConversations();
      await time.pass(5000);
      devices[0].setClock(-5 * 60_000);
      browser.renameConversation(named, 'Garden');
      await time.pass(5000);
      assert.equal(phone.conversation(named)?.title, 'Garden');
      phone.renameConversation(named, 'Roses');
      await time.pass(5000);
      assert.deepEqual(
        [phone, browser].map((app) => app.conversation(named)?.title),
        ['Roses', 'Roses'],
      );
    },
  ));
