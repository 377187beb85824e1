import { i18n } from '@/i18n';
import { checkInDays, formatGroupHeader, misses } from './checkInDays';
import type { HabitLogEntry } from './habit';

test.each([
  ['2030-05-10', 'en', 'Today'],
  ['2030-05-09', 'en', 'Yesterday'],
  ['2030-03-03', 'en', 'Mar 3'],
  ['2029-12-31', 'en', 'Dec 31, 2029'],
  ['2030-03-03', 'ja', '3月3日'],
  ['2029-03-03', 'zh', '2029年3月3日'],
  ['2030-03-03', 'de', '3. März'],
])('%s in %s is headed %s', (day, locale, expected) => {
  expect(formatGroupHeader(day, '2030-05-10', locale, i18n.t)).toBe(expected);
});

test('a day that was added later stands first, and a day’s check-ins stand together', () => {
  const entries = ['05-03', '05-10', '05-03', '05-09'].map(
    (logDate, id) => ({ id, logDate }) as HabitLogEntry,
  );
  expect(checkInDays(entries).map(({ logDate, entries }) => [logDate, entries.map(({ id }) => id)])).toEqual([
    ['05-03', [0, 2]],
    ['05-10', [1]],
    ['05-09', [3]],
  ]);
});

test.each([
  ['all are there', ['05-10', '05-10', '05-09'], false, 2, false],
  ['another device has checked in', ['05-10', '05-09'], true, 2, true],
  ['another device has checked in on the only day', ['05-10'], false, 2, true],
  ['one was taken back', ['05-10', '05-10'], true, 1, true],
  ['the page ends within the day', ['05-10', '05-10'], true, 12, false],
  ['nothing was loaded yet', [], true, 1, true],
])('%s', (_, days, hasMore, count, expected) => {
  const entries = days.map((logDate, id) => ({ id, logDate }) as HabitLogEntry);
  expect(misses(entries, hasMore, '05-10', count)).toBe(expected);
});
