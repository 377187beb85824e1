import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { usersDay, usersTime } from '../server/testZones';
import type { DailyReport } from '../src/domain/reports/dailyReport';
import { openApp } from './support/openApp';
import { until } from './support/patience';
import { follow } from './support/routes';
import { stored } from './support/storedTexts';

const app = openApp();

const DAY = 86_400_000;

const seen = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true }).first();

test('the journal leads to its days, whose text can be taken along, and opens them without the service too', async () => {
  const { page, email } = await app.visit({ scene: 'everyday', path: '/journal' });
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await seen(page, /^You finished .*Book the eye test/).click();
  await seen(page, 'CORVANTA JOURNAL').waitFor();
  await seen(page, /^Buy oat milk and batteries$/).waitFor();

  await page.getByRole('button', { name: 'Share this entry?' }).click();
  await page.getByRole('button', { name: 'Copy Markdown' }).click();
  await seen(page, 'Export Successful').waitFor();
  const account = await app.server.seed('everyday', email);
  const { data } = (await app.server.ask('GET', `/api/daily-reports/${usersDay(-1)}`, undefined, account))
    .body;
  assert.equal(
    await page.evaluate(() => navigator.clipboard.readText()),
    (data.report as DailyReport).content,
  );

  await page.goBack();
  // Each page that is reached brings the next one, until the oldest report stands there.
  const oldest = await oldestDay(account);
  await until('the oldest report', async () => {
    await page.mouse.move(200, 500);
    await page.mouse.wheel(0, 900);
    return (await page.getByText(oldest).count()) > 0;
  });
  await seen(page, oldest).waitFor();

  await page.route('**/api/**', (route) => route.fulfill({ status: 502, body: '' }));
  await follow(page, `/daily-report?date=${usersDay(-3)}`);
  await seen(page, 'CORVANTA JOURNAL').waitFor();
  await follow(page, `/daily-report?date=../../auth/profile`);
  await seen(page, 'Date parameter not provided').waitFor();
});

async function oldestDay(account: { token: string }): Promise<string> {
  const { data } = (await app.server.ask('GET', '/api/daily-reports/journal?limit=50', undefined, account))
    .body;
  const { date } = data.entries.at(-1).report as DailyReport;
  const day = new Date(`${date}T12:00Z`);
  return day.toLocaleDateString('en-US', {
    weekday: 'long',
    month: 'short',
    day: 'numeric',
    timeZone: 'UTC',
  });
}

test('a new report comes into the chat, and from there onto the screen', async () => {
  const account = await app.server.seed('empty', 'new-day@corvanta.example');
  const { id } = (await app.server.ask('POST', '/api/tasks', { title: 'Sort the receipts' }, account)).body
    .data;
  await app.server.ask('PUT', `/api/tasks/${id}`, { status: 'COMPLETED' }, account);
  await app.server.ask('PUT', '/test/clock', { now: Date.now() + DAY });
  const { page } = await app.visit({ scene: 'empty', email: account.email, path: '/chat' });
  await seen(page, "Today's Journal").click();
  await seen(page, 'CORVANTA JOURNAL').waitFor();
  await seen(page, /^Sort the receipts$/).waitFor();
  await app.server.ask('PUT', '/test/clock', { now: Date.now() });
});

test('on a Sunday a week is written on demand, tells what its charts show, and outlasts a service in trouble', async () => {
  const sunday = usersTime('2030-05-12 12:00');
  await app.server.ask('PUT', '/test/clock', { now: sunday });
  const { page } = await app.visit({ scene: 'everyday' });
  await page.clock.install({ time: sunday });
  await page.goto(new URL('/weekly-report', app.server.url).href);
  await page.getByRole('button', { name: 'Generate Report' }).click();
  await seen(page, 'May 6 – May 12').waitFor();
  const total = await seen(page, /^Total: /).textContent();
  await page.getByText(total?.replace('Total: ', '') ?? '', { exact: true }).waitFor();
  // Whoever reads it at midnight goes on reading about that week.
  await page.clock.fastForward('13:00:00');
  await page.waitForTimeout(1000);
  assert.equal(await seen(page, /^Total: /).textContent(), total);
  await page.clock.setSystemTime(sunday);

  await stored(page, '2030-05-06');
  await page.route('**/api/**', (route) => route.fulfill({ status: 502, body: '' }));
  await page.reload();
  await seen(page, 'May 6 – May 12').waitFor();
  await follow(page, '/weekly-report?weekStart=2030-01-02');
  await seen(page, 'Failed to load weekly report').waitFor();
});
