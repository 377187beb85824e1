/*
 * Follows medication plans through the browser: a dose that is taken before its plan gets another
 * time, and a plan that is saved while its photo is still uploading. The first test sets the
 * page's clock and reads the results on the screen. The second holds or breaks the upload's first
 * request to fix the moment at which Save is pressed, then asks the server for the stored plan.
 * `redPill` draws the photo in the page.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { usersTime } from '../server/testZones';
import type { MedicationPlan } from '../src/domain/health/medication';
import { holdAnswers } from './support/holdAnswers';
import { openApp } from './support/openApp';
import { until } from './support/patience';
import { test } from './support/sideBySide';

const app = openApp();

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true });
const open = (page: Page, path: string) => page.goto(new URL(path, app.server.url).href);

test('a dose that was taken stays taken when the form moves its time', async () => {
  const { page } = await app.visit({ scene: 'everyday', path: '/health' });
  await page.clock.install({ time: usersTime('12:30') });
  await button(page, /^Log Medication/).click();
  await page.getByText('Next up: Vitamin D').waitFor();
  // It shows at once, and goes out when the browser has written it down: a page that is left before that has lost it.
  const isKept = page.waitForRequest('**/check');
  await button(page, /Took it/).click();
  await page.getByText('Next up: Omega-3').waitFor();
  await isKept;

  await open(page, '/medications');
  await button(page, /^Vitamin D/).click();
  await page.getByRole('button', { name: '08:00', exact: true }).click();
  const hour = page.getByRole('slider', { name: 'Hour' });
  // A dialog that opens takes the focus, and with it a key that is pressed too early.
  await until('the next hour', async () => {
    if ((await hour.getAttribute('aria-valuenow')) !== '8') return true;
    await hour.press('ArrowUp');
  });
  await button(page, 'OK').click();
  await button(page, 'Save').click();
  // The list knows the new time before the dose has moved.
  await page.getByText('Updated', { exact: true }).waitFor();
  await page.getByText('Every day · 09:00 · 1000 IU').waitFor();
  await open(page, '/health');
  // The dose taken at 08:00 must still count after the move to 09:00; a lost one would give 0/3.
  await page.getByText('Today 1/3').waitFor();
});

test('a plan is saved with the photo that is on its way, and its pill is cut out', async () => {
  const { page, email } = await app.visit({ scene: 'empty', path: '/medication-form' });
  await page.getByPlaceholder(/^Med \/ supplement name/).fill('Iron');
  await page.getByRole('radio', { name: 'Weekly' }).click();
  await button(page, 'Save').click();
  await page.getByText('Please pick weekdays').waitFor();
  await page.getByRole('checkbox', { name: 'Tu' }).click();
  // Used for the first photo and for the second attempt, hence the two names of the button.
  const photograph = async () => {
    await button(page, /Take a pill photo|Retake/).click();
    const chooser = page.waitForEvent('filechooser');
    await button(page, /^Choose from/).click();
    await (await chooser).setFiles({ name: 'pill.png', mimeType: 'image/png', buffer: await redPill(page) });
    await button(page, 'Confirm').click();
  };

  // Does nothing until the request comes in; then the route puts in a function that aborts this
  // very request. Until it is called, the upload hangs.
  let breakOff = () => {};
  await page.route('**/generate-upload-url', (route) => {
    breakOff = () => void route.abort();
  });
  const asked = page.waitForRequest('**/generate-upload-url');
  await photograph();
  await asked;
  // Save is pressed while the upload hangs, and only then does it break. The form must report that
  // and offer Save again, or the second attempt below couldn't be made.
  await button(page, 'Save').click();
  breakOff();
  await page.getByText('Photo upload failed').first().waitFor();
  await button(page, 'Save').waitFor();
  await page.unroute('**/generate-upload-url');

  const answers = await holdAnswers(page);
  await photograph();
  await answers.asked('/api/storage/generate-upload-url');
  // This one press has to be enough: the plan goes out with the photo once the answers are
  // released.
  await button(page, 'Save').click();
  await answers.release();
  await button(page, /^Iron.*Weekly Tu · 08:00/).waitFor();
  const session = await app.server.seed('empty', email);
  const plansNow = async (): Promise<MedicationPlan[]> =>
    (await app.server.ask('GET', '/api/health/medication-plans', undefined, session)).body.data;
  // A missing plan would also count as not pending, so this relies on the list having shown the
  // plan just before.
  await until('the cutout', async () => (await plansNow())[0]?.cutoutStatus !== 'pending');
  const [plan, ...others] = await plansNow();
  // Save was pressed three times in all, yet exactly one plan may exist. Tuesday is stored as 2.
  assert.deepEqual([plan?.cutoutStatus, plan?.daysOfWeek, others.length], ['ready', [2], 0]);
  await page.locator(`img[src="${plan?.cutoutUrl}"]`).waitFor();
});

/** A photo of one pill on a white table. */
async function redPill(page: Page): Promise<Buffer> {
  const url = await page.evaluate(() => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 400, height: 400 });
    const context = canvas.getContext('2d') as CanvasRenderingContext2D;
    context.fillStyle = '#ffffff';
    context.fillRect(0, 0, 400, 400);
    context.fillStyle = '#cc2222';
    // The angle 7 is more than a full turn of about 6.28, so the circle closes. With a radius of
    // 90 it leaves 110 pixels of white on each side.
    context.arc(200, 200, 90, 0, 7);
    context.fill();
    return canvas.toDataURL('image/png');
  });
  // A data URL has its base64 content after the comma.
  return Buffer.from(url.split(',')[1] ?? '', 'base64');
}
