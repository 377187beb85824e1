import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { openApp } from './support/openApp';
import { test } from './support/sideBySide';
import { stored } from './support/storedTexts';
import { addTask, arrived } from './support/tasks';

const app = openApp();

const tick = (page: Page, title: string) => page.getByRole('checkbox', { name: title });

async function choose(page: Page, title: string, action: string): Promise<void> {
  await page.getByRole('button', { name: `More: ${title}` }).click();
  await page.getByText(action, { exact: true }).click();
}

test('tasks are added, ticked, edited and deleted without the service, and reach it after a restart', async () => {
  const { page, email } = await app.visit({ scene: 'empty', path: '/tasks' });
  await addTask(page, 'Water the plants');
  await addTask(page, 'Call the bank');
  await arrived(app.server, email, 'Call the bank PENDING', 'Water the plants PENDING');

  await page.route('**/api/**', (route) => route.abort());
  await choose(page, 'Call the bank', 'Edit');
  await page.getByRole('textbox', { name: 'Task Title' }).fill('Write to the bank');
  await page.getByRole('button', { name: 'Save' }).click();
  await addTask(page, 'Buy milk');
  await addTask(page, 'Not this one');
  await choose(page, 'Not this one', 'Delete');
  await page.getByRole('button', { name: 'Delete' }).click();
  await tick(page, 'Water the plants').click();
  await page.getByRole('button', { name: 'Skip' }).click();
  await page.getByRole('textbox', { name: 'Add Task' }).fill('Half a thou');
  await stored(page, 'Half a thou');

  await page.reload();
  await tick(page, 'Write to the bank').waitFor();
  assert.equal(await tick(page, 'Water the plants').isChecked(), true);
  assert.equal(await tick(page, 'Not this one').count(), 0);
  assert.equal(await page.getByRole('textbox', { name: 'Add Task' }).inputValue(), 'Half a thou');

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
  await page.getByRole('button', { name: 'Skip' }).click();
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

test('ticking the first task by the space bar leaves the others in their places', async () => {
  const { page } = await app.visit({ scene: 'everyday', path: '/tasks' });
  await tick(page, 'Send in the travel receipts').press('Space');
  await page.getByRole('dialog').waitFor();
  await page.keyboard.press('Escape');
  await page.waitForTimeout(1500);
  const next = await tick(page, 'Return the library books').boundingBox();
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
      return { scrolled: list?.scrollTop, name: control?.ariaLabel ?? '', isSeen: top > 100 && top < 844 };
    });
  await page.locator('[data-index="9"]').waitFor();
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 3000);
  await page.locator('[data-index="60"]').waitFor();

  await page.locator('[data-index="55"]').getByRole('button', { name: 'More: ' }).focus();
  const menu = await place();
  await page.keyboard.press('Enter');
  await page.getByText('Delete', { exact: true }).click();
  await page.getByRole('button', { name: 'Delete' }).click();
  await page.waitForFunction((name) => {
    const now = document.activeElement?.ariaLabel;
    return now?.startsWith('More: ') && now !== name;
  }, menu.name);
  await page.waitForTimeout(300);
  assert.deepEqual(await place(), { ...menu, name: (await place()).name });

  await page.keyboard.press('Shift+Tab');
  await page.keyboard.press('Shift+Tab');
  const tick = await place();
  await page.keyboard.press('Space');
  await page.getByRole('dialog').waitFor();
  await page.keyboard.press('Escape');
  await page.waitForFunction((name) => {
    const now = document.activeElement;
    return now?.role === 'checkbox' && now.ariaLabel !== name;
  }, tick.name);
  await page.waitForTimeout(300);
  assert.deepEqual(await place(), { ...menu, name: (await place()).name });
});
