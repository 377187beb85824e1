import { placeOf, valueAfter, valueAt } from './sliderRules';

const VOLUME = { min: 0, max: 1, step: 0.05 };
const LENGTH = { min: 60, max: 10800, step: 60 };

test.each([
  [0.16, VOLUME, 0.15],
  [0.333, { min: 0, max: 100 }, 33],
  [0.5, { min: 0, max: 3, step: 1 }, 2],
  [-0.4, LENGTH, 60],
  [1.2, LENGTH, 10800],
])('a finger at %d of %o sets %d', (place, range, value) => {
  expect(valueAt(place, range)).toBe(value);
});

test('steps end where the slider does, and a value beyond it stands at its end', () => {
  expect(valueAfter(0.1, 1, VOLUME)).toBe(0.15);
  expect(valueAfter(120, -5, LENGTH)).toBe(60);
  expect(placeOf(18000, LENGTH)).toBe(1);
});
