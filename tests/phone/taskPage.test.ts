import assert from 'node:assert/strict';
import { test } from 'node:test';
import { setTimeout } from 'node:timers/promises';
import { tasksOf } from '../support/tasks';
import { openPhones } from './openPhones';

const app = openPhones();
const EMAIL = 'pages@example.com';

test('what is written in a task’s editors outlives the app, and is saved by the phone’s back', async () => {
  const phone = await app.phone('everyday', EMAIL);
  const find = async () =>
    (await tasksOf(app.server, EMAIL)).find(({ title }) => title === 'Renew the passport');
  const page = `corvanta://task/${(await find())?.id}`;
  phone.open();
  await phone.see("What's next?");
  phone.open(page);
  await phone.press('Add a description...');
  await phone.type('Add a description...', 'The old one is in the drawer');
  phone.leave();
  phone.end();

  const { service } = phone;
  phone.service = null;
  phone.open(page);
  await phone.see('Discard');
  phone.back();
  await phone.until('the editor to close', () => !phone.layer);
  await phone.see('The old one is in the drawer');
  await phone.press('Add a subtask yourself');
  await phone.type('Enter a subtask', 'Take a photo');
  phone.back();
  await phone.see('Take a photo');
  phone.service = service;

  const isThere = async () => (await find())?.subtasks?.length && (await find())?.description;
  for (let tries = 0; tries < 200 && !(await isThere()); tries++) await setTimeout(100);
  const saved = await find();
  assert.equal(saved?.description, 'The old one is in the drawer');
  assert.deepEqual(
    saved?.subtasks?.map(({ title }) => title),
    ['Take a photo'],
  );
});

test('a task that is too big becomes a first step', async () => {
  const phone = await app.phone('empty');
  phone.open();
  await phone.see("What's next?");
  phone.open('corvanta://task-breakdown');
  await phone.type('Enter a task to break down...', 'Clean the kitchen');
  await phone.press('Send');
  await phone.press('Take a bag and throw in whatever is rubbish');
  phone.back();
  await phone.until('the page to close', () => phone.address !== '/task-breakdown');
  phone.open('corvanta://task-breakdown');
  await phone.see('Pick up where you left off · 1 of 3 steps done');
  await phone.press('Clean the kitchen');
  await phone.until('deep focus', () => phone.address === '/deep-focus');
});
