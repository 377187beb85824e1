import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { openApp } from './support/openApp';
import { test } from './support/sideBySide';
import { stored } from './support/storedTexts';

const app = openApp();

const seen = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true }).first();
const addressOf = (path: string) => new URL(path, app.server.url).href;

test('a newcomer signs in with the mailed code, looks around, and finds everything again after a reload', async () => {
  const { page } = await app.visit();
  const email = 'new.user@corvanta.example';
  await app.askForCode(page, email);
  await page.keyboard.type(await app.mailedCode(email));

  await page.waitForURL('**/chat');
  for (const [name, path] of [
    ['Tasks', '/tasks'],
    ['Focus', '/focus'],
    ['Profile', '/profile'],
  ] as const) {
    await page.getByRole('tab', { name }).click();
    await page.waitForURL(`**${path}`);
  }

  await page.getByRole('button', { name: 'Menu' }).click();
  await page.getByText('Settings', { exact: true }).last().click();
  await seen(page, 'Language').click();
  await seen(page, 'Deutsch').click();
  await page.getByRole('button', { name: 'Save' }).click();
  await seen(page, 'Sprache').waitFor();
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

test('whoever is signed out stays on open pages and is led to the sign-in from all others', async () => {
  const { page } = await app.visit();
  for (const [path, end] of [
    ['/settings', '/settings'],
    ['/tasks', '/login'],
    ['/', '/login'],
  ] as const) {
    await page.goto(addressOf(path));
    await page.waitForURL(`**${end}`);
  }
});

test('a setting changed on one device is in force on the other at once', async () => {
  const { page: phone, email, isLive } = await app.visit({ scene: 'everyday', path: '/settings' });
  const { page: laptop } = await app.visit({ scene: 'everyday', email, path: '/language-settings' });
  await isLive;
  const choose = async (language: string, save: string) => {
    await laptop.getByRole('button', { name: save }).waitFor();
    await seen(laptop, language).click();
    await laptop.getByRole('button', { name: save }).click();
  };
  await choose('Deutsch', 'Save');
  await seen(phone, 'Einstellungen').waitFor();
  await laptop.goto(addressOf('/language-settings'));
  await choose('English', 'Speichern');
  await seen(phone, 'Settings').waitFor({ timeout: 30_000 });
});

test('malformed addresses, damaged records and a service that answers nonsense leave a usable app', async () => {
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
  await page.goto(addressOf('/'));
  await page.waitForURL('**/home');
  await page.goto(addressOf('/tasks'));
  await page.getByRole('checkbox', { name: 'Return the library books' }).waitFor();
  await stored(page, 'Return the library books');

  // A hotel's network, whose own page stands in for every answer.
  await page.route(/\/(api|health)/, (route) =>
    route.fulfill({ contentType: 'text/html', body: '<h1>Wi-Fi' }),
  );
  await page.reload();
  await page.getByRole('checkbox').first().waitFor();
  await page.waitForLoadState('networkidle');
  assert.equal(new URL(page.url()).pathname, '/tasks');
});
