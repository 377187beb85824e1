import assert from 'node:assert/strict';
import { setTimeout } from 'node:timers/promises';
import type { Page } from 'playwright-core';
import { PROFILE_APPS } from '../src/domain/profile/profileApps';
import { endSession } from './support/endSession';
import { holdAnswers, REQUESTS } from './support/holdAnswers';
import { openApp } from './support/openApp';
import { test } from './support/sideBySide';
import { stored, storedTexts } from './support/storedTexts';
import { addTask, tasksOf } from './support/tasks';

// Several people sign in on one device. Nobody may find, send or lose what belongs to another.

const app = openApp();

test('a sign-out keeps only what waits to be sent, and the next user finds not even that', async () => {
  const { page, email } = await app.visit({ scene: 'everyday' });
  for (const place of PLACES) await look(page, place);
  await look(page, '/tasks');
  await writeOffline(page, 'Secret plan');
  const secrets = await personalTexts(page);
  assert.ok(secrets.includes('Secret plan') && secrets.includes(email));
  // Started anew, the app has not even read yet what it has to forget.
  await page.goto(new URL('/account-info', app.server.url).href);
  await logOut(page);
  const left = await storedTexts(page, secrets);
  assert.ok(left.includes('Secret plan') && !left.includes(email), left.join());
  await page.unroute(REQUESTS);
  await assertNextUserFindsOnlyTheirs(page, secrets, { places: PLACES });
});

test('what could not be sent before a sign-out goes out when its user is back', async () => {
  const { page, email } = await app.visit({ scene: 'everyday', path: '/chat' });
  const chats = await app.served<{ mainConversationId: string }>(email, 'conversations?source=chat', Boolean);
  await stored(page, chats.mainConversationId);
  await look(page, '/tasks');
  await writeOffline(page, 'Secret plan');
  await page.routeWebSocket(/\/ws\//, (socket) => socket.close());
  await page.route('**/ws/**', (route) => route.abort());
  await page.goto(new URL('/chat', app.server.url).href);
  await page.getByTestId('chat-input').fill('add milk tomorrow at 9');
  await page.getByTestId('chat-send-button').click();
  await page.getByRole('button', { name: 'Retry' }).waitFor();
  await stored(page, 'add milk tomorrow at 9');
  await page.goto(new URL('/account-info', app.server.url).href);
  await logOut(page);
  await page.unroute(REQUESTS);
  await signInByCode(page, email);
  await arrivedOnce(email, 'Secret plan');
  await look(page, '/tasks');
  await page.getByText('Secret plan').first().waitFor();
  await look(page, '/chat');
  await page.getByRole('button', { name: 'Retry' }).click();
  await page.getByText('“Milk” is on your list').waitFor();
});

test('the next user hears nothing of what the last one does elsewhere, and asks for all of their own data', async () => {
  const { page, email } = await app.visit({ scene: 'everyday', path: '/account-info' });
  // The live connection and the first pull are there.
  await page.waitForTimeout(3000);
  await logOut(page);
  const next = await app.server.seed('everyday');
  const pull = page.waitForRequest(/\/api\/sync\/changes/);
  await signInByCode(page, next.email);
  assert.equal(Number(new Date(new URL((await pull).url()).searchParams.get('since') ?? '')), 0);

  const { token } = await app.server.seed('empty', email);
  await app.server.ask('PUT', '/api/auth/profile', { preferredLanguage: 'de' }, { token });
  await page.waitForTimeout(1500);
  await look(page, '/profile');
  await page.getByText('My Profile').filter({ visible: true }).first().waitFor();
  assert.equal(await page.evaluate(() => document.documentElement.lang), 'en');
});

test('answers that come after a sign-out reach nobody', async () => {
  const { email } = await app.server.seed('everyday');
  const { page } = await app.visit();
  const answers = await holdAnswers(page);
  await signInByCode(page, email);
  await answers.asked('/api/sync/changes');
  await look(page, '/account-info');
  await logOut(page);
  await assertNextUserFindsOnlyTheirs(page, [email, ...(await titlesOf(email))], {
    whenSignedIn: answers.release,
  });
});

test('a tab that stayed open follows when somebody else signs in beside it', async () => {
  const { page } = await app.visit({ scene: 'everyday', path: '/tasks' });
  const beside = await page.context().newPage();
  await beside.goto(new URL('/account-info', app.server.url).href);
  await writeOffline(page, 'Secret plan');
  const secrets = await personalTexts(page);
  await logOut(beside);
  await page.unroute(REQUESTS);
  await assertNextUserFindsOnlyTheirs(beside, secrets);
  await look(page, '/tasks');
  await page.getByRole('checkbox', { name: 'Own plan' }).waitFor();
  const shown = await page.evaluate(() => document.body.textContent);
  assert.deepEqual(
    secrets.filter((text) => shown.includes(text)),
    [],
  );
});

test('a session that ended keeps what was written for its user, also while somebody else is there', async () => {
  const { page, email } = await app.visit({ scene: 'everyday', path: '/tasks' });
  await writeOffline(page, 'Secret plan');
  await expireSession(page);
  await signInByCode(page, email);
  await arrivedOnce(email, 'Secret plan');

  await look(page, '/tasks');
  await writeOffline(page, 'Second secret');
  const secrets = await personalTexts(page);
  await expireSession(page);
  await assertNextUserFindsOnlyTheirs(page, secrets);
  await expireSession(page);
  await signInByCode(page, email);
  await arrivedOnce(email, 'Second secret');
});

const PLACES = [
  '/home',
  '/tasks',
  '/chat',
  '/focus',
  '/profile',
  '/habits',
  '/health',
  '/goals',
  '/fridge',
  '/cabinet',
  '/subscription-tracker',
  '/messages',
  '/companion',
  '/journal',
  '/account-info',
];

/** Goes to a screen within the running app, gives it time to fetch and store its data, and answers what it shows. */
async function look(page: Page, place: string): Promise<string> {
  await page.evaluate((path) => {
    history.pushState(null, '', path);
    dispatchEvent(new PopStateEvent('popstate'));
  }, place);
  await page.waitForTimeout(500);
  return page.evaluate(() => document.body.textContent);
}

/** Leaves a write waiting on the device. */
async function writeOffline(page: Page, title: string): Promise<void> {
  await page.getByRole('checkbox').first().waitFor();
  await page.route(REQUESTS, (route) => route.abort());
  await addTask(page, title);
  await stored(page, title);
}

async function logOut(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'Log Out' }).click();
  await page.waitForURL('**/login');
  // The sign-in is there at once; the device forgets its user last.
  await page.waitForFunction(() => !localStorage.getItem('corvanta.secure:current_user_id'));
}

