import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { liveConnection, openApp } from './support/openApp';
import { until } from './support/patience';
import { stored, storedTexts } from './support/storedTexts';

const SAID = 'Remind me to water the plants tomorrow at nine';

const app = openApp();

async function openVoice(
  options: { permissions?: string[] } = { permissions: ['microphone'] },
): Promise<Page> {
  const { page } = await app.visit({ scene: 'empty', path: '/chat', options });
  await page.getByRole('button', { name: 'Voice input' }).click();
  return page;
}

const button = (page: Page) => page.getByRole('button', { name: 'Hold to Speak' });
const whenWritten = (page: Page, text: string) =>
  page.waitForFunction(
    (wanted) => document.querySelector<HTMLTextAreaElement>('[data-testid="chat-input"]')?.value === wanted,
    text,
  );

/** Puts a finger on the button for that time; the browser's own long press falls into it. */
async function hold(page: Page, ms: number, meanwhile = async () => {}): Promise<void> {
  const box = await button(page).boundingBox();
  assert(box);
  const finger = { x: box.x + 40, y: box.y + box.height / 2 };
  const browser = await page.context().newCDPSession(page);
  await browser.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [finger] });
  await page.getByPlaceholder('Transcribing...').waitFor();
  await page.waitForTimeout(ms);
  await meanwhile();
  await browser.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

test('what is said to the button is a message of the chat', async () => {
  const page = await openVoice();
  await hold(page, 1200);
  await whenWritten(page, SAID);
  await page.getByTestId('chat-send-button').click();
  await page
    .getByText(/water the plants/i)
    .first()
    .waitFor();
  await whenWritten(page, '');
});

test('speech shows while it is spoken, and is whole though the connection breaks off', async () => {
  const page = await openVoice();
  await chooseStreaming(page);
  await page.getByRole('button', { name: 'Voice input' }).click();
  // When the line opens too slowly, the app records a file instead: then it is said once more.
  let said = '';
  for (let isShown = false; !isShown; said += ` ${SAID}`) {
    assert.ok(said.length < 5 * SAID.length, 'speech never shows while it is spoken');
    const spoken = page.getByText(`${said} Remind me`.trim());
    await hold(page, 1200, async () => {
      isShown = await spoken.waitFor({ timeout: 10_000 }).then(
        () => true,
        () => false,
      );
      if (isShown) await app.server.ask('POST', '/test/sockets/cut');
    });
    await whenWritten(page, `${said} ${SAID}`.trim());
  }
});

test('without a microphone nobody talks to the wall', async () => {
  const page = await openVoice({});
  await button(page).click();
  await page.getByText('You need to allow microphone access to use voice features').waitFor();
  await page.getByRole('button', { name: 'Permission Denied' }).click();
  await page.getByText('Microphone Permission', { exact: true }).waitFor();
  assert.equal(await page.getByRole('button', { name: 'Open Settings' }).count(), 0, 'a browser has none');
  await page.getByRole('button', { name: 'Cancel' }).click();
});

/** Has speech sent while it is spoken. The app would write its own settings over that, so it is done where no app runs. */
async function chooseStreaming(page: Page): Promise<void> {
  await stored(page, 'batch');
  const chat = page.url();
  await page.goto(new URL('/favicon.ico', chat).href);
  await until('the chosen way', async () => {
    if ((await storedTexts(page, ['streaming'])).length > 0) return true;
    await page.evaluate(async () => {
      const opening = indexedDB.open('corvanta');
      await new Promise((resolve) => opening.addEventListener('success', resolve));
      const records = opening.result.transaction('records', 'readwrite').objectStore('records');
      const reading = records.get('settings-store');
      await new Promise((resolve) => reading.addEventListener('success', resolve));
      records.put(reading.result.replace('"batch"', '"streaming"'), 'settings-store');
    });
  });
  const isLive = liveConnection(page);
  await page.goto(chat);
  await isLive;
}
