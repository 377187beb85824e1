import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import sharp from 'sharp';
import { openApp } from './support/openApp';
import { test } from './support/sideBySide';
import { stored } from './support/storedTexts';

const app = openApp({ chatPace: 0 });

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });
const seen = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true }).first();

/** The picture beside the assistant's words. */
const avatarIn = (page: Page) => page.locator('img[src*="/files/"]').filter({ visible: true }).first();

async function say(page: Page, text: string): Promise<void> {
  await page.getByTestId('chat-input').fill(text);
  await page.getByTestId('chat-send-button').click();
}

test('a photo becomes the companion’s look in the chat, on every device, until it is taken back', async () => {
  const { page, email } = await app.visit({ scene: 'empty', path: '/chat' });
  const other = await app.visit({ scene: 'empty', email, path: '/chat' });
  await other.isLive;
  await say(page, 'Remember that I’m vegetarian');
  await seen(page, 'I’ll remember that: “I’m vegetarian”').waitFor();
  await button(page, 'AI: Profile Details').last().click();

  await seen(page, 'Meet your AI companion').waitFor();
  await button(page, 'Corvanta AI').click();
  await page.keyboard.type('Never mind');
  await button(page, 'Cancel').click();
  await button(page, 'Corvanta AI').click();
  await page.getByRole('textbox', { name: 'Name', exact: true }).fill('Kiki');
  const choosing = page.waitForEvent('filechooser');
  await button(page, 'Upload a photo').click();
  const photo = await sharp({ create: { width: 400, height: 300, channels: 3, background: '#3366aa' } })
    .jpeg()
    .toBuffer();
  await (await choosing).setFiles({ name: 'blue.jpg', mimeType: 'image/jpeg', buffer: photo });
  await avatarIn(page).waitFor();
  await button(page, 'Start chatting').click();
  for (const device of [page, other.page]) {
    await avatarIn(device).waitFor();
    await seen(device, 'Kiki').waitFor();
  }

  await page.goto(new URL('/companion', app.server.url).href);
  await button(page, 'Restore default look').click();
  await button(page, 'Confirm').click();
  await avatarIn(other.page).waitFor({ state: 'detached' });
});

test('a text about oneself outlives a refusal and a restart, and leaves the others as they are', async () => {
  const { page } = await app.visit({ scene: 'everyday', path: '/ai-memory-profile' });
  await seen(page, 'Long-term Goals').click();
  await page.getByRole('textbox', { name: 'Long-term Goals' }).fill('Finish one thing a week');
  const refuse = { path: '/api/auth/profile/custom', method: 'PUT', kind: 'fail', status: 500 };
  await app.server.ask('POST', '/test/faults', refuse);
  await button(page, 'Save').click();
  await seen(page, /Couldn't save/).waitFor();
  await stored(page, 'Finish one thing a week');
  await page.reload();
  await button(page, 'Discard').waitFor();
  await button(page, 'Save').click();
  await page.waitForURL((url) => !url.pathname.includes('field'));
  await page.goto(new URL('/ai-memory-profile', app.server.url).href);
  for (const text of [/designer/, /get up at 7/, 'Finish one thing a week']) await seen(page, text).waitFor();
  assert.equal(await button(page, 'Retry').count(), 0);
});
