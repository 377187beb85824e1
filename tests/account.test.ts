import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { openApp } from './support/openApp';

const app = openApp();

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const open = (page: Page, path: string) => page.goto(new URL(path, app.server.url).href);

test('a photo is framed, cut, sent and stays the avatar; one that the storage refuses changes nothing', async () => {
  const { page } = await app.visit({ scene: 'empty', path: '/account-info' });
  const photo = await paintPhoto(page);
  const choosePhoto = async () => {
    await button(page, 'Tap to change avatar').click();
    const chooser = page.waitForEvent('filechooser');
    await page.getByText('Choose from Gallery').click();
    await (await chooser).setFiles({ name: 'photo.png', mimeType: 'image/png', buffer: photo });
  };
  await app.server.ask('POST', '/test/faults', { path: '/uploads', kind: 'fail', status: 403 });
  await choosePhoto();
  await button(page, 'Confirm').click();
  await page.getByText('Upload to storage failed: 403').waitFor();
  await button(page, 'OK').click();
  assert.equal(await page.locator('img[src*="/files/"]').count(), 0);

  await choosePhoto();
  // Once the cropper stands still, the picture is pulled to the left until its right edge stops it.
  await page.getByLabel('Pinch to zoom, drag to position').hover({ position: { x: 380, y: 300 } });
  await page.mouse.down();
  await page.mouse.move(10, 360, { steps: 20 });
  await page.mouse.up();
  await button(page, 'Confirm').click();
  const avatar = page.locator('img[src*="/files/"]');
  await avatar.waitFor();
  await page.reload();
  assert.deepEqual(await readPicture(page, await avatar.getAttribute('src')), {
    type: 'image/jpeg',
    width: 1024,
    height: 1024,
    isBlue: true,
  });
});

test('a refused password change keeps what was typed; a good one signs the other devices out', async () => {
  const email = 'pat@corvanta.example';
  const account = { email, password: 'old password', name: 'Pat', preferredLanguage: 'en' };
  const signUp = await app.server.ask('POST', '/api/v2/auth/sign-up/email', account);
  const otherDevice = { token: signUp.headers.get('set-auth-token') ?? '' };
  const { page } = await app.visit();
  await page.getByText('Sign in with password').click();
  await page.getByLabel('Email').fill(email);
  await page.getByLabel('Password', { exact: true }).fill('old password');
  await button(page, 'Log In').click();
  await page.waitForURL('**/chat');

  await open(page, '/account-info');
  await page.getByText('Change Password').click();
  await page.getByLabel('Current Password').fill('a wrong one');
  await page.getByLabel('New Password').fill('new password');
  await button(page, 'Save').click();
  await page.getByText('Current password is incorrect').waitFor();
  assert.equal(await page.getByLabel('New Password').inputValue(), 'new password');

  await page.getByLabel('Current Password').fill('old password');
  await button(page, 'Save').click();
  await page.getByText('Password changed successfully').waitFor();
  // Whoever goes back by themselves is not taken back once more.
  await page.goBack();
  await page.waitForTimeout(1500);
  assert.equal(new URL(page.url()).pathname, '/account-info');
  assert.equal((await app.server.ask('GET', '/api/auth/profile', undefined, otherDevice)).status, 401);
  await page.reload();
  await page.getByText(email).first().waitFor();
});

test('the mailed code deletes the account and leads back to the sign-in', async () => {
  const { page, email } = await app.visit({ scene: 'everyday', path: '/account-info' });
  await button(page, 'Permanently Delete Account').click();
  await button(page, "I'm sure, continue deleting").click();
  const code = page.getByPlaceholder('Enter 6-digit code');
  await code.fill('000000');
  await button(page, 'Confirm Delete').click();
  await page.getByText('Invalid or expired code').waitFor();
  await code.fill(await app.mailedCode(email));
  await button(page, 'Confirm Delete').click();
  await page.waitForURL('**/login');
  const again = await app.server.ask('POST', '/api/v2/auth/sign-in/email', {
    email,
    password: 'any password',
  });
  assert.equal(again.body.message, '用户未注册');
});

