import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { usersDay, usersTime } from '../server/testZones';
import type { HealthSummary } from '../src/domain/health/healthSummary';
import { openApp } from './support/openApp';
import { test } from './support/sideBySide';
import { stored } from './support/storedTexts';
import { addTask, arrived, slideTask } from './support/tasks';

const app = openApp();

const tick = (page: Page, title: string) => page.getByRole('checkbox', { name: title });
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

test('tasks are added, ticked, edited and deleted without the service, and reach it after a restart', async () => {
  const { page, email } = await app.visit({ scene: 'empty', path: '/tasks' });
  await addTask(page, 'Water the plants');
  await addTask(page, 'Call the bank');
  await arrived(app.server, email, 'Call the bank PENDING', 'Water the plants PENDING');

  await page.route('**/api/**', (route) => route.abort());
  await slideTask(page, 'Water the plants');
  await slideTask(page, 'Call the bank');
  // The first row shuts when the second one opens.
  await page.waitForFunction(() => document.querySelectorAll('[aria-label="Edit"]').length === 1);
  await button(page, 'Edit').click();
  await page.getByTestId('task-title-input').fill('Write to the bank');
  await page.getByTestId('task-save-button').click();
  await addTask(page, 'Buy milk');
  await addTask(page, 'Not this one');
  await slideTask(page, 'Not this one');
  await button(page, 'Delete').click();
  await tick(page, 'Not this one').waitFor({ state: 'detached' });
  await tick(page, 'Water the plants').click();
  await button(page, 'Skip').click();
  await stored(page, 'COMPLETED');

  await page.reload();
  await tick(page, 'Write to the bank').waitFor();
  assert.equal(await tick(page, 'Not this one').count(), 0);
  await page.getByRole('tab', { name: 'Weekly Progress' }).click();
  await button(page, /^Completed/).click();
  await tick(page, 'Water the plants').waitFor();
  assert.equal(await tick(page, 'Water the plants').isChecked(), true);

  await page.unroute('**/api/**');
  await arrived(
    app.server,
    email,
    'Buy milk PENDING',
    'Water the plants COMPLETED',
    'Write to the bank PENDING',
  );
});

test('what was ticked without the service leaves by itself after a restart, though no pull is due', async () => {
  const { page, email } = await app.visit({ scene: 'empty', path: '/tasks' });
  await addTask(page, 'Water the plants');
  await arrived(app.server, email, 'Water the plants PENDING');
  await page.waitForFunction(() =>
    performance.getEntriesByType('resource').some(({ name }) => name.includes('/api/sync/changes')),
  );
  await page.route('**/api/**', (route) => route.abort());
  await tick(page, 'Water the plants').click();
  await button(page, 'Skip').click();
  await stored(page, 'COMPLETED');

  // The list of tasks would ask for them, and so set everything going.
  await page.goto(new URL('/settings', app.server.url).href);
  await page.getByRole('heading', { name: 'Settings' }).first().waitFor();
  await page.unroute('**/api/**');
  await arrived(app.server, email, 'Water the plants COMPLETED');
});

test('an open app shows what another device of the user does', async () => {
  const { page, email } = await app.visit({ scene: 'empty', path: '/tasks' });
  await addTask(page, 'Water the plants');
  const { page: other } = await app.visit({ scene: 'empty', email, path: '/tasks' });
  await tick(other, 'Water the plants').waitFor();
  await addTask(other, 'Call the bank');
  await tick(page, 'Call the bank').waitFor();
});

test('a task is found by its name whatever the list shows, and pulling the list down asks for news', async () => {
  const { page, email } = await app.visit({ scene: 'everyday' });
  // So that it hears of nothing by itself.
  await page.routeWebSocket(/./, () => {});
  await page.route('**/socket.io/**', (route) => route.abort());
  await page.goto(new URL('/tasks', app.server.url).href);
  await tick(page, 'Walk with Sam').waitFor();
  assert.equal(await tick(page, 'Order Grandma').count(), 0);
  await page.getByRole('textbox', { name: 'Search' }).fill('grandma’s cake');
  await button(page, /^Order Grandma’s cake/).click();
  await page.waitForURL('**/task/*');
  await page.goBack();
  await tick(page, 'Walk with Sam').waitFor();

  const session = await app.server.seed('everyday', email);
  const dueAt = new Date().toISOString();
  await app.server.ask('POST', '/api/tasks', { title: 'Feed the fish', dueAt }, session);
  await page.mouse.move(195, 300);
  await page.mouse.down();
  await page.mouse.move(195, 480, { steps: 8 });
  await page.mouse.up();
  await tick(page, 'Feed the fish').waitFor();
});

