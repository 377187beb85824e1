/*
 * Checks the limits from `openPaths` by calling them directly with made-up users and computers,
 * where 0 means that a try may go ahead.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openPaths } from './openPaths';

test('strangers who guess codes from many lines keep no owner out, and one line counts as one', () => {
  const enter = openPaths()['/sign-in/email-otp'];
  const guess = (computer: string) => Array.from({ length: 10 }, () => enter?.('ann@x.co', computer)).at(-1);
  for (let line = 0; line < 100; line++) guess(`2001:db8:${line}:1`);
  assert.equal(enter?.('ann@x.co', '10.0.0.1'), 0);
  assert.notEqual(guess('2001:db8:7:2'), 0);
});

// Twenty tries exceed the ten a minute, so the last must answer a wait above 0.
test('whoever found an open session tries no passwords without end', () => {
  const change = openPaths()['/change-password'];
  const tries = Array.from({ length: 20 }, () => change?.('ann', '10.0.0.1'));
  assert.ok(tries.at(-1));
});
