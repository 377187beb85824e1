import { readoutSide, secondHandAngle } from './clockHands';

test.each([
  [0, false, -6],
  [140, false, -0.75],
  [280, false, 0],
  [999, false, 0],
  [59_000, false, 348],
  [59_000, true, 354],
])('%d ms into a minute, with less motion: %s, the second hand is at %d°', (ms, isStill, angle) => {
  expect(secondHandAngle(Date.UTC(2026, 2, 5) + ms, isStill)).toBeCloseTo(angle);
});

test.each([
  [12, 10, '25:00', 'below'],
  [12, 30, '25:00', 'above'],
  [18, 0, '25:00', 'below'],
  [18, 15, '25:00', 'above'],
  [9, 37, '25:00', 'above'],
  [9, 38, '25:00', 'below'],
  [9, 38, '1:25:00', 'above'],
])('at %d:%d the digits %s are free of hands %s the middle', (hour, minute, digits, side) => {
  expect(readoutSide(new Date(2026, 2, 5, hour, minute), digits.length > 5)).toBe(side);
});
