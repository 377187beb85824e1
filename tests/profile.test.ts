import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { PushDevice } from '../src/domain/account/appUser';
import type { ProfileShortcutsLayout } from '../src/domain/profile/shortcuts';
import { openApp } from './support/openApp';
import { follow } from './support/routes';
import { test } from './support/sideBySide';

const app = openApp();

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });
const seen = (page: Page, text: string) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).first();

/** What shows the messages comes a while after the start, and could not be fetched later. */
async function loseNetwork(page: Page): Promise<void> {
  await page.waitForFunction(() =>
    performance.getEntriesByType('resource').some(({ name }) => name.includes('ToastCard')),
  );
  await page.context().setOffline(true);
}

test('the profile knows at each visit what was done and read since the last one', async () => {
  const { page, email } = await app.visit({ scene: 'everyday', path: '/profile' });
  const before = await page.getByLabel(/^Completed Tasks [1-9]/).getAttribute('aria-label');
  const unread = await button(page, /^Messages, \d+ unread$/).getAttribute('aria-label');
  // Nobody tells the app of what happens elsewhere.
  await page.routeWebSocket(/./, () => {});
  await page.reload();
  const badge = page.getByRole('tab', { name: 'Profile' }).getByText(/^\d+$/);
  await badge.waitFor();

  await page.getByRole('tab', { name: 'Tasks' }).click();
  const user = await app.server.seed('empty', email);
  const { data: task } = (await app.server.ask('POST', '/api/tasks', { title: 'Done elsewhere' }, user)).body;
  await app.server.ask('PUT', `/api/tasks/${task.id}`, { status: 'COMPLETED' }, user);
  await app.server.ask('POST', '/api/messages/mark-all-read', undefined, user);
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByLabel(`Completed Tasks ${Number(before?.split(' ').at(-1)) + 1}`).waitFor();
  assert(unread);
  await button(page, unread).waitFor({ state: 'detached' });
  await badge.waitFor({ state: 'detached' });
});

test('a profile that is pulled down without a network keeps what it shows, and asks by itself once there is one', async () => {
  const { page } = await app.visit({ scene: 'everyday', path: '/profile' });
  const figure = page.getByLabel(/^Completed Tasks [1-9]/);
  await figure.waitFor();
  await loseNetwork(page);
  const isAskedFor = page.waitForRequest(/stats\/heatmap/);
  await page.mouse.move(195, 200);
  await page.mouse.down();
  await page.mouse.move(195, 400, { steps: 8 });
  await page.mouse.up();
  await isAskedFor;
  // The missing network is told above the header already.
  await page.waitForTimeout(1000);
  assert.equal(await seen(page, 'Refresh Failed').count(), 0);
  await figure.waitFor();
  const asked = page.waitForRequest(/stats\/heatmap/);
  await page.context().setOffline(false);
  await asked;
});

test('a day start that is saved without a network counts at once, and on the other device once there is one', async () => {
  const { page, email } = await app.visit({ scene: 'everyday', path: '/profile' });
  const { page: other, isLive } = await app.visit({ scene: 'empty', email, path: '/settings' });
  await isLive;
  await button(page, 'Menu').click();
  await seen(page, 'Settings').click();
  await seen(page, 'Day Start Time').click();
  await loseNetwork(page);
  await seen(page, 'Current Setting').click();
  for (let hour = 0; hour < 3; hour++) await page.getByRole('slider').press('ArrowUp');
  await button(page, 'Confirm').click();
  await button(page, 'Save').click();
  await seen(page, 'Day start time has been updated to 03:00').waitFor();
  await page.waitForURL('**/settings');
  await seen(page, '03:00').waitFor();
  await page.context().setOffline(false);
  await seen(other, '03:00').waitFor();
  // No second page of settings lies beneath.
  await button(page, 'Back').click();
  await page.waitForURL('**/profile');
});

