import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { QUILLBEAM_DESKTOP_PATH } from '../src/domain/quillbeam/desktopPath';
import { openApp } from './support/openApp';

const app = openApp();

/** Lets the page's camera look at a picture. */
const holdBeforeCamera = (page: Page, picture: Buffer) =>
  page.evaluate(
    async (address) => {
      const image = new Image();
      image.src = address;
      await image.decode();
      const canvas = Object.assign(document.createElement('canvas'), { width: 640, height: 480 });
      navigator.mediaDevices.getUserMedia = async () => {
        setInterval(() => canvas.getContext('2d')?.drawImage(image, 150, 70, 340, 340), 100);
        return canvas.captureStream(10);
      };
    },
    `data:image/png;base64,${picture.toString('base64')}`,
  );

test('the desktop is linked by the code on its page, works on what it is asked, and goes on while nobody looks', async () => {
  const { page } = await app.visit({ scene: 'empty', path: '/quillbeam' });
  const menu = async (item: string) => {
    await page.getByRole('button', { name: 'More actions' }).click();
    await page.getByText(item, { exact: true }).click();
  };
  await page.context().grantPermissions(['camera']);
  const desktop = await page.context().newPage();
  await desktop.goto(new URL(QUILLBEAM_DESKTOP_PATH, app.server.url).href);
  await holdBeforeCamera(page, await desktop.getByRole('img', { name: 'Pairing code' }).screenshot());
  await page.bringToFront();
  await page.getByText('Connect Desktop Bot').waitFor();
  const foreign: string[] = [];
  page.on('request', (request) => {
    if (/^http/.test(request.url()) && !request.url().startsWith(app.server.url)) foreign.push(request.url());
  });
  await menu('Scan QR Code');
  await page.getByRole('button', { name: 'Connect', exact: true }).click();
  await page.getByText('Quillbeam Desktop is now connected').waitFor();
  await desktop.getByText('Connected.').waitFor();
  assert.deepEqual(foreign, []);

  await menu('Choose Directory');
  await page.getByText('/home/robin/recipes').click();
  await page.getByText('Switched to directory: /home/robin/recipes').waitFor();
  await page.getByTestId('chat-input').fill('Sort the soups by season');
  await page.getByRole('button', { name: 'Send' }).click();
  await page.getByText('README.md').waitFor();
  await page.reload();
  await page.getByText('Shall I begin with it?').waitFor();
  await page.getByText('/home/robin/recipes', { exact: true }).waitFor();
  assert.equal(await page.getByText('Sort the soups by season', { exact: true }).count(), 2);

  await page.getByRole('button', { name: 'Compact 12%' }).click();
  await page.getByText('There is room again.').waitFor();
  assert.equal(await page.getByText('Compact 12%').count(), 0);
});