async function signInByCode(page: Page, email: string): Promise<void> {
  await app.askForCode(page, email);
  await page.keyboard.type(await app.mailedCode(email));
  await page.waitForURL('**/home');
}

async function expireSession(page: Page): Promise<void> {
  await endSession(app.server, page);
  await page.unroute(REQUESTS);
  await page.waitForURL('**/login');
}

/**
 * What the device of this user has stored and that of somebody with hardly any data has not; the app's own words and
 * times aside.
 */
async function personalTexts(page: Page): Promise<string[]> {
  // Whoever arranged their profile holds the names of its apps.
  const ordinary = [...(await storedTexts(await ordinaryPage())), ...PROFILE_APPS.map(({ id }) => id)];
  return (await storedTexts(page)).filter(
    (text) => text.length > 10 && !/^\d{4}-\d\d-\d\d/.test(text) && !ordinary.includes(text),
  );
}

/** Somebody with hardly any data, who has looked at everything. */
function ordinaryPage(): Promise<Page> {
  ordinary ??= (async () => {
    const { page, email } = await app.visit({ scene: 'empty' });
    await addOwnPlan(email);
    for (const place of PLACES) await look(page, place);
    // There it learns last what the service can do.
    await look(page, '/chat');
    return page;
  })();
  return ordinary;
}
let ordinary: Promise<Page> | null = null;

/** Signs somebody else in, who must find their own data and nothing of the user before them. */
async function assertNextUserFindsOnlyTheirs(
  page: Page,
  secrets: string[],
  { places = ['/home', '/tasks'], whenSignedIn = async () => {} } = {},
): Promise<void> {
  const next = await app.server.seed();
  await addOwnPlan(next.email);
  await signInByCode(page, next.email);
  await whenSignedIn();
  await stored(page, 'Own plan');
  await page.waitForTimeout(2000);
  const left = await storedTexts(page, secrets);
  // Every device stores some records of its own, one sooner than the other.
  if (left.length > 0) await stored(await ordinaryPage(), ...left);
  for (const place of places) {
    const shown = await look(page, place);
    assert.deepEqual(
      secrets.filter((secret) => !left.includes(secret) && shown.includes(secret)),
      [],
      place,
    );
  }
  assert.deepEqual(await titlesOf(next.email), ['Own plan']);
}

/** For today, so that the list of tasks shows it at once. */
const addOwnPlan = async (email: string) =>
  app.server.ask(
    'POST',
    '/api/tasks',
    { title: 'Own plan', dueAt: new Date().toISOString() },
    await app.server.seed('empty', email),
  );

/** Waits until the service holds the task, and sees that it is there only once. */
async function arrivedOnce(email: string, title: string): Promise<void> {
  const found = async () => (await titlesOf(email)).filter((other) => other === title).length;
  for (let tries = 0; tries < 60 && (await found()) === 0; tries++) await setTimeout(500);
  assert.equal(await found(), 1);
}

const titlesOf = async (email: string) => (await tasksOf(app.server, email)).map(({ title }) => title);
