import { secondHandAngle } from './clockHands';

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
