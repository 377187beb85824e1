import { i18n } from '@/i18n';
import { clock } from '@/platform/clock';
import { daysLeftText, daysUntil } from './daysLeft';

test.each([
  ['2026-03-10T00:00', 'Due today'],
  ['2026-03-11T00:10', '1 day left'],
  ['2026-03-07T23:59', '3 days overdue'],
])('late in the evening of March 10, what is due at %s says “%s”', (moment, expected) => {
  jest.spyOn(clock, 'now').mockReturnValue(new Date('2026-03-10T23:30').getTime());
  expect(daysLeftText(daysUntil(moment), i18n.translateIn('en'))).toBe(expected);
});
