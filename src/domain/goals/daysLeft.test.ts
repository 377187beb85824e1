import { i18n } from '@/i18n';
import { daysLeftText, daysUntil } from './daysLeft';

test.each([
  ['2026-03-10T00:00', 'Due today'],
  ['2026-03-11T00:10', '1 day left'],
  ['2026-03-07T23:59', '3 days overdue'],
])('on March 10, what is due at %s says “%s”', (moment, expected) => {
  expect(daysLeftText(daysUntil(moment, '2026-03-10'), i18n.translateIn('en'))).toBe(expected);
});
