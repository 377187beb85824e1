import { arcPath, minutesAt } from './durationRules';

test.each([
  [140, 31, 60],
  [249, 140, 15],
  [140, 249, 30],
  [31, 140, 45],
  [140, 120, null],
  [280, 140, null],
])('a finger at %d, %d means %s minutes', (x, y, minutes) => expect(minutesAt(x, y)).toBe(minutes));

test('the ring takes the long way from half an hour on, and closes at a whole one', () => {
  expect(arcPath(30)).toMatch(/0 0 1 140.00 249.00$/);
  expect(arcPath(31)).toMatch(/0 1 1 [\d. ]+$/);
  expect(arcPath(60)).toMatch(/249.00 A .* 140.00 31.00$/);
});