test('in another time zone the settings ask once, and take the device’s over', async () => {
  const visit = (timezoneId: string, email?: string) =>
    app.visit({ scene: 'empty', email, path: '/settings', options: { timezoneId } });
  const { page, email } = await visit('Asia/Tokyo');
  const title = 'Japan Standard Time';
  await seen(page, title).waitFor();
  await page.keyboard.press('Escape');
  await button(page, 'Update Time Zone').click();
  await seen(page, 'Asia/Tokyo').waitFor();
  await page.reload();
  await seen(page, 'Asia/Tokyo').waitFor();
  await page.waitForTimeout(2000);
  assert.equal(await seen(page, title).count(), 0);

  // Browsers have another name for this zone than the list.
  const user = await app.server.seed('empty', email);
  await app.server.ask('PUT', '/api/auth/profile', { timezone: 'Asia/Kolkata' }, user);
  const { page: abroad } = await visit('Asia/Kolkata', email);
  await seen(abroad, 'Asia/Kolkata').waitFor();
  await abroad.waitForTimeout(2000);
  assert.equal(await button(abroad, 'Update Time Zone').count(), 0);
});

test('shortcuts are pinned and dragged without a network, and keep their order after a restart', async () => {
  const { page, email } = await app.visit({ scene: 'everyday', path: '/profile' });
  await button(page, 'More').click();
  await button(page, 'Remove from shortcuts: Fridge').waitFor();
  await loseNetwork(page);
  await button(page, 'Remove from shortcuts: Fridge').click();
  const [first, second] = await Promise.all(
    ['Habits', 'Health'].map((name) => button(page, name).boundingBox()),
  );
  assert(first && second);
  const centre = { x: first.width / 2, y: 24 };
  await page.mouse.move(first.x + centre.x, first.y + centre.y);
  await page.mouse.down();
  await page.waitForTimeout(400);
  await page.mouse.move(second.x + centre.x, second.y + centre.y, { steps: 12 });
  await page.mouse.up();
  const wanted = 'health,habits,subscriptions,routine';
  assert.match(page.url(), /profile-apps$/);
  // By then it would have been sent, and is stored.
  await page.waitForTimeout(2000);
  await page.context().setOffline(false);
  await page.reload();
  await app.served(
    email,
    'profile/shortcuts',
    ({ pinned }: ProfileShortcutsLayout) => String(pinned) === wanted,
  );
});

test('a device is switched off and on, and keeps its place in the list', async () => {
  const { page, email } = await app.visit({ scene: 'empty', path: '/settings' });
  const user = await app.server.seed('empty', email);
  for (const [pushToken, pushTokenDeviceId] of [
    ['one', 'android_1234'],
    ['two', 'android_5678'],
  ]) {
    await app.server.ask('PUT', '/api/auth/profile', { pushToken, pushTokenDeviceId }, user);
  }
  await seen(page, 'Devices').click();
  const switches = page.getByRole('switch');
  for (const isOff of [true, false]) {
    await switches.last().click();
    await app.served(email, 'auth/push-tokens', (all: PushDevice[]) => all[1]?.disabled === isOff);
    await page.getByRole('switch', { checked: !isOff }).last().waitFor();
    assert.equal(await switches.last().isChecked(), !isOff);
  }
  await button(page, 'Back').click();
  await loseNetwork(page);
  await seen(page, 'Devices').click();
  await switches.last().waitFor();
});

test('the colours of the bubbles change in the chat while they are chosen', async () => {
  const { page } = await app.visit({ scene: 'everyday', path: '/chat-bubble-settings' });
  await page.getByRole('radio', { name: 'Main Chat 7' }).click();
  const shade = page.getByRole('slider');
  for (let step = 0; step < 3; step++) await shade.press('PageUp');
  /** Of the bubble around that text. */
  const colorOf = (text: string) =>
    seen(page, text).evaluate((element) => {
      let ground: Element = element;
      while (getComputedStyle(ground).backgroundColor === 'rgba(0, 0, 0, 0)' && ground.parentElement) {
        ground = ground.parentElement;
      }
      return getComputedStyle(ground).backgroundColor;
    });
  const chosen = await colorOf('Thanks!');
  await follow(page, '/chat');
  assert.equal(await colorOf('What’s left in the fridge?'), chosen);
});