test('what another device changes of the profile shows within a second', async () => {
  const { page, email } = await app.visit({ scene: 'empty', path: '/account-info' });
  const other = await otherDevice(email);
  const change = (fields: object) => app.server.ask('PUT', '/api/auth/profile', fields, other);
  const shows = (text: string) => page.getByText(text).first().waitFor({ timeout: 1000 });
  // The live connection waits until the start is over.
  await page.waitForTimeout(3000);
  await change({ nickname: 'Augusta' });
  await shows('Augusta');
  await change({ email: 'augusta@corvanta.example' });
  await shows('augusta@corvanta.example');
  await shows('Resend');
  await fetch((await app.server.lastMail('augusta@corvanta.example'))?.link ?? '');
  await shows('Verified');
});

test('a sign-out leaves nothing to the next user: no record, no waiting write', async () => {
  const { page, email } = await app.visit({ scene: 'everyday' });
  for (const place of PLACES) await look(page, place);
  await look(page, '/tasks');
  await writeOffline(page, 'Secret plan');
  const secrets = await personalTexts(page);
  assert.ok(secrets.includes('Secret plan') && secrets.includes(email));
  // Started anew, the app has not even read yet what it has to forget.
  await open(page, '/account-info');
  await logOut(page);
  assert.deepEqual(await storedTexts(page, secrets), []);
  await page.unroute(REQUESTS);
  await assertNextUserFindsOnlyTheirs(page, secrets, { places: PLACES });
});

test('answers that come after a sign-out reach nobody', async () => {
  const { email } = await app.server.seed('everyday');
  const { page } = await app.visit();
  const answers = await holdAnswers(page);
  await signInByCode(page, email);
  await answers.asked('/api/sync/changes');
  await look(page, '/account-info');
  await logOut(page);
  await assertNextUserFindsOnlyTheirs(page, [email, ...(await tasksOf(email))], {
    whenSignedIn: answers.release,
  });
});

test('a tab that stayed open follows when somebody else signs in beside it', async () => {
  const { page } = await app.visit({ scene: 'everyday', path: '/tasks' });
  const beside = await page.context().newPage();
  await open(beside, '/account-info');
  await writeOffline(page, 'Secret plan');
  const secrets = await personalTexts(page);
  await logOut(beside);
  await page.unroute(REQUESTS);
  await assertNextUserFindsOnlyTheirs(beside, secrets);
  const shown = await look(page, '/tasks');
  assert.deepEqual(
    ['Own plan', ...secrets].filter((text) => shown.includes(text)),
    ['Own plan'],
  );
});

test('a session that ended keeps what was written for its user, and for nobody else', async () => {
  const { page, email } = await app.visit({ scene: 'everyday', path: '/tasks' });
  await writeOffline(page, 'Secret plan');
  await endSession(page);
  await signInByCode(page, email);
  await page.waitForTimeout(4000);
  assert.ok((await tasksOf(email)).includes('Secret plan'));

  await look(page, '/tasks');
  await writeOffline(page, 'Second secret');
  const secrets = await personalTexts(page);
  await endSession(page);
  await assertNextUserFindsOnlyTheirs(page, secrets);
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

/** Every request to the service except for signing in and out. */
const REQUESTS = /\/api\/(?!v2)/;

/** Leaves a write waiting on the device. */
async function writeOffline(page: Page, title: string): Promise<void> {
  await page.getByRole('checkbox').first().waitFor();
  await page.route(REQUESTS, (route) => route.abort());
  await page.getByRole('textbox', { name: 'Add Task' }).fill(title);
  await page.keyboard.press('Enter');
  await page.getByRole('checkbox', { name: title }).waitFor();
  // The device writes at most once a second.
  await page.waitForTimeout(1500);
}

async function logOut(page: Page): Promise<void> {
  await button(page, 'Log Out').click();
  await page.waitForURL('**/login');
}

async function signInByCode(page: Page, email: string): Promise<void> {
  await page.getByLabel('Email').fill(email);
  await button(page, 'Continue').click();
  await page.getByText('Check your email').waitFor();
  await page.keyboard.type(await app.mailedCode(email));
  await page.waitForURL('**/home');
}

/** Ends the session from elsewhere, as a changed password does; the device finds out at its next request. */
async function endSession(page: Page): Promise<void> {
  const record = await page.evaluate(() => localStorage.getItem('corvanta.secure:corvanta_auth_cookie'));
  const token = /"value":"([^"]+)/.exec(record ?? '')?.[1];
  await app.server.ask('POST', '/api/v2/auth/sign-out', {}, { token });
  await page.unroute(REQUESTS);
  await page.waitForURL('**/login');
}

