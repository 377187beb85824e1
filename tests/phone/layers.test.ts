import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openPhones } from './openPhones';

const app = openPhones();

test('back closes the menu or the dialog that lies over a screen, and leaves the screen open', async () => {
  const phone = await app.phone('everyday');
  phone.open('corvanta://tasks');
  for (const [steps, sign] of [
    [[], 'Edit'],
    [['Delete'], 'This is a repeating task'],
  ] as const) {
    for (const step of ['More: Vitamins and a glass of water', ...steps]) await phone.press(step);
    await phone.see(sign);
    phone.back();
    await phone.until(`"${sign}" to go`, () => !phone.texts.includes(sign));
    assert.equal(phone.address, '/tasks');
  }
});
