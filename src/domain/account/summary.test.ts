import { daysSince, displayName } from './summary';

test.each([
  [{ nickname: ' Ann ', email: 'a@x.co' }, 'Ann'],
  [{ nickname: ' ', email: 'ann@x.co' }, 'ann'],
  [null, ''],
])('%j is called %j', (user, name) => {
  expect(displayName(user)).toBe(name);
});

test.each([
  ['2026-12-23T12:00:00Z', 1],
  ['2026-12-23T12:00:01Z', 0],
  // By a device whose clock is behind.
  ['2026-12-26T12:00:00Z', 0],
  [undefined, 7],
])('who came at %s has been here for %i days at noon on Christmas Eve', (createdAt, days) => {
  expect(daysSince(createdAt, Date.parse('2026-12-24T12:00:00Z'))).toBe(days);
});