/** Lets the service act on all that the app asks for, and keeps its answers back. */
async function holdAnswers(page: Page) {
  const held: { path: string; answer: () => Promise<void> }[] = [];
  await page.route(REQUESTS, async (route) => {
    const response = await route.fetch();
    const path = new URL(route.request().url()).pathname;
    held.push({ path, answer: () => route.fulfill({ response }) });
  });
  return {
    async asked(path: string) {
      while (!held.some((request) => request.path === path)) await page.waitForTimeout(100);
    },
    async release() {
      await Promise.all(held.map(({ answer }) => answer()));
      await page.unroute(REQUESTS);
    },
  };
}

/** Those of the texts that stand in the browser's stores, also within stored JSON; without `wanted` all. */
async function storedTexts(page: Page, wanted?: string[]): Promise<string[]> {
  const stored = await page.evaluate(async () => {
    const database = await new Promise<IDBDatabase>((resolve) => {
      const request = indexedDB.open('corvanta');
      request.onsuccess = () => resolve(request.result);
    });
    const records = database.transaction('records').objectStore('records').getAll();
    await new Promise((resolve) => records.addEventListener('success', resolve));
    database.close();
    return [Object.entries(localStorage), Object.entries(sessionStorage), records.result];
  });
  const texts = new Set(textsIn(stored));
  return wanted ? wanted.filter((text) => texts.has(text)) : [...texts];
}

function textsIn(value: unknown): string[] {
  if (value && typeof value === 'object') return Object.values(value).flatMap(textsIn);
  if (typeof value !== 'string') return [];
  return /^[[{]/.test(value) ? textsIn(JSON.parse(value)) : [value];
}

/**
 * What the device of this user has stored and that of somebody with hardly any data has not; the app's own words and
 * times aside.
 */
async function personalTexts(page: Page): Promise<string[]> {
  ordinaryTexts ??= (async () => {
    const other = await app.visit({ scene: 'empty' });
    await addOwnPlan(other.email);
    for (const place of PLACES) await look(other.page, place);
    return storedTexts(other.page);
  })();
  const ordinary = await ordinaryTexts;
  return (await storedTexts(page)).filter(
    (text) => text.length > 10 && !/^\d{4}-\d\d-\d\d/.test(text) && !ordinary.includes(text),
  );
}
let ordinaryTexts: Promise<string[]> | null = null;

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
  await page.waitForTimeout(4000);
  assert.deepEqual(await storedTexts(page, ['Own plan', ...secrets]), ['Own plan']);
  for (const place of places) {
    const shown = await look(page, place);
    assert.deepEqual(
      secrets.filter((secret) => shown.includes(secret)),
      [],
      place,
    );
  }
  assert.deepEqual(await tasksOf(next.email), ['Own plan']);
}

const addOwnPlan = async (email: string) =>
  app.server.ask('POST', '/api/tasks', { title: 'Own plan' }, await otherDevice(email));

const otherDevice = async (email: string): Promise<{ token: string }> =>
  (await app.server.ask('POST', '/test/seed', { scene: 'empty', email })).body;

async function tasksOf(email: string): Promise<string[]> {
  const { body } = await app.server.ask('GET', '/api/tasks?limit=100', undefined, await otherDevice(email));
  return body.data.tasks.map(({ title }: { title: string }) => title);
}

/** A wide picture, red on its left and blue on its right. */
async function paintPhoto(page: Page): Promise<Buffer> {
  const data = await page.evaluate(() => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 900, height: 300 });
    const brush = canvas.getContext('2d') as CanvasRenderingContext2D;
    brush.fillStyle = 'red';
    brush.fillRect(0, 0, 600, 300);
    brush.fillStyle = 'blue';
    brush.fillRect(600, 0, 300, 300);
    return canvas.toDataURL('image/png');
  });
  return Buffer.from(data.split(',')[1] ?? '', 'base64');
}

/** Its kind, its size, and the red and blue of its first pixel. */
const readPicture = (page: Page, address: string | null) =>
  page.evaluate(async (url) => {
    const file = await (await fetch(url)).blob();
    const picture = await createImageBitmap(file);
    const { width, height } = picture;
    const brush = new OffscreenCanvas(width, height).getContext('2d') as OffscreenCanvasRenderingContext2D;
    brush.drawImage(picture, 0, 0);
    const [red = 0, , blue = 0] = brush.getImageData(0, 0, 1, 1).data;
    return { type: file.type, width, height, isBlue: blue > red };
  }, address ?? '');
