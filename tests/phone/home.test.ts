import assert from 'node:assert/strict';
import { test } from 'node:test';
import { setTimeout } from 'node:timers/promises';
import { openPhones } from './openPhones';

const app = openPhones();
const DELAY_MS = 1500;

test('who goes back while the focus is being prepared is not taken there later', async () => {
  const phone = await app.phone('everyday');
  phone.open();
  await phone.press("What's next?");
  await phone.see('Start');
  const slow = { path: '/api/ai/action-cards/decompose', kind: 'delay', ms: DELAY_MS };
  await app.server.ask('POST', '/test/faults', slow);
  await phone.press('Start');
  phone.back();
  await phone.until('the start', () => phone.address === '/home');
  await setTimeout(DELAY_MS + 500);
  await phone.rest();
  assert.equal(phone.address, '/home');

  await phone.press("What's next?");
  await phone.press('Start');
  await phone.until('the deep focus', () => phone.address === '/deep-focus');
});
