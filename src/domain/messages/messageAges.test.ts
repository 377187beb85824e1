/*
 * Checks both ways of writing an age at the minutes where the wording changes.
 */
import { i18n } from '@/i18n';
import { formatRelativeTime, newsAge } from './messageAges';

const NOW = Date.UTC(2026, 11, 24, 12);
const ago = (minutes: number) => new Date(NOW - minutes * 60_000).toISOString();

// Both functions read the clock when no `now` is passed, so time has to stand still.
beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

// 0.98 minutes round down to 0, which the short form raises to 1.
test.each([
  [-5, '1m', 'Just now'],
  [0.98, '1m', 'Just now'],
  [59, '59m', '59m ago'],
  [60, '1h', '1h ago'],
  [24 * 60 - 1, '23h', '23h ago'],
  [24 * 60, '1d', '1d ago'],
  [7 * 24 * 60, '7d', 'Dec 17'],
])('%d minutes ago reads %s in a list of people and %s among the news', (minutes, short, long) => {
  expect(formatRelativeTime(ago(minutes))).toBe(short);
  expect(newsAge(ago(minutes), i18n.t, 'en')).toBe(long);
});
