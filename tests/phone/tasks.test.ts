import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openPhones } from './openPhones';

const app = openPhones();

/** A phone on which the tasks are open, and what waits until one of them is gone. */
async function withTasks(...tasks: { title: string; rruleString?: string }[]) {
  const phone = await app.phone('empty', `${tasks.length}.tasks@corvanta.example`);
  const user = await app.server.seed('empty', `${tasks.length}.tasks@corvanta.example`);
  for (const [place, task] of tasks.entries()) {
    const dueAt = new Date(Date.now() + place * 1000).toISOString();
    await app.server.ask('POST', '/api/tasks', { dueAt, ...task }, user);
  }
  phone.open('corvanta://tasks');
  const isThere = (title: string) => phone.texts.some((text) => text.includes(title));
  for (const { title } of tasks) await phone.until(title, () => isThere(title));
  return { phone, isThere, gone: (title: string) => phone.until(`${title} to go`, () => !isThere(title)) };
}

test('tasks slide under a finger, one at a time, and are deleted there', async () => {
  const { phone, isThere, gone } = await withTasks(
    { title: 'Water the fig tree' },
    { title: 'Buy stamps' },
    { title: 'Call Jo' },
  );
  await phone.moveGestures({ translationX: -20 });
  await phone.moveGestures({ translationX: -90 });
  await phone.press('Delete');
  await gone('Call Jo');
  assert(isThere('Water the fig tree') && isThere('Buy stamps'));
});

test('who can’t slide a task deletes it by their screen reader, and is asked how much of a repeating one is meant', async () => {
  const { phone, gone } = await withTasks(
    { title: 'Water the fig tree' },
    { title: 'Put the bins out', rruleString: 'FREQ=WEEKLY' },
  );
  await phone.actByReader('Water the fig tree', 'Delete');
  await phone.press('Delete');
  await gone('Water the fig tree');
  await phone.actByReader('Put the bins out', 'Delete');
  await phone.press('Delete all future tasks');
  await gone('Put the bins out');
});
