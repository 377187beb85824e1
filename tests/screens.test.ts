import assert from 'node:assert/strict';
import { test } from 'node:test';
import axe from 'axe-core';
import type { Page } from 'playwright-core';
import en from '../src/i18n/locales/en';
import { openApp } from './support/openApp';
import { follow, screenAddresses } from './support/routes';

// The service doesn't say whose page reported an error, so these tests have it to themselves.

const app = openApp();

/** Stands where a text is missing. */
const TEXT_KEY = new RegExp(`(?<![@\\w.-])(${Object.keys(en).join('|')})(\\.[a-z]\\w*)+`);

const seen = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true }).first();

test('every address opens its screen: under a title in words, fit for a screen reader and without an error', async () => {
  const { page } = await app.visit({ scene: 'everyday' });
  await page.waitForURL('**/home');
  await page.evaluate(axe.source);
  const barriers: string[] = [];
  for (const address of screenAddresses()) {
    await follow(page, address);
    const [titles, shown] = await page.evaluate(() => [
      [...document.querySelectorAll('[role=heading],h1,h2')].map((title) => title.textContent),
      document.body.textContent,
    ]);
    assert.ok(!titles.some((title) => /^[a-z]/.test(title)), `${address} is titled ${titles}`);
    assert.doesNotMatch(shown, TEXT_KEY, `${address} shows a text's key`);
    barriers.push(...(await barriersOn(page)).map((barrier) => `${address}: ${barrier}`));
  }
  assert.deepEqual(barriers, []);
  assert.deepEqual(await reportedErrors(page), []);
});

test('an error in one screen leaves the others usable, and the makers hear of it', async () => {
  const { page } = await app.visit({ scene: 'everyday', path: '/settings' });
  await page.route('**/LanguageSettingsScreen-*.js', async (route) => {
    const response = await route.fetch();
    const body = (await response.text()).replace(
      /(\.\w+Screen=function\(\w*\)\{)/,
      '$1throw Error("broken");',
    );
    await route.fulfill({ response, body });
  });
  await page.reload();
  await seen(page, 'Language').click();
  await seen(page, 'This page hit a snag').waitFor();
  assert.deepEqual(await reportedErrors(page), ['screen: broken']);
  await page.goBack();
  await seen(page, 'Theme Mode').waitFor();
});

/** What keeps people who hear or enlarge the screen from using it. */
function barriersOn(page: Page): Promise<string[]> {
  const rules = Object.fromEntries(UNASKED.map((id) => [id, { enabled: false }]));
  return page.evaluate(
    async (options) => {
      const { violations } = await (window as unknown as { axe: typeof axe }).axe.run(options);
      return violations.flatMap(({ help, nodes }) => nodes.map(({ html }) => `${help}: ${html}`));
    },
    { rules, resultTypes: ['violations' as const] },
  );
}

/**
 * The app's colours have a measure of their own, and an app that is one page has no landmarks. Names are compared with
 * texts as if those that stand below each other were one word.
 */
const UNASKED = axe
  .getRules()
  .map(({ ruleId }) => ruleId)
  .filter((id) => /contrast|landmark|^region$|label-content/.test(id));

/** What the app has noted for its makers, sent or not. */
async function reportedErrors(page: Page): Promise<string[]> {
  const waiting = await page.evaluate(
    () => localStorage['corvanta:@corvanta/client_error_log_queue'] ?? '[]',
  );
  const { body: sent } = await app.server.ask('GET', '/test/client-errors');
  return [...JSON.parse(waiting), ...sent].map(({ source, message }) => `${source}: ${message}`);
}
