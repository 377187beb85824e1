import { test } from 'node:test';
import { openPhones } from './openPhones';

const app = openPhones();

test('who can’t slide a task deletes it by their screen reader, and is asked how much of a repeating one is meant', async () => {
  const email = 'reader@corvanta.example';
  const phone = await app.phone('empty', email);
  const user = await app.server.seed('empty', email);
  const dueAt = new Date(Date.now() + 60_000).toISOString();
  for (const task of [
    { title: 'Water the fig tree' },
    { title: 'Put the bins out', rruleString: 'FREQ=WEEKLY' },
  ])
    await app.server.ask('POST', '/api/tasks', { dueAt, ...task }, user);
  const gone = (title: string) =>
    phone.until(`"${title}" to go`, () => !phone.texts.some((text) => text.includes(title)));
  phone.open('corvanta://tasks');

  await phone.actByReader('Water the fig tree', 'Delete');
  await phone.press('Delete');
  await gone('Water the fig tree');
  await phone.actByReader('Put the bins out', 'Delete');
  await phone.press('Delete all future tasks');
  await gone('Put the bins out');
});
