/*
 * Checks the limit itself: 300 seconds are still told, 301 are not.
 */
import { remainingCallTime } from './call';

test.each([
  [301, false, null],
  [300, false, '5:00'],
  [65, false, '1:05'],
  [65, true, null],
])('with %i seconds left (used up: %s) the call says %s', (remainingSeconds, isUsedUp, said) => {
  expect(remainingCallTime({ exhausted: false, remainingSeconds }, isUsedUp)).toBe(said);
});
