import {
  getCurrentDayKey,
  getEndOfMonthInTimezone,
  getStartOfWeekInTimezone,
  getStartOfWeekWithDayStart,
  getTodayReferenceDate,
  getTodayStartTime,
  isWithinRange,
  isWithinRangeWithDayStart,
  toDate,
  todayStartInstant,
  userClockAt,
} from './dayStart';
import { toDayKey, toTimeText } from './wallTime';
import { zoneClock } from './zoneClock';

beforeEach(() => jest.useFakeTimers());

/** Wall time of a zone, read by the slow way. */
const shownBySystem = (instant: string, timeZone: string) =>
  new Date(instant).toLocaleString('sv-SE', { timeZone, hourCycle: 'h23' });

test.each([
  ['the hour before New York springs forward', '2024-03-10T06:59:59Z', 'America/New_York'],
  ['the hour after it', '2024-03-10T07:00:00Z', 'America/New_York'],
  ['the first 01:30 of the night it falls back', '2024-11-03T05:30:00Z', 'America/New_York'],
  ['the second 01:30', '2024-11-03T06:30:00Z', 'America/New_York'],
  ['a change by half an hour', '2024-04-06T15:00:00Z', 'Australia/Lord_Howe'],
  ['a quarter past', '2024-05-10T18:15:00Z', 'Asia/Kathmandu'],
  ['the far east', '2024-12-31T10:00:00Z', 'Pacific/Kiritimati'],
  ['the far west', '2024-01-01T10:59:59Z', 'Pacific/Pago_Pago'],
  ['midnight', '2024-05-10T15:00:00Z', 'Asia/Tokyo'],
])('clocks of a zone: %s', (_name, instant, timeZone) => {
  const shown = zoneClock(Date.parse(instant), timeZone).toISOString().slice(0, 19).replace('T', ' ');
  expect(shown).toBe(shownBySystem(instant, timeZone));
});

test.each([
  // Tokyo is 9 hours ahead of UTC.
  ['before the day start', '2024-05-10T18:59:59Z', 'Asia/Tokyo', 240, '2024-05-10 04:00:00'],
  ['at the day start', '2024-05-10T19:00:00Z', 'Asia/Tokyo', 240, '2024-05-11 04:00:00'],
  ['without a day start', '2024-05-10T15:00:00Z', 'Asia/Tokyo', 0, '2024-05-11 00:00:00'],
  ['still last year in the west', '2025-01-01T07:59:00Z', 'America/Los_Angeles', 0, '2024-12-31 00:00:00'],
  ['a day start past the hour', '2024-05-10T01:29:00Z', 'UTC', 90, '2024-05-09 01:30:00'],
])('the current day began: %s', (_name, now, timeZone, dayStartMinute, start) => {
  jest.setSystemTime(new Date(now));
  expect(toTimeText(getTodayStartTime(timeZone, dayStartMinute))).toBe(start);
  expect(getCurrentDayKey(timeZone, dayStartMinute)).toBe(start.slice(0, 10));
});

test.each([
  ['an hour before the day start', '2024-05-10T18:00:00Z', 'Asia/Tokyo', '2024-05-11 03:00:00', '2024-05-10'],
  ['at the day start', '2024-05-10T19:00:00Z', 'Asia/Tokyo', '2024-05-11 04:00:00', '2024-05-11'],
  [
    'the same moment in the west',
    '2024-05-10T19:00:00Z',
    'America/New_York',
    '2024-05-10 15:00:00',
    '2024-05-10',
  ],
  [
    'after a night of 23 hours',
    '2024-03-10T08:00:00Z',
    'America/New_York',
    '2024-03-10 04:00:00',
    '2024-03-10',
  ],
  ['before it', '2024-03-10T07:59:00Z', 'America/New_York', '2024-03-10 03:59:00', '2024-03-09'],
  [
    'after a night of 25 hours',
    '2024-11-03T09:00:00Z',
    'America/New_York',
    '2024-11-03 04:00:00',
    '2024-11-03',
  ],
  ['before it', '2024-11-03T08:59:00Z', 'America/New_York', '2024-11-03 03:59:00', '2024-11-02'],
])('the clock of somebody whose day begins at four: %s', (_name, instant, timeZone, now, today) => {
  const time = userClockAt(Date.parse(instant), timeZone, 240);
  expect(time).toEqual({ now, today, dayStart: `${today} 04:00:00` });
});

