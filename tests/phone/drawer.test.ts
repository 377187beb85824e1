import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openPhones } from './openPhones';

const app = openPhones();

const OLD = 'Ideas for Grandma’s birthday';

test('back closes the drawer and what lies over it one by one, and a long press leads to a new title', async () => {
  const phone = await app.phone('everyday');
  phone.open('corvanta://chat');
  await phone.press('Other Conversations');
  await phone.hold(OLD);
  await phone.press('Rename');
  await phone.see('Rename chat');
  phone.back();
  await phone.until('the dialog to close', () => !phone.texts.includes('Rename chat'));
  await phone.see(OLD);

  await phone.hold(OLD);
  await phone.press('Rename');
  await phone.type('New name', 'Grandma turns 80');
  await phone.press('Save');
  await phone.see('Grandma turns 80');
  phone.back();
  await phone.until('the drawer to close', () => !phone.texts.includes('New Conversation'));
  assert.equal(phone.address, '/chat');

  await phone.press('Other Conversations');
  await phone.press('Grandma turns 80');
  await phone.see('Her garden, and the summers at the lake');
  assert.equal(phone.texts.includes('New Conversation'), false);
});
