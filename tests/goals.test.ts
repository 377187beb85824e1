import assert from 'node:assert/strict';
import type { Page as BrowserPage } from 'playwright-core';
import { pageActions } from '../server/areas/goals/pageActions';
import type { Page } from '../src/domain/goals/page';
import type { Project } from '../src/domain/goals/project';
import { openApp } from './support/openApp';
import { follow } from './support/routes';
import { test } from './support/sideBySide';
import { stored } from './support/storedTexts';

const app = openApp();

const button = (page: BrowserPage, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });
const seen = (page: BrowserPage, text: string) => page.getByText(text).filter({ visible: true }).first();

test('a goal, its project and their tasks are made without a network, and belong together for all devices', async () => {
  const { page, email, isLive } = await app.visit({ scene: 'empty', path: '/tasks' });
  await isLive;
  await page.getByRole('tab', { name: 'Projects' }).click();
  await button(page, 'Goals').click();
  await seen(page, 'No goals yet').waitFor();
  await page.route('**/api/**', (route) => route.abort());
  await button(page, 'Add').click();
  await page.getByPlaceholder('What do you want to achieve?').fill('Swim');
  await button(page, 'Save').click();
  await seen(page, 'Swim').click();
  await button(page, 'Add Project').click();
  await button(page, 'New Project').click();
  await page.getByPlaceholder("What's this project about?").fill('Lessons');
  await button(page, 'Save').click();
  await seen(page, 'Lessons').click();
  const field = page.getByPlaceholder('Add a task').filter({ visible: true });
  for (const title of ['Find goggles', 'Book the course']) {
    await field.fill(title);
    await field.press('Enter');
  }
  await page.getByRole('checkbox', { name: 'Find goggles' }).filter({ visible: true }).click();
  await page.getByRole('tab', { name: /^Done\s+1$/ }).waitFor();
  await stored(page, 'Swim', 'Lessons', 'Find goggles', 'Book the course');
  await page.goBack();
  await page.unroute('**/api/**');

  type Told = { title: string; goal?: { title: string }; taskCount: number; completedTasks: number };
  const [project] = await app.served<Told[]>(
    email,
    'projects',
    ([one]) => one?.taskCount === 2 && one.completedTasks === 1,
  );
  assert.deepEqual([project?.title, project?.goal?.title], ['Lessons', 'Swim']);
  const { page: other } = await app.visit({ scene: 'empty', email, path: '/tasks' });
  await other.getByRole('tab', { name: 'Projects' }).click();
  await seen(other, 'Lessons').waitFor();
  await seen(other, 'Book the course').waitFor();

  const figures = async (...names: string[]) => {
    for (const name of names) await page.getByRole('img', { name }).filter({ visible: true }).waitFor();
  };
  await figures('Progress: 50%', 'Tasks: 1/2');
  await other.getByRole('checkbox', { name: 'Book the course' }).click();
  await figures('Progress: 100%', 'Tasks: 2/2');
});

test('who writes on a page while the assistant changes it is told, and chooses', async () => {
  const { page, email } = await app.visit({ scene: 'empty', path: '/home' });
  const user = await app.server.seed('empty', email);
  const pages = pageActions(app.server.service);
  const { id } = pages.create(user.id, { title: 'Garden', purpose: 'IDEA', content: 'Herbs' });
  await page.goto(new URL(`/pages/${id}`, app.server.url).href);
  await seen(page, 'Herbs').waitFor();
  await page.route('**/api/**', (route) => route.abort());
  await button(page, 'Edit').click();
  await page.getByRole('textbox', { name: 'Description' }).fill('Herbs and roses');
  await button(page, 'Save').click();
  await seen(page, 'Herbs and roses').waitFor();
  pages.change(user.id, pages.find(user.id, id) as Page, { content: 'Only herbs', title: 'Balcony' });
  await page.unroute('**/api/**');
  const note = page.getByRole('alert').filter({ hasText: 'Herbs and roses' });
  await note.waitFor();
  await seen(page, 'Only herbs').waitFor();
  await button(page, 'Use mine').click();
  const kept = await app.served<Page>(email, `pages/${id}`, ({ version }) => version === 3);
  assert.deepEqual([kept.title, kept.content], ['Balcony', 'Herbs and roses']);
  await note.waitFor({ state: 'detached' });
});

test('a list or record that could not be had comes by itself once the service can be reached', async () => {
  const { page, email, isLive } = await app.visit({ scene: 'everyday', path: '/settings' });
  await isLive;
  const [project] = await app.served<Project[]>(email, 'projects', () => true);
  assert.ok(project);
  for (const [path, text] of [
    ['/goals', 'Swim one kilometre'],
    [`/project/${project.id}`, project.title],
  ] as const) {
    await page.route(/\/(api|health)\b/, (route) => route.abort());
    await follow(page, path);
    await button(page, 'Retry').waitFor();
    await page.unroute(/\/(api|health)\b/);
    await seen(page, text).waitFor();
  }
});