test.each([
  ['Asia/Tokyo', '2024-05-10T18:00:00Z', 240, '2024-05-09T19:00:00.000Z'],
  ['America/New_York', '2024-05-11T03:00:00Z', 0, '2024-05-10T04:00:00.000Z'],
  ['America/New_York', '2024-03-10T20:00:00Z', 0, '2024-03-10T05:00:00.000Z'],
])(
  'in %s the day of %s with minute %d began at %s, wherever the device is',
  (timeZone, now, minute, start) => {
    jest.setSystemTime(new Date(now));
    expect(new Date(todayStartInstant(timeZone, minute)).toISOString()).toBe(start);
  },
);

test('a zone that nobody knows leaves the device clock, with a line in the log', () => {
  const log = jest.spyOn(console, 'log').mockImplementation();
  jest.setSystemTime(new Date(2024, 4, 10, 12));
  expect(getTodayStartTime('Mars/Base', 60)).toEqual(new Date(2024, 4, 10, 1));
  expect(log.mock.calls[0]?.[0]).toContain('Failed to use timezone');
  expect(getTodayStartTime()).toEqual(new Date(2024, 4, 10));
});

test.each([
  ['2024-05-12T12:00:00Z', 'UTC', '2024-05-06'],
  ['2024-05-13T12:00:00Z', 'UTC', '2024-05-13'],
  ['2024-05-12T12:00:00Z', 'Pacific/Auckland', '2024-05-13'],
])('the week of %s in %s begins on %s', (instant, timeZone, monday) => {
  expect(toDayKey(getStartOfWeekInTimezone(new Date(instant), timeZone))).toBe(monday);
});

test('on a Sunday before the day start the week is that of Saturday, from its Monday at the day start', () => {
  jest.setSystemTime(new Date('2024-05-12T03:00:00Z'));
  expect(toTimeText(getStartOfWeekWithDayStart('UTC', 240))).toBe('2024-05-06 04:00:00');
});

test('a month ends on its last day', () => {
  const end = getEndOfMonthInTimezone(new Date('2024-02-10T12:00:00Z'), 'UTC');
  expect(end).toEqual(new Date(2024, 1, 29, 23, 59, 59, 999));
});

test.each([
  [{ todayDate: ' 2024-05-10 ' }, '2024-05-10'],
  [{ todayDate: '2024-05-10T20:00:00Z', todayTimezone: 'Asia/Tokyo' }, '2024-05-11'],
  [{ todayDate: 'soon' }, '2024-06-01'],
  [{ todayDate: '  ' }, '2024-06-01'],
  [{}, '2024-06-01'],
])('a query of %j means %s', (query, day) => {
  expect(getTodayReferenceDate(query, new Date(2024, 5, 1, 15))).toEqual(toDate(day));
});

test.each([
  ['2024-05-10', new Date(2024, 4, 10)],
  ['2024-05-10 23:59:59', new Date(2024, 4, 10, 23, 59, 59)],
  ['2024-05-10 23:59:59.5', new Date(2024, 4, 10, 23, 59, 59, 500)],
  ['2024-05-10T23:59:59Z', new Date('2024-05-10T23:59:59Z')],
  ['2024-13-01', null],
  ['tomorrow', null],
  ['', null],
  [null, null],
])('%j is read as %j', (text, date) => {
  expect(toDate(text)).toEqual(date);
});

test('only the plain range includes its end', () => {
  const [start, end] = [new Date(2024, 4, 10), new Date(2024, 4, 11)];
  expect([isWithinRange(end, start, end), isWithinRangeWithDayStart(end, start, end)]).toEqual([true, false]);
});
