import assert from 'node:assert/strict';
import { test as testAlone } from 'node:test';
import type { Page, Route } from 'playwright-core';
import { openApp } from './support/openApp';
import { test } from './support/sideBySide';
import { storedTexts } from './support/storedTexts';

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
  await page.route('**/uploads/**', (route) => route.fulfill({ status: 403 }), { times: 1 });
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

test('a Google account signs in once it is chosen; a choice that is cancelled says nothing', async () => {
  const { page } = await app.visit();
  const choose = async (answer: string) => {
    const opened = page.waitForEvent('popup');
    await button(page, 'Continue with Google').click();
    const chooser = await opened;
    const closed = chooser.waitForEvent('close');
    // The choice closes its window, at times before the click has been reported as done.
    await chooser
      .getByRole('button', { name: answer })
      .click()
      .catch(() => closed);
    await closed;
  };
  await choose('Cancel');
  await button(page, 'Continue with Google').waitFor();
  assert.equal(await page.getByRole('alert').count(), 0);
  await choose('Continue');
  await page.waitForURL('**/chat');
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

  await page.clock.install();
  await open(page, '/account-info');
  await page.getByText('Change Password').click();
  await page.getByLabel('Current Password').fill('a wrong one');
  await page.getByLabel('New Password').fill('new password');
  await button(page, 'Save').click();
  await page.getByText('Current password is incorrect').waitFor();
  assert.equal(await page.getByLabel('New Password').inputValue(), 'new password');

  await page.getByLabel('Current Password').fill('old password');
  // A hotel's network answers everything with its own page, and with success.
  const hotelPage = (route: Route) => route.fulfill({ contentType: 'text/html', body: '<h1>Wi-Fi' });
  await page.route('**/change-password', hotelPage);
  await button(page, 'Save').click();
  await page.getByText('Please check network connection and try again').first().waitFor();
  await page.unroute('**/change-password');

  await page.clock.pauseAt(Date.now() + 1000);
  await button(page, 'Save').click();
  await page.getByText('Password changed successfully').waitFor();
  // Whoever goes back by themselves is not taken back once more.
  await page.goBack();
  await page.clock.runFor(1500);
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

test('a deleted account leaves nothing on the device, even when the answer gets lost', async () => {
  for (const times of [1, undefined]) {
    const { page, email } = await app.visit({ scene: 'everyday', path: '/tasks' });
    await page.getByText('Return the library books').waitFor();
    await page.evaluate(() => localStorage.setItem('corvanta:kept', 'for their return'));
    await page.goto(new URL('/account-info', app.server.url).href);
    await button(page, 'Permanently Delete Account').click();
    await button(page, "I'm sure, continue deleting").click();
    await page.getByPlaceholder('Enter 6-digit code').fill(await app.mailedCode(email));
    const loseAnswer = async (route: Route) => {
      if (route.request().method() === 'DELETE') await route.fetch();
      await route.abort();
    };
    await page.route('**/api/auth/account', loseAnswer, { times });
    await button(page, 'Confirm Delete').click();
    await page.waitForURL('**/login');
    const mine = [email, 'Return the library books', 'for their return'];
    for (let tries = 0; tries < 600 && (await storedTexts(page, mine)).length > 0; tries++) {
      await page.waitForTimeout(100);
    }
    assert.deepEqual(await storedTexts(page, mine), []);
  }
});

testAlone('what another device changes of the profile shows at once', async () => {
  const { page, email, isLive } = await app.visit({ scene: 'empty', path: '/account-info' });
  const other = await app.server.seed('empty', email);
  const change = (fields: object) => app.server.ask('PUT', '/api/auth/profile', fields, other);
  const shows = (text: string) => page.getByText(text).first().waitFor({ timeout: 30_000 });
  await isLive;
  await change({ nickname: 'Augusta' });
  await shows('Augusta');
  await change({ email: 'augusta@corvanta.example' });
  await app.server.openMailedLink(email);
  await app.server.openMailedLink('augusta@corvanta.example');
  await shows('augusta@corvanta.example');
});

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
