import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { endSession } from './support/endSession';
import { openApp } from './support/openApp';
import { test } from './support/sideBySide';

const app = openApp();

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const settled = (page: Page) => page.waitForTimeout(3000);

/** Every address that the page passes from now on. */
function addressesOf(page: Page): string[] {
  const passed: string[] = [];
  page.on('framenavigated', (frame) => {
    const { pathname } = new URL(frame.url());
    if (passed.at(-1) !== pathname) passed.push(pathname);
  });
  return passed;
}

test('a sign-in opens the right tab at once: the chat for a newcomer, else the one that was chosen', async () => {
  const { email: regular } = await app.server.seed('everyday');
  const account = await app.server.seed('everyday', regular);
  await app.server.ask('PUT', '/api/auth/profile', { launchTab: 'tasks' }, account);
  for (const [email, tab] of [
    ['newcomer@corvanta.example', '/chat'],
    [regular, '/tasks'],
  ] as const) {
    const { page } = await app.visit();
    await app.askForCode(page, email);
    const passed = addressesOf(page);
    await page.keyboard.type(await app.mailedCode(email));
    await page.waitForURL(`**${tab}`);
    await settled(page);
    assert.deepEqual(passed, [tab]);
    await page.goto(app.server.url);
    await settled(page);
    assert.deepEqual(passed.slice(1), ['/', tab === '/chat' ? '/home' : tab]);
  }
});

test('after a sign-out nothing of the session is left: neither on the page nor behind it', async () => {
  const ways: [string, (page: Page) => Promise<void>][] = [
    ['a sign-out', (page) => button(page, 'Log Out').click()],
    [
      'an expired session',
      async (page) => {
        await endSession(app.server, page);
        // Another request may have found out first.
        await Promise.any([askForDeletion(page), page.waitForURL('**/login')]);
      },
    ],
  ];
  for (const [way, leave] of ways) {
    const { page, email } = await app.visit({ scene: 'everyday', path: '/profile' });
    await button(page, 'Menu').click();
    await page.getByText('Settings', { exact: true }).last().click();
    await page.waitForURL('**/settings');
    await page.getByText(/days/).filter({ visible: true }).last().click();
    await page.waitForURL('**/account-info');
    await leave(page);
    await page.waitForURL('**/login');
    await page.getByLabel('Email').waitFor();
    assert.equal(await page.getByRole('tab').count(), 0, way);
    assert.equal(await page.getByText(email).count(), 0, way);
    await page.goBack();
    assert.equal(page.url(), 'about:blank', way);
  }
});

test('a question about something of the user’s goes with their session', async () => {
  const { page } = await app.visit({ scene: 'everyday', path: '/chat' });
  await button(page, 'Other Conversations').click();
  await page.getByText('A calmer January', { exact: true }).last().click({ delay: 900 });
  await button(page, 'Delete').waitFor();
  await endSession(app.server, page);
  await page.waitForURL('**/login');
  await page.getByLabel('Email').waitFor();
  await page.getByText('A calmer January').waitFor({ state: 'detached' });
});

test('whoever is not signed in finds the pages that need nobody, and the sign-in in place of all others', async () => {
  const { page } = await app.visit({ path: '/settings' });
  await page.getByText('Theme Mode').waitFor();
  await page.getByText('Language', { exact: true }).click();
  await page.waitForURL('**/language-settings');
  await settled(page);
  assert.equal(new URL(page.url()).pathname, '/language-settings');
  for (const path of ['/account-info', '/habit/1', '/quick-thought']) {
    await page.goto(new URL(path, app.server.url).href);
    await page.waitForURL('**/login');
  }
});

test('a refused password leaves the form as it was', async () => {
  const { page } = await app.visit();
  await page.getByText('Sign in with password').click();
  await page.getByLabel('Email').fill('nobody@corvanta.example');
  const password = page.getByLabel('Password', { exact: true });
  await password.fill('a wrong one');
  await button(page, 'Show password').click();
  await button(page, 'Log In').click();
  await page.getByRole('alert').waitFor();
  assert.notEqual(await password.getAttribute('type'), 'password');
  assert.equal(await password.inputValue(), 'a wrong one');
});

async function askForDeletion(page: Page): Promise<void> {
  await button(page, 'Permanently Delete Account').click();
  await button(page, "I'm sure, continue deleting").click();
}