test('a dose that is ticked without the service stays ticked, and is told later', async () => {
  const { page, email } = await app.visit({ scene: 'everyday' });
  await page.clock.install({ time: usersTime('12:30') });
  await page.goto(new URL('/tasks', app.server.url).href);
  const dose = tick(page, 'Omega-3');
  await dose.waitFor();
  await page.route('**/api/health/**', (route) => route.abort());
  await dose.click();
  const taken = page.getByRole('checkbox', { name: 'Omega-3', checked: true });
  await taken.waitFor();
  await stored(page, 'med_check');
  await page.reload();
  await taken.waitFor();

  await page.unroute('**/api/health/**');
  const today = `health/summary?date=${usersDay()}`;
  await app.served<HealthSummary>(email, today, ({ medications }) => medications?.entries?.length === 1);
});

test('the assistant is asked for new times of all that is overdue', async () => {
  const { page } = await app.visit({ scene: 'everyday', path: '/tasks' });
  await button(page, 'AI Reschedule').click();
  await page.getByText(/2 overdue tasks.*Return the library books.*Send in the travel receipts/s).waitFor();
});

test('ticking the first task by the space bar leaves the others in their places', async () => {
  const { page } = await app.visit({ scene: 'everyday', path: '/tasks' });
  await tick(page, 'Call the dentist').press('Space');
  await page.getByRole('dialog').waitFor();
  await page.keyboard.press('Escape');
  await page.waitForTimeout(1500);
  const next = await tick(page, 'Send Maya the slides').boundingBox();
  assert.ok(next && next.y > 0, 'the list has followed the ticked task');
});

test('the focus stays in sight when its task is deleted, or ticked and moved away', async () => {
  const { page } = await app.visit({ scene: 'heavy', path: '/tasks' });
  /** How far the list has scrolled, and the control with the focus. */
  const place = () =>
    page.evaluate(() => {
      const control = document.activeElement;
      let list = document.querySelector('[data-index]')?.parentElement;
      while (list && list.scrollTop === 0) list = list.parentElement;
      const top = control?.getBoundingClientRect().top ?? 0;
      const name = control?.closest('[data-index]')?.querySelector('[role=checkbox]')?.ariaLabel ?? '';
      return { scrolled: list?.scrollTop, name, isSeen: top > 100 && top < 844 };
    });
  const movedOn = (name: string) =>
    page.waitForFunction((last) => {
      const row = document.activeElement?.closest('[data-index]');
      const now = row?.querySelector('[role=checkbox]')?.ariaLabel;
      return now && now !== last;
    }, name);
  await page.getByRole('tab', { name: 'Weekly Progress' }).click();
  await button(page, /^Upcoming/).click();
  // The list that stood there before is shorter.
  await page.waitForFunction(
    () => (document.querySelector('[data-index]')?.parentElement?.offsetHeight ?? 0) > 4000,
  );
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 3000);
  await page.locator('[data-index="45"]').waitFor();

  await page.locator('[data-index="43"]').getByRole('button').first().focus();
  const row = await place();
  await page.keyboard.press('Delete');
  await button(page, 'Delete').click();
  await movedOn(row.name);
  await page.waitForTimeout(300);
  assert.deepEqual(await place(), { ...row, name: (await place()).name });

  // A dialog that takes its time to open gets the focus after the ticked task has gone.
  await page.addStyleTag({ content: '* { animation-duration: 1500ms !important }' });
  await page.keyboard.press('Shift+Tab');
  const ticked = await place();
  await page.keyboard.press('Space');
  await page.getByRole('dialog').waitFor();
  await page.keyboard.press('Escape');
  await movedOn(ticked.name);
  await page.waitForTimeout(300);
  assert.deepEqual(await place(), { ...row, name: (await place()).name });
});
