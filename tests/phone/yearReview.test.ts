import assert from 'node:assert/strict';
import { test } from 'node:test';
import { reviewYear } from '../../src/domain/reports/yearReview';
import { openPhones } from './openPhones';
import { WINDOW } from './renderer';

const app = openPhones();

const LAST = 5 * WINDOW.height;

test('the year moves under the finger, forwards and back, goes to friends, and ends with its music when pulled far', async () => {
  const phone = await app.phone('everyday');
  phone.open();
  await phone.see("What's next?");
  phone.open('corvanta:/year-review');
  await phone.see('Your Title');
  await phone.until('music', () => phone.sounds.size === 1);
  await phone.press('Music');
  assert.equal(phone.sounds.size, 0);
  await phone.press('Music');
  assert.equal(phone.sounds.size, 1);
  phone.open('corvanta:/settings');
  await phone.until('silence under another screen', () => phone.sounds.size === 0);
  phone.back();
  await phone.until('music', () => phone.sounds.size === 1);

  const days = () => phone.animated('d');
  await phone.scrollTo(0.9 * WINDOW.height);
  const onTheirWay = days();
  await phone.scrollTo(WINDOW.height);
  const arrived = days();
  assert.notEqual(arrived, onTheirWay);
  for (let y = 2 * WINDOW.height; y <= LAST; y += WINDOW.height) await phone.scrollTo(y);
  await phone.meet('Close');
  assert.equal(phone.asked('ExpoHaptics', 'selectionAsync').length, 5);

  await phone.see('Share with Friends');
  await phone.pressTwice('Share with Friends');
  assert.deepEqual(phone.asked('ExpoSharing', 'shareAsync'), [
    [
      'file:///cache/view.png',
      { mimeType: 'image/png', dialogTitle: `My ${reviewYear(new Date())} Year in Review` },
    ],
  ]);

  for (let y = LAST; y >= WINDOW.height; y -= WINDOW.height) await phone.scrollTo(y);
  assert.equal(days(), arrived);
  await phone.scrollTo(0.9 * WINDOW.height);
  assert.equal(days(), onTheirWay);

  phone.leave();
  assert.equal(phone.sounds.size, 0);
  phone.open();
  await phone.scrollTo(LAST);
  await phone.moveGestures({ translationY: -75 });
  assert.equal(phone.address, '/year-review');
  await phone.moveGestures({ translationY: -300 });
  await phone.see("What's next?");
  assert.equal(phone.sounds.size, 0);
});
