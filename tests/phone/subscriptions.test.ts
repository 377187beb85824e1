import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openPhones } from './openPhones';

const app = openPhones();

test('a finger or the back key closes the sheet of currencies, and a short pull leaves it open', async () => {
  const phone = await app.phone('everyday');
  phone.open('corvanta://subscription-tracker');
  await phone.see('Film club');
  // Its mark among the next charges.
  await phone.meet('Film club');
  const ways = {
    'a long pull': () => phone.moveGestures({ translationY: 120 }),
    'a quick one': () => phone.moveGestures({ translationY: 30, velocityY: 900 }),
    'the back key': () => phone.back(),
  };
  for (const [way, close] of Object.entries(ways)) {
    await phone.press('Select Display Currency');
    await phone.see('Korean Won');
    await phone.moveGestures({ translationY: 60 });
    await phone.rest();
    assert.ok(phone.layer, 'a short pull leaves it open');
    await close();
    await phone.until(`${way} to close it`, () => !phone.layer);
  }
  assert.equal(phone.address, '/subscription-tracker');
});
