/*
 * Checks how far a late repeating task moves, and how dates are shifted by whole days. The zone
 * and the clock are set first, since "late" is judged by the user's wall time, here 31 May 2030,
 * 08:00.
 */
import { readUserTimezoneFrom } from '@/domain/time';
import { computeBackOnTrackShiftDays, shiftIsoDateString, shiftLocalDateString } from './backOnTrack';

beforeAll(() => {
  readUserTimezoneFrom(() => 'Asia/Tokyo');
  // Friday, 08:00 in Tokyo
  jest.useFakeTimers({ now: new Date('2030-05-30T23:00:00Z') });
});

// A daily 09:00 is still ahead today, hence 3 days; 07:00 has passed, hence 4. With a due time of
// 18:00 today's 07:00 isn't over yet, so it is 3 again. Monday's task skips the Thursday that has
// passed and lands on Monday, 3 June.
test.each([
  ['FREQ=DAILY', '2030-05-28 09:00:00', undefined, 3],
  ['FREQ=DAILY', '2030-05-28 07:00:00', undefined, 4],
  ['FREQ=DAILY', '2030-05-28 07:00:00', '2030-05-28 18:00:00', 3],
  ['FREQ=WEEKLY;BYDAY=MO,TH', '2030-05-27 09:00:00', undefined, 7],
  ['FREQ=DAILY;UNTIL=20300530', '2030-05-28 09:00:00', undefined, 0],
  // Only the service has counted, or knows the days that others have.
  ['FREQ=DAILY;COUNT=9', '2030-05-28 09:00:00', undefined, 0],
  ['FREQ=WEEKLY;BYDAY=MO', '2030-05-28 09:00:00', undefined, 0],
  ['FREQ=DAILY', null, undefined, 0],
  [null, '2030-05-28 09:00:00', undefined, 0],
])('%s from %s until %s moves by %i days', (rule, start, due, days) => {
  expect(computeBackOnTrackShiftDays(rule, start, due)).toBe(days);
});

// 2024 is a leap year, so two days after 28 February is 1 March.
test.each([
  ['2024-12-31 18:30:00', 1, '2025-01-01 18:30:00'],
  ['2024-01-15', -15, '2023-12-31'],
  ['2024-02-28 07:00:00', 2, '2024-03-01 07:00:00'],
  ['soon', 3, 'soon'],
  [null, 3, null],
])('the wall time %s moved by %i days is %s', (text, days, moved) =>
  expect(shiftLocalDateString(text, days)).toBe(moved),
);

test('an instant keeps its time of day over the end of a month', () => {
  expect(shiftIsoDateString('2024-03-31T23:30:00Z', 1)).toBe('2024-04-01T23:30:00.000Z');
  expect(shiftIsoDateString(null, 1)).toBeNull();
});
