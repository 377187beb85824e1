/*
 * Checks messages between two people, from the support and about new versions, with several
 * browser pages at once. Ann and Bob each have their own page and account, while phone and laptop
 * share one. The connection is cut per browser context, so one side can go offline while the other
 * keeps writing. The helpers look only at visible elements, and `order` is what proves that
 * messages arrive once and in the right sequence.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { openApp } from './support/openApp';
import { test } from './support/sideBySide';

const app = openApp();

const seen = (page: Page, text: string | RegExp) =>
  page.getByText(text).filter({ visible: true }).first().waitFor();
const press = (page: Page, text: string) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).first().click();

/**
 * Doesn't wait for delivery, so it also works offline; a caller who needs a certain state has to
 * wait for it.
 */
async function write(page: Page, ...texts: string[]): Promise<void> {
  const field = page.getByLabel('Message', { exact: true }).filter({ visible: true });
  for (const text of texts) {
    await field.fill(text);
    await page.getByRole('button', { name: 'Send', exact: true }).filter({ visible: true }).click();
  }
}

/** What stands in the bubbles, from the top. */
async function order(page: Page, ...texts: string[]): Promise<void> {
  // All texts have to be there before any is measured, or a late one could still push the others
  // down.
  for (const text of texts) await seen(page, text);
  const places = await Promise.all(
    texts.map(async (text) => {
      const found = page.getByText(text, { exact: true }).filter({ visible: true });
      // Finds a message that was sent again after the network returned and now stands there twice.
      assert.equal(await found.count(), 1, `"${text}" stands there once`);
      return (await found.boundingBox())?.y ?? 0;
    }),
  );
  // The copy matters because `sort` changes its array in place, and `places` would then be
  // compared with itself. Heights of 100, 160 and 130 fail against 100, 130 and 160.
  assert.deepEqual(
    places,
    [...places].sort((a, b) => a - b),
  );
}

test('two people find each other and write, with a network and without one', async () => {
  const nameOf = async (email: string, nickname: string) => {
    const { token } = await app.server.seed('empty', email);
    await app.server.ask('PUT', '/api/auth/profile', { nickname }, { token });
  };
  // The nicknames are set before the visits, as Ann looks for the name "Bob" in the result of her
  // search.
  await nameOf('ann@corvanta.example', 'Ann');
  await nameOf('bob@corvanta.example', 'Bob');
  const { page: ann } = await app.visit({ scene: 'empty', email: 'ann@corvanta.example', path: '/dm-list' });
  await ann.getByLabel('Search').fill('bob@corvanta.example');
  await press(ann, 'Bob');
  await write(ann, 'One', 'Two', 'Three');

  const { page: bob, isLive } = await app.visit({
    scene: 'empty',
    email: 'bob@corvanta.example',
    path: '/messages',
  });
  await isLive;
  await press(bob, 'Direct Messages');
  await press(bob, 'Ann');
  await order(bob, 'One', 'Two', 'Three');

  await ann.context().setOffline(true);
  await write(ann, 'Four', 'Five');
  // `nth(1)` is the second sign, so both messages are waiting before Bob writes.
  await ann.getByRole('img', { name: 'Sending...' }).nth(1).waitFor();
  await write(bob, 'Are you there?');
  await order(ann, 'Three', 'Four', 'Five');
  await ann.context().setOffline(false);
  // Bob's question reached the server while Ann was offline, so it stands before "Four" and "Five"
  // on both sides, although she wrote those without having seen it.
  await order(bob, 'Three', 'Are you there?', 'Four', 'Five');
  await order(ann, 'Three', 'Are you there?', 'Four', 'Five');

  await bob.getByRole('button', { name: 'Back' }).filter({ visible: true }).click();
  await seen(bob, 'Five');
  await bob.getByRole('tab', { name: 'Direct Messages', exact: true }).waitFor();
  // Bob opens the conversation without a network: the failure is shown under Ann's name, and the
  // messages must follow by themselves once he is online.
  await bob.context().setOffline(true);
  await press(bob, 'Ann');
  await seen(bob, 'Unable to load messages');
  await bob.getByRole('heading', { name: 'Ann' }).filter({ visible: true }).waitFor();
  await bob.context().setOffline(false);
  await order(bob, 'Four', 'Five');

  // After a reload, the page has to find name and messages again without the list it was opened
  // from.
  await bob.reload();
  await bob.getByRole('heading', { name: 'Ann' }).filter({ visible: true }).waitFor();
  await order(bob, 'Four', 'Five');
});

test('the support learns what kind of feedback was chosen without a network', async () => {
  const { page, email } = await app.visit({ scene: 'empty', path: '/messages' });
  await press(page, 'Send Feedback');
  await seen(page, 'Report Bug');
  await page.context().setOffline(true);
  await press(page, 'Report Bug');
  await page.context().setOffline(false);
  // The choice was made offline, so the server learns of it only after the connection is back.
  await app.served<{ conversations: { feedbackType: string | null }[] }>(
    email,
    'conversations/dm',
    ({ conversations }) => conversations.some(({ feedbackType }) => feedbackType === 'bug'),
  );
});

test('a message that is read on one device is read on the other, and leads to what it is about', async () => {
  const { page: phone, email, isLive } = await app.visit({ scene: 'everyday', path: '/chat' });
  const { page: laptop } = await app.visit({ scene: 'everyday', email, path: '/messages' });
  await isLive;
  // Both devices start from two unread messages. Reading one on the laptop must bring the phone to
  // 1 without a reload.
  await seen(phone, /^2$/);
  await seen(laptop, '2 unread');
  await press(laptop, 'Your year with Corvanta');
  await press(laptop, 'Read More');
  await laptop.waitForURL('**/year-review');
  await seen(phone, /^1$/);
});

test('what is new in a version is told once, over the chat', async () => {
  const { page } = await app.visit({ scene: 'empty', path: '/chat', isNew: true });
  await press(page, 'View more');
  await page.waitForURL('**/changelog');
  await seen(page, 'v1.19.0');
  await page.goto(new URL('/chat', app.server.url).href);
  await page.getByRole('textbox').waitFor();
  // That something doesn't appear can't be waited for, so the notice gets a second and a half to
  // show up wrongly.
  await page.waitForTimeout(1500);
  assert.equal(await page.getByText('View more').count(), 0);
});
