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

test('a shake leads home from any screen, and counts for one', async () => {
  const phone = await app.phone('everyday');
  phone.open();
  await phone.see("What's next?");
  const shake = (x: number) =>
    phone.app?.report('ExponentAccelerometer', 'accelerometerDidUpdate', { x, y: 0, z: 1 });
  for (const address of ['/habits', '/fridge']) {
    phone.open(`corvanta:/${address}`);
    await phone.until(address, () => phone.address === address);
    shake(0.2);
    await phone.rest();
    assert.equal(phone.address, address);
    shake(4);
    await phone.until('the way home', () => phone.address === '/home');
    // Longer than one shake lasts.
    await setTimeout(1900);
  }
});
