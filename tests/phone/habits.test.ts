import assert from 'node:assert/strict';
import { test } from 'node:test';
import { setTimeout } from 'node:timers/promises';
import type { Habit, HabitLogEntry } from '../../src/domain/habits/habit';
import { openPhones } from './openPhones';

const app = openPhones();
const EMAIL = 'habits@example.com';

async function served(path = ''): Promise<{ data: Habit[] & { entries: HabitLogEntry[] } }> {
  const user = await app.server.seed('empty', EMAIL);
  return (await app.server.ask('GET', `/api/habits${path}`, undefined, user)).body;
}

test('a check-in without a network outlives the app, and the phone’s back keeps a new order', async () => {
  const phone = await app.phone('empty', EMAIL);
  const user = await app.server.seed('empty', EMAIL);
  for (const title of ['Stretch', 'Read']) await app.server.ask('POST', '/api/habits', { title }, user);
  phone.open('corvanta://habits');
  await phone.see('To Do (2)');

  const { service } = phone;
  phone.service = null;
  await phone.press('Check in: Stretch');
  await phone.type('Note', 'Five minutes, on the floor');
  await phone.press('Save note');
  await phone.see('To Do (1)');
  phone.leave();
  phone.end();
  phone.open('corvanta://habits');
  await phone.see('To Do (1)');
  phone.service = service;

  await phone.press('Show as calendar');
  await phone.see('1 day checked in');
  await phone.hold('Stretch');
  await phone.see('Press and hold the handle to drag and reorder');
  await phone.actByReader('Drag to reorder: Stretch', 'increment');
  phone.back();
  await phone.until('the end of moving', () => !phone.texts.includes('Done'));
  assert.equal(phone.address, '/habits');

  const state = async () => {
    const { data: habits } = await served();
    const stretch = habits.find(({ title }) => title === 'Stretch');
    const { entries } = (await served(`/${stretch?.id}/log/entries`)).data;
    return [habits.map(({ title }) => title), stretch?.todayCount, entries.map(({ note }) => note)];
  };
  const wanted = [['Stretch', 'Read'], 1, ['Five minutes, on the floor']];
  for (let tries = 0; tries < 200 && String(await state()) !== String(wanted); tries++) await setTimeout(100);
  assert.deepEqual(await state(), wanted);

  await phone.press('Stretch');
  await phone.see('Check-in History');
  await phone.see('Five minutes, on the floor');
  await phone.press('Backfill check-in');
  await phone.press('Backfill');
  await phone.until('yesterday', () => phone.texts.includes('Yesterday'));
});
