import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openPhones } from './openPhones';

const app = openPhones();

test("a reply's formulas are drawn, its pictures wait for a tap, and its links open in other apps", async () => {
  const phone = await app.phone('empty');
  phone.open('corvanta://design-sheet');
  await phone.see("That's all.");
  // Until the typesetter is there, and where it fails, a formula stands there as it was written.
  await phone.until('a drawn formula', () => !phone.texts.includes('E = mc^2'));
  await phone.press('Show the picture from example.com');
  await phone.until('the picture', () => !phone.texts.includes('A lake in the morning'));
  await phone.press('user guide');
  assert.deepEqual(phone.asked('IntentAndroid', 'openURL'), [['https://example.com/guide']]);
});
