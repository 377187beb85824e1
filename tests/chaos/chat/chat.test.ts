/*
 * Checks the chat by one long random run and two played scenes. The scenes start app calls without
 * awaiting them and then let virtual time pass, so each pause has to be long enough for the call
 * before it to take effect. What counts is what the apps show afterwards.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Device } from '../device';
import { Disk } from '../disk';
import { withPlayedWorld } from '../playedWorld';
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
      // From here the phone is five minutes behind. If the browser names the chat at 12:00:00, the
      // phone gives its own title five seconds later, but by its clock at 11:55:05. Going by the
      // clocks alone, "Garden" would win.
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

test('what was not sent in one tab of a browser outlasts the other, but not what was deleted or sent later', () =>
  withPlayedWorld(
    { seed: 1, entry: new URL('./app.ts', import.meta.url) },
    async ({ device, service, time }) => {
      // Both tabs write to this one disk, as tabs of a browser share their storage, while each
      // runs its own app.
      const disk = new Disk();
      const tabs = ['tab 1', 'tab 2'].map((name) => device('browser', { name, disk })) as [Device, Device];
      const appOf = ({ app }: Device) => app as unknown as ChatApp;
      const openBoth = async (chat?: string) => {
        for (const tab of tabs) {
          tab.connect('good');
          tab.stayAlive();
          await time.pass(5000);
          void appOf(tab).loadConversations();
          if (chat) void appOf(tab).openChat(chat);
          await time.pass(5000);
        }
      };
      const closeBoth = async () => {
        for (const tab of tabs) tab.killApp(0, 0);
        await time.pass(1);
      };
      // Whatever hasn't failed counts as sent, even if it is still on its way, hence the pauses
      // before each check. Sorting leaves the order of the messages out of the comparison.
      const written = (tab: Device, chat: string) =>
        appOf(tab)
          .messages(chat)
          .filter(({ isUser }) => isUser)
          .map(({ content, _status }) => `${content} ${_status === 'failed' ? 'failed' : 'sent'}`)
          .sort();

      // Only the first tab signs in; the second is used without a sign-in of its own, on the same
      // disk.
      tabs[0].signIn(service.account.cookie);
      await openBoth();
      const [chat] = appOf(tabs[1]).conversationIds() as [string];
      // Offline, the second tab fails to send all three texts, and only it has them in memory.
      tabs[1].connect('none');
      for (const text of ['milk', 'bread', 'eggs']) {
        void appOf(tabs[1]).send(chat, text);
        await time.pass(20_000);
      }
      const failed = (text: string) => {
        const message = appOf(tabs[1])
          .messages(chat)
          .find(({ content }) => content === text);
        assert.ok(message);
        return message;
      };
      void appOf(tabs[1]).deleteMessage(chat, failed('bread').id);
      void appOf(tabs[0]).openChat(chat);
      void appOf(tabs[0]).send(chat, 'tea');
      await time.pass(20_000);
      // The running first tab doesn't show what failed in the other, though it has written to the
      // same disk since.
      assert.deepEqual(written(tabs[0], chat), ['tea sent']);
      await closeBoth();

      await openBoth(chat);
      // After the restart both tabs read the disk: the first tab's later "tea" hasn't displaced
      // "milk" and "eggs", and "bread" stays deleted.
      for (const tab of tabs)
        assert.deepEqual(written(tab, chat), ['eggs failed', 'milk failed', 'tea sent']);
      // Both tabs hold them now.
      void appOf(tabs[1]).deleteMessage(chat, failed('eggs').id);
      void appOf(tabs[1]).retry(chat, failed('milk'));
      await time.pass(20_000);
      // The first tab acts last, after the other has deleted "eggs" and sent "milk" again. Its own
      // older knowledge of both must not come back with the next start.
      void appOf(tabs[0]).send(chat, 'salt');
      await time.pass(20_000);
      await closeBoth();

      await openBoth(chat);
      for (const tab of tabs) assert.deepEqual(written(tab, chat), ['milk sent', 'salt sent', 'tea sent']);
    },
  ));
