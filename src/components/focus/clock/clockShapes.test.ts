import { arcPath, FULL_TURN, ringSegmentPath } from './clockShapes';

test('a ring that is nearly full leads around its own middle', () => {
  expect(arcPath(100, 80, 90, FULL_TURN)).toMatch(
    /^M 180.00 100.00 A 80 80 0 0 1 20.\d\d 100.\d\d A 80 80 0 0 1 /,
  );
});

test('the outline of a part goes clockwise outside and back inside', () => {
  expect(ringSegmentPath(100, 80, 60, 0, 90)).toBe(
    [
      'M 100.00 20.00 A 80 80 0 0 1 156.57 43.43 A 80 80 0 0 1 180.00 100.00',
      'L 160.00 100.00 A 60 60 0 0 0 142.43 57.57 A 60 60 0 0 0 100.00 40.00 Z',
    ].join(' '),
  );
});
