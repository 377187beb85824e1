import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openPhones } from './openPhones';

const app = openPhones();

test('back closes the menu or the dialog that lies over a screen, and leaves the screen open', async () => {
  const phone = await app.phone('empty');
  phone.open('corvanta://design-sheet');
  for (const [opener, sign] of [
    ['Reading list', 'Put into the archive'],
    ['Fails', 'Try it'],
  ] as const) {
    await phone.press(opener);
    await phone.see(sign);
    phone.back();
    await phone.until(`"${sign}" to go`, () => !phone.texts.includes(sign));
    assert.equal(phone.address, '/design-sheet');
  }
});
