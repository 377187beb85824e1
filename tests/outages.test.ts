import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page, Route } from 'playwright-core';
import { liveConnection, openApp } from './support/openApp';
import { follow, screenAddresses } from './support/routes';
import { stored } from './support/storedTexts';
import { addTask, arrived } from './support/tasks';

const app = openApp();

const offline = (page: Page) => page.getByText("You're offline").filter({ visible: true }).first();

test('of several lines to the service a silent one is left for the next, and nothing happens twice', async (t) => {
  const dead = 'http://localhost:1';
  const [first, second] = [await app.startAnother(), await app.startAnother()];
  const lines = {
    alternativeB: dead,
    alternativeA: first.url,
    mainlandApi: second.url,
    mainlandProxy: app.server.url,
    primary: dead,
  };
  const website = await app.startAnother({ appConfig: { apiUrl: '', lines } });
  t.after(() => Promise.all([first.close(), website.close()]));

  const email = 'far.away@corvanta.example';
  const { page } = await app.visit({ path: new URL('/', website.url).href });
  await app.askForCode(page, email);
  // The code is used up when its answer gets lost, so the next line has to know of it.
  await first.ask('POST', '/test/faults', { path: '/api/v2/auth/sign-in', kind: 'lose' });
  await page.keyboard.type((await first.lastMail(email))?.code ?? '');
  await page.waitForURL('**/chat');
  await second.close();

  await page.getByRole('tab', { name: 'Tasks' }).click();
  await addTask(page, 'Sent by another way');
  await arrived(app.server, email, 'Sent by another way PENDING');
});

test('a service that dies in mid-use is missed, not needed, and found again', async () => {
  const email = 'newcomer@corvanta.example';
  const { page } = await app.visit();
  await everythingFetched(page);
  await app.askForCode(page, email);
  const code = await app.mailedCode(email);
  const loseAnswer = (route: Route) => route.fetch().then(() => route.abort());
  await page.route('**/sign-in/email-otp', loseAnswer, { times: 1 });
  await page.keyboard.type(code);
  await page.getByText('Network error').waitFor();
  // It is used up, but that was this sign-in.
  await page.keyboard.type(code);
  await page.getByRole('tab', { name: 'Tasks' }).click();
  await addTask(page, 'Written before');
  await arrived(app.server, email, 'Written before PENDING');
  const startAgain = await app.killService();
  await offline(page).waitFor();

  const missing: string[] = [];
  page.on('request', (request) => request.resourceType() === 'script' && missing.push(request.url()));
  // People who build the app fetch their own page only when they open it.
  const others = screenAddresses().filter((address) => !['/tasks', '/design-sheet'].includes(address));
  for (const address of [...others, '/tasks']) await follow(page, address);
  await page.getByRole('checkbox', { name: 'Written before' }).click();
  await page.getByRole('button', { name: 'Skip' }).click();
  assert.deepEqual(missing, []);

  await addTask(page, 'Written meanwhile');
  const reconnected = liveConnection(page);
  await startAgain();
  await offline(page).waitFor({ state: 'hidden' });
  await arrived(app.server, email, 'Written before COMPLETED', 'Written meanwhile PENDING');
  await reconnected;
  // Another device of the user changes the language.
  const { token } = await app.server.seed('empty', email);
  await app.server.ask('PUT', '/api/auth/profile', { preferredLanguage: 'de' }, { token });
  await page.getByRole('tab', { name: 'Aufgaben' }).first().waitFor();
});

test('what was said to the assistant without a network leaves by itself', async () => {
  const { page, email, isLive } = await app.visit({ scene: 'empty', path: '/chat' });
  await isLive;
  const startAgain = await app.killService();
  await offline(page).waitFor();
  await page.getByRole('textbox').fill('add buy lemons');
  await page.getByRole('button', { name: 'Send', exact: true }).click();
  await page.getByRole('button', { name: 'Retry' }).waitFor();
  await startAgain();
  await arrived(app.server, email, 'Buy lemons PENDING');
});

test('signs whose fonts could not be fetched come as soon as the network is back', async () => {
  const context = (await app.visit({ scene: 'everyday' })).page.context();
  await context.route('**/*.ttf', (route) => route.abort());
  const page = await context.newPage();
  await page.goto(new URL('/tasks', app.server.url).href);
  const signsAre = (status: string) =>
    page.waitForFunction(
      (wanted) => [...document.fonts].some((font) => font.family === 'FontAwesome' && font.status === wanted),
      status,
    );
  await signsAre('error');
  await context.setOffline(true);
  await offline(page).waitFor();
  await context.unroute('**/*.ttf');
  await context.setOffline(false);
  await signsAre('loaded');
});

test('what is written after the browser has cleared the site’s data under the open page is stored', async () => {
  const { page } = await app.visit({ scene: 'empty', path: '/tasks' });
  await addTask(page, 'Written before');
  const browser = await page.context().newCDPSession(page);
  const { origin } = new URL(app.server.url);
  await browser.send('Storage.clearDataForOrigin', { origin, storageTypes: 'indexeddb' });
  await addTask(page, 'Written after');
  await stored(page, 'Written after');
});

/** The app fetches what it may need one after the other while it is idle, and this at the end. */
async function everythingFetched(page: Page): Promise<void> {
  await page.waitForFunction(() =>
    performance.getEntriesByType('resource').some(({ name }) => name.includes('typesetFormula')),
  );
}
