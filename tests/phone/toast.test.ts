import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openPhones } from './openPhones';

const app = openPhones();

test('a toast that is dragged a little stays, and leaves when it is flung', async () => {
  const phone = await app.phone('empty');
  phone.open('corvanta://settings');
  phone.service = null;
  await phone.press('Check for Updates');
  const toast = 'Please check your network connection and try again';
  await phone.see(toast);
  await phone.moveGestures({ translationY: -10 });
  assert(phone.texts.includes(toast));
  const flungAt = Date.now();
  await phone.moveGestures({ translationY: -10, velocityY: -900 });
  await phone.until('the toast to leave', () => !phone.texts.includes(toast));
  assert(Date.now() - flungAt < 3000, 'not by the end of its time');
});
