/*
 * Tries the first and last hour of each period, where a shifted bound would show; `late_night`
 * runs across midnight.
 */
import { greetingPeriod } from './greetingPeriod';

test.each([
  ['late_night', 23, 4],
  ['morning', 5, 10],
  ['noon', 11, 12],
  ['afternoon', 13, 17],
  ['evening', 18, 22],
])('a new chat greets by the time of day: %s', (period, first, last) => {
  expect([greetingPeriod(first), greetingPeriod(last)]).toEqual([period, period]);
});
