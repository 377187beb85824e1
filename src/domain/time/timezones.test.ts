import { replaceClock } from '@/platform/clock';
import { getTimezoneOffset, TIMEZONE_OPTIONS } from './timezones';

test('every zone says how far from UTC it is at the moment', () => {
  const offsetsAt = (instant: string, ...zones: string[]) => {
    const putBack = replaceClock({ now: () => Date.parse(instant) });
    const offsets = zones.map(getTimezoneOffset);
    putBack();
    return offsets;
  };
  const zones = ['UTC', 'Europe/London', 'America/New_York', 'Asia/Kathmandu', 'Asia/Tokyo', 'Mars/Base'];
  expect(offsetsAt('2030-01-31T20:00:30Z', ...zones)).toEqual([
    'UTC+0',
    'UTC+0',
    'UTC-5',
    'UTC+5:45',
    'UTC+9',
    '',
  ]);
  expect(offsetsAt('2030-07-31T20:00:30Z', ...zones).slice(1, 3)).toEqual(['UTC+1', 'UTC-4']);
  expect(TIMEZONE_OPTIONS.filter(({ id }) => !getTimezoneOffset(id))).toEqual([]);
});
