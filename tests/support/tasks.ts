import assert from 'node:assert/strict';
import { setTimeout } from 'node:timers/promises';
import type { Page } from 'playwright-core';
import type { TestServer } from '../../server/testServer';
import type { Task } from '../../src/domain/tasks/task';

/** In the tasks tab. */
export async function addTask(page: Page, title: string): Promise<void> {
  await page.getByTestId('create-task-fab').click();
  await page.getByTestId('task-title-input').fill(title);
  await page.getByTestId('task-save-button').click();
  await page.getByRole('checkbox', { name: title }).waitFor();
}

/** Slides a task's row to the left, which uncovers its buttons. */
export async function slideTask(page: Page, title: string): Promise<void> {
  const box = await page.getByRole('checkbox', { name: title }).boundingBox();
  if (!box) throw new Error(`There is no ${title}`);
  const [x, y] = [box.x + 240, box.y + box.height / 2];
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x - 120, y, { steps: 8 });
  await page.mouse.up();
}

/** The tasks that another device of the account would find. */
export async function tasksOf(server: TestServer, email: string): Promise<Task[]> {
  const { body } = await server.ask(
    'GET',
    '/api/tasks?limit=100',
    undefined,
    await server.seed('empty', email),
  );
  return body.data.tasks;
}

/** Waits until another device of the account would find exactly these tasks, each as "title status". */
export async function arrived(server: TestServer, email: string, ...expected: string[]): Promise<void> {
  const found = async () =>
    (await tasksOf(server, email)).map(({ title, status }) => `${title} ${status}`).sort();
  for (let tries = 0; tries < 240; tries++) {
    if ((await found()).join() === expected.join()) return;
    await setTimeout(250);
  }
  assert.deepEqual(await found(), expected);
}
