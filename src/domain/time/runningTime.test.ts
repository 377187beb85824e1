import { runningTime } from './runningTime';

test.each([
  [-3, '00:00'],
  [59.4, '00:59'],
  [59.5, '01:00'],
  [754, '12:34'],
  [3600, '1:00:00'],
  [3725, '1:02:05'],
  [36_000, '10:00:00'],
])('%d seconds are %s', (seconds, text) => expect(runningTime(seconds)).toBe(text));
