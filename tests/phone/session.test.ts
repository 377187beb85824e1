import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openPhones } from './openPhones';

const app = openPhones();

test('somebody signs in with the mailed code, and is still signed in when Android has ended the app', async () => {
  const email = 'phone@corvanta.example';
  const phone = await app.phone();
  phone.open();
  await phone.type('Email', email);
  await phone.press('Continue');
  await phone.see('Check your email');
  await phone.type('6-digit code', await app.server.mailedCode(email));
  await phone.until('the first tab', () => phone.address === '/chat');

  phone.leave();
  phone.end();
  phone.open('corvanta://tasks');
  await phone.until('the tasks', () => phone.address === '/tasks');
});

test('without the service the app opens with what it has, and says so', async () => {
  const phone = await app.phone('everyday');
  phone.open('corvanta://tasks');
  await phone.see('Send in the travel receipts');
  phone.leave();
  phone.end();
  phone.service = null;
  phone.open('corvanta://tasks');
  await phone.see('Send in the travel receipts');
  await phone.see(/offline/i);
  assert.equal(phone.isSplashShown, false);
});
