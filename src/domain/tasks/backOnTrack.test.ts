import { readUserTimezoneFrom } from '@/domain/time';
import { computeBackOnTrackShiftDays } from './backOnTrack';

beforeAll(() => {
  readUserTimezoneFrom(() => 'Asia/Tokyo');
  // Friday, 08:00 in Tokyo
  jest.useFakeTimers({ now: new Date('2030-05-30T23:00:00Z') });
});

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
