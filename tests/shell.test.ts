import assert from 'node:assert/strict';
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { openApp } from './support/openApp';

const app = openApp();

const seen = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true }).first();
const tab = (page: Page, name: string) =>
  page.getByRole('tab', { name }).or(page.getByRole('link', { name })).first();

test('a newcomer signs in with the mailed code, looks around, and finds everything again after a reload', async () => {
  const { page } = await app.visit();
  const email = 'new.user@corvanta.example';
  await page.getByLabel('Email').fill(email);
  await page.getByRole('button', { name: 'Continue', exact: true }).click();
  await page.waitForFunction(() => document.querySelector('input[autocomplete="one-time-code"]'));
  await page.keyboard.type(await app.mailedCode(email));

  await page.waitForURL('**/chat');
  for (const [name, path] of [
    ['Tasks', '/tasks'],
    ['Focus', '/focus'],
    ['Profile', '/profile'],
  ] as const) {
    await tab(page, name).click();
    await page.waitForURL(`**${path}`);
  }

  await seen(page, 'Language').click();
  await seen(page, 'Deutsch').click();
  await page.getByRole('button', { name: 'Save' }).click();
  await seen(page, 'Sprache').waitFor();
  await page.goto(new URL('/settings', app.server.url).href);
  const background = () => page.evaluate(() => getComputedStyle(document.body).backgroundColor);
  const light = await background();
  await page.getByRole('radio', { name: 'Dunkel' }).click();
  await page.waitForFunction((before) => getComputedStyle(document.body).backgroundColor !== before, light);
  const dark = await background();
  await page.reload();
  await seen(page, 'Einstellungen').waitFor();
  assert.equal(new URL(page.url()).pathname, '/settings');
  assert.equal(await background(), dark);
});

test('every address opens its screen with a title, for whoever is signed in or not', async () => {
  const signedIn = await app.visit({ scene: 'everyday' });
  const signedOut = await app.visit();
  await signedIn.page.waitForURL('**/home');
  const errors: string[] = [];
  signedIn.page.on('pageerror', (error) => errors.push(error.message));

  for (const route of routes()) {
    const address = new URL(route.replaceAll(/\[\w+\]/g, '1'), app.server.url).href;
    await signedIn.page.goto(address);
    await signedIn.page.waitForFunction(() => document.title && document.body.textContent.trim().length > 2);
    const shown = await signedIn.page.evaluate(() => document.body.textContent);
    assert.doesNotMatch(
      shown,
      /(?<![@\w.-])[a-z_]+(\.[a-z_]+)+(?![\w@])/,
      `${route} shows the key of a text`,
    );
  }
  assert.deepEqual(errors, []);

  for (const [path, end] of [
    ['/settings', '/settings'],
    ['/tasks', '/login'],
    ['/', '/login'],
  ] as const) {
    await signedOut.page.goto(new URL(path, app.server.url).href);
    await signedOut.page.waitForURL(`**${end}`);
  }
});

test('without the service the app says so, opens every screen from local data, and recovers by itself', async () => {
  const { page } = await app.visit({ scene: 'everyday' });
  await page.waitForURL('**/home');
  await everythingFetched(page);
  await page.context().setOffline(true);
  await seen(page, /offline|connection/i).waitFor();
  await page.getByRole('button', { name: 'Pro' }).click();
  await tab(page, 'Profile').click();
  await seen(page, 'Settings').click();
  await page.context().setOffline(false);
  await seen(page, /offline|connection/i).waitFor({ state: 'hidden' });
});

test('a malformed address and damaged records end in a message or the defaults, never in a blank screen', async () => {
  const { page } = await app.visit({ scene: 'everyday', path: '/no/such/%E0%A4%A/page' });
  await seen(page, 'This screen does not exist.').waitFor();
  await page.evaluate(async () => {
    for (const key of Object.keys(localStorage))
      if (key.startsWith('corvanta:')) localStorage.setItem(key, '{"x');
    await new Promise<void>((resolve) => {
      const request = indexedDB.open('corvanta');
      request.onsuccess = () => {
        const records = request.result.transaction('records', 'readwrite').objectStore('records');
        for (const name of ['settings-store', 'task-list-store', 'sync-store'])
          records.put('{"state":[', name);
        records.transaction.oncomplete = () => resolve();
      };
    });
  });
  await page.goto(new URL('/', app.server.url).href);
  await page.waitForURL('**/home');
  await seen(page, /Good/).waitFor();
});

/** The app fetches the code of all screens one after the other while it is idle. */
async function everythingFetched(page: Page): Promise<void> {
  const count = () => page.evaluate(() => performance.getEntriesByType('resource').length);
  for (let before = -1, now = 0; before !== now; now = await count()) {
    before = now;
    await page.waitForTimeout(1500);
  }
}

/** The addresses of all route files, without their groups. */
function routes(): string[] {
  const folder = join(import.meta.dirname, '../src/routes');
  return readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter(
      (file) => file.endsWith('.tsx') && !/_layout|\+not-found|\(auth\)|\(onboarding\)|^index/.test(file),
    )
    .map(
      (file) =>
        `/${file
          .replace(/\.tsx$/, '')
          .replace(/\([^)]*\)\//g, '')
          .replace(/\/index$/, '')}`,
    );
}
