import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { openApp } from './support/openApp';

const PICTURE = 'assets/images/icon.png';

const app = openApp();

/** The first composer of the design sheet. */
async function openComposer(): Promise<Page> {
  const { page } = await app.visit({
    scene: 'everyday',
    path: '/design-sheet',
    options: { reducedMotion: 'reduce' },
  });
  await page.getByTestId('chat-input').first().click();
  return page;
}

const field = (page: Page) => page.getByTestId('chat-input').first();

test('a key press changes nothing but the field', async () => {
  const page = await openComposer();
  await page.keyboard.type('Plan');
  await page.evaluate(() => {
    const composer = document.querySelector('[data-testid="chat-input"]')?.parentElement?.parentElement;
    const changed: string[] = Object.assign(window, { changed: [] }).changed;
    new MutationObserver((changes) => {
      for (const { target } of changes) {
        const element = target instanceof Element ? target : target.parentElement;
        if (!element?.closest('[data-testid="chat-input"]'))
          changed.push(element?.ariaLabel ?? element?.className ?? '');
      }
    }).observe(composer as Element, {
      subtree: true,
      childList: true,
      attributes: true,
      characterData: true,
    });
  });
  await page.keyboard.type(' my day');
  assert.equal(await field(page).inputValue(), 'Plan my day');
  assert.deepEqual(await page.evaluate('changed'), []);
});

test('a task is chosen in mid-sentence, and writing goes on there, also after the message was sent', async () => {
  const page = await openComposer();
  await page.keyboard.type('Help with  soon');
  for (let i = 0; i < 5; i += 1) await page.keyboard.press('ArrowLeft');
  await page.keyboard.type('@LIBR');
  await page.getByRole('button', { name: 'Return the library books' }).click();
  await page.waitForFunction(() => (document.activeElement as HTMLTextAreaElement).selectionStart === 36);
  await page.keyboard.type('please');
  assert.equal(await field(page).inputValue(), 'Help with @Return the library books please soon');
  await page.getByTestId('chat-send-button').first().click();
  await page.getByText('"taskMentions":[{"id"').waitFor();
  await page.keyboard.type('Next');
  assert.equal(await field(page).inputValue(), 'Next');
});

test('the field is as high as its text, up to a limit', async () => {
  const page = await openComposer();
  const height = () => field(page).evaluate((element: HTMLElement) => element.offsetHeight);
  const one = await height();
  await page.keyboard.type('1\n2\n3');
  const three = await height();
  assert.equal(three, one + 44);
  await page.keyboard.type('\n4\n5\n6\n7\n8');
  assert.equal(await height(), 120);
  await field(page).fill('');
  assert.equal(await height(), one);
});

test('pictures of the device are a message that the service holds', async () => {
  const page = await openComposer();
  await page.getByRole('button', { name: 'Add photo or mode' }).first().click();
  const search = page.getByRole('switch', { name: 'Web search' });
  await search.click();
  assert.equal(await search.getAttribute('aria-checked'), 'false');
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Photos' }).click();
  await (await chooser).setFiles([PICTURE, PICTURE]);
  await search.waitFor({ state: 'detached' });
  await page.waitForFunction(
    () => document.querySelector('[data-testid="chat-send-button"]')?.ariaBusy === 'false',
  );
  await page.getByTestId('chat-send-button').first().click();
  const sent = await page.getByText('"messageKind":"image"').textContent();
  const { images } = JSON.parse(sent?.replace('Sent: ', '') ?? '');
  assert.equal(images.length, 2);
  assert.equal((await fetch(images[1].url)).status, 200);
});
