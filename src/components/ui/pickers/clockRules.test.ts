import { clockPoint, clockValueAt } from './clockRules';

/** Somewhere on the face, by the angle from its top and the distance from its centre. */
const touch = (degrees: number, distance: number) => {
  const angle = ((degrees - 90) * Math.PI) / 180;
  return [125 + distance * Math.cos(angle), 125 + distance * Math.sin(angle)] as const;
};

test.each([
  ['hour', 0, 91, 0],
  ['hour', 90, 91, 3],
  ['hour', 14.9, 91, 0],
  ['hour', 15.1, 91, 1],
  ['hour', 345.1, 91, 0],
  ['hour', 0, 60, 12],
  ['hour', 330, 60, 23],
  ['minute', 3.1, 91, 1],
  ['minute', 357.1, 91, 0],
  ['minute', 42, 60, 7],
  ['hour', 90, 29, null],
  ['hour', 90, 31, 15],
  ['hour', 90, 134.9, 3],
  ['hour', 90, 136, null],
] as const)('%s stage: %f degrees, %f from the centre, are %s', (stage, degrees, distance, value) => {
  expect(clockValueAt(...touch(degrees, distance), stage)).toBe(value);
});

test('each hour is found where it is drawn', () => {
  for (let hour = 0; hour < 24; hour++) {
    const { x, y } = clockPoint(hour, 'hour');
    expect(clockValueAt(x, y, 'hour')).toBe(hour);
  }
});
