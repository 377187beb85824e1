import { test } from 'node:test';
import { KEYBOARD_HEIGHT } from './openKeyboard';
import { openPhones } from './openPhones';

const app = openPhones();

test('a form can be scrolled out from under the whole keyboard', async () => {
  const phone = await app.phone('empty');
  phone.open('corvanta://change-email');
  await phone.type('New Email Address', 'ada@corvanta.example');
  await phone.until('room for it', () => phone.animated('contentInsetBottom') === KEYBOARD_HEIGHT);
});
