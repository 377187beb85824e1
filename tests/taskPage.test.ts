import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { holdAnswers } from './support/holdAnswers';
import { openApp } from './support/openApp';
import { test } from './support/sideBySide';
import { stored } from './support/storedTexts';
import { tasksOf } from './support/tasks';

const app = openApp();
const TITLE = 'Empty one kitchen drawer';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const stepsOf = (page: Page) =>
  page.getByRole('checkbox').evaluateAll((boxes) => boxes.map((box) => box.getAttribute('aria-label')));

test('no step is lost while others add some, answers are late and the app goes away in the middle', async () => {
  const { page, email, isLive } = await app.visit({ scene: 'everyday', path: '/' });
  await isLive;
  const task = (await tasksOf(app.server, email)).find(({ title }) => title === TITLE);
  const elsewhere = await app.server.seed('empty', email);
  const addElsewhere = (title: string) =>
    app.server.ask('POST', '/api/tasks', { title, parentId: task?.id }, elsewhere);

  await page.goto(new URL(`/task/${task?.id}`, app.server.url).href);
  await button(page, 'Add a subtask yourself').click();
  const fields = page.getByRole('textbox', { name: 'Enter a subtask' });
  await fields.first().fill('Everything on the table');
  await fields.last().fill('Take a photo');
  await addElsewhere('Find the spare keys');
  await stored(page, 'Take a photo');
  await page.reload();

  await button(page, 'Discard').waitFor();
  assert.equal(await fields.first().inputValue(), 'Everything on the table');
  await page.getByRole('checkbox', { name: 'Wipe it' }).last().click();
  const answers = await holdAnswers(page);
  await button(page, 'Save').click();
  await button(page, 'Save').waitFor({ state: 'detached' });
  await page.getByRole('checkbox', { name: 'Take a photo' }).waitFor();
  await addElsewhere('Ask who owns the whisk');
  await answers.release();
  await page.getByRole('checkbox', { name: 'Ask who owns the whisk' }).waitFor();

  const expected = [
    'Everything on the table',
    'Keep, give away, bin',
    'Wipe it',
    'Only the keepers go back',
    'Take a photo',
  ];
  const all = [...expected, 'Ask who owns the whisk', 'Find the spare keys'].sort();
  await page.waitForFunction(
    (count) => document.querySelectorAll('[role=checkbox]').length === count + 1,
    all.length,
  );
  assert.deepEqual((await stepsOf(page)).filter((title) => title !== TITLE).sort(), all);
  assert.deepEqual((await stepsOf(page)).slice(1, 6), expected);
  const served = (await tasksOf(app.server, email)).find(({ id }) => id === task?.id);
  assert.deepEqual(served?.subtasks?.map(({ title }) => title).sort(), all);
  assert.deepEqual(
    served?.subtasks?.filter(({ status }) => status === 'COMPLETED').map(({ title }) => title),
    ['Wipe it'],
  );
});
