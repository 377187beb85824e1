/*
 * Pins down what users read about time zones: the offset at the moment, the yearly offsets with
 * the cities, and the match between alias names. Both offset tests swap the shared clock and put
 * it back, because the offsets follow the date.
 */
import { i18n } from '@/i18n';
import { replaceClock } from '@/platform/clock';
import { getTimezoneOffset, isSameZone, TIMEZONE_OPTIONS } from './timezones';
import { zoneDescription } from './zoneTexts';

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
  // Half a year later the two zones with summer time, cut out by the slice, are an hour further
  // ahead.
  expect(offsetsAt('2030-07-31T20:00:30Z', ...zones).slice(1, 3)).toEqual(['UTC+1', 'UTC-4']);
  expect(TIMEZONE_OPTIONS.filter(({ id }) => !getTimezoneOffset(id))).toEqual([]);
});

test.each([
  ['Europe/Berlin', 'GMT+1/+2 Berlin'],
  ['America/New_York', 'GMT-5/-4 New York'],
  ['Australia/Adelaide', 'GMT+9:30/+10:30 Adelaide'],
  ['America/Mexico_City', 'GMT-6 Mexico City'],
  ['Asia/Calcutta', 'GMT+5:30 Kolkata'],
  ['UTC', 'GMT+0 UTC'],
  ['Africa/Lusaka', ''],
])('%s is described as %s', (zone, description) => {
  // Only the year counts here: Adelaide is read at 630 minutes in January and 570 in July, then
  // sorted to +9:30/+10:30.
  const putBack = replaceClock({ now: () => Date.parse('2026-12-24T12:00Z') });
  expect(zoneDescription(zone, i18n.t)).toBe(description);
  putBack();
});

test('a zone is the same under the names of all devices', () => {
  expect(isSameZone('Asia/Calcutta', 'Asia/Kolkata')).toBe(true);
  expect(isSameZone('Europe/Kyiv', 'Europe/Kiev')).toBe(true);
  expect(isSameZone('Europe/Paris', 'Europe/Berlin')).toBe(false);
});
