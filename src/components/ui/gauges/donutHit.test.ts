import { donutHit } from './donutHit';

test.each([
  ['right of the top', 1, -60, 0],
  ['at the right', 60, 0, 0],
  ['at the foot', -1, 60, 1],
  ['left of the top', -1, -60, 2],
  ['in the hole', 10, 10, null],
  ['far outside', 90, 0, null],
])('a tap %s of the ring', (_, x, y, part) => {
  expect(donutHit([50, 25, 25], { x, y, radius: 60, band: 30 })).toBe(part);
});
