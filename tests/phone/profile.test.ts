import assert from 'node:assert/strict';
import { test } from 'node:test';
import { setTimeout } from 'node:timers/promises';
import { permission } from './device';
import { openPhones } from './openPhones';

const app = openPhones();
const EMAIL = 'abroad@corvanta.example';

test('a phone that may not notify its user says why, as often as it is to be enabled', async () => {
  const phone = await app.phone('empty');
  const { ExpoNotificationPermissionsModule: access } = phone.native;
  access.getPermissionsAsync = access.requestPermissionsAsync = async () => permission(false);
  phone.open('corvanta://smart-reminders');
  for (const answer of ['Cancel', 'Open Settings']) {
    await phone.see('This Device · Reminders not enabled');
    await phone.press('Enable');
    await phone.see('Permission Required');
    await phone.press(answer);
  }
});

test('the question about another time zone waits for the settings, and only its buttons answer it', async () => {
  const phone = await app.phone('empty', EMAIL);
  const user = await app.server.seed('empty', EMAIL);
  await app.server.ask('PUT', '/api/auth/profile', { timezone: 'Asia/Tokyo' }, user);
  phone.open('corvanta://settings');
  await phone.see('Launch Page');
  await phone.press('Launch Page');
  await phone.see('Shake to Minimal Mode');
  await setTimeout(1500);
  assert(!phone.layer);
  phone.back();
  await phone.see('Japan Standard Time');
  phone.back();
  await phone.rest();
  await phone.see('Japan Standard Time');
  await phone.press('Maybe Later');
  await phone.until('the end of the question', () => !phone.layer);
  assert.equal(phone.address, '/settings');
});
