import assert from 'node:assert/strict';
import { test } from 'node:test';
import { setTimeout } from 'node:timers/promises';
import type { Page } from 'playwright-core';
import type { Task } from '../src/domain/tasks/task';
import { openApp } from './support/openApp';

const app = openApp();

const tick = (page: Page, title: string) => page.getByRole('checkbox', { name: title });

async function add(page: Page, title: string): Promise<void> {
  await page.getByRole('textbox', { name: 'Add Task' }).fill(title);
  await page.keyboard.press('Enter');
  await tick(page, title).waitFor();
}

async function choose(page: Page, title: string, action: string): Promise<void> {
  await page.getByRole('button', { name: `More: ${title}` }).click();
  await page.getByText(action, { exact: true }).click();
}

/** Waits until another device of the account would find these tasks, each as "title status". */
async function arrived(email: string, ...expected: string[]): Promise<void> {
  for (let tries = 0; tries < 30; tries++) {
    if ((await onService(email)).join() === expected.join()) return;
    await setTimeout(500);
  }
  assert.deepEqual(await onService(email), expected);
}

async function onService(email: string): Promise<string[]> {
  const { token } = (await app.server.ask('POST', '/test/seed', { scene: 'empty', email })).body;
  const { body } = await app.server.ask('GET', '/api/tasks', undefined, { token });
  return body.data.tasks.map(({ title, status }: Task) => `${title} ${status}`).sort();
}

test('tasks are added, ticked, edited and deleted without the service, and reach it after a restart', async () => {
  const { page, email } = await app.visit({ scene: 'empty', path: '/tasks' });
  await add(page, 'Water the plants');
  await add(page, 'Call the bank');
  await arrived(email, 'Call the bank PENDING', 'Water the plants PENDING');

  await page.route('**/api/**', (route) => route.abort());
  await choose(page, 'Call the bank', 'Edit');
  await page.getByRole('textbox', { name: 'Task Title' }).fill('Write to the bank');
  await page.getByRole('button', { name: 'Save' }).click();
  await add(page, 'Buy milk');
  await add(page, 'Not this one');
  await choose(page, 'Not this one', 'Delete');
  await page.getByRole('button', { name: 'Delete' }).click();
  await tick(page, 'Water the plants').click();
  await page.getByRole('button', { name: 'Skip' }).click();
  await page.getByRole('textbox', { name: 'Add Task' }).fill('Half a thou');
  await page.waitForTimeout(1500);

  await page.reload();
  await tick(page, 'Write to the bank').waitFor();
  assert.equal(await tick(page, 'Water the plants').isChecked(), true);
  assert.equal(await tick(page, 'Not this one').count(), 0);
  assert.equal(await page.getByRole('textbox', { name: 'Add Task' }).inputValue(), 'Half a thou');

  await page.unroute('**/api/**');
  await arrived(email, 'Buy milk PENDING', 'Water the plants COMPLETED', 'Write to the bank PENDING');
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
