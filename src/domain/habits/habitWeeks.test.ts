import { addDaysToKey } from '@/domain/calendar/dateKeys';
import { daysOfWeek, weekBeside, weekOf } from './habitWeeks';

test.each([
  ['2026-01', '2025-12-29', '2026-01-04'],
  ['2026-02', '2026-01-05', '2026-01-11'],
  ['2026-53', '2026-12-28', '2027-01-03'],
  ['2027-01', '2026-12-28', '2027-01-03'],
])('week %s lasts from %s to %s', (week, first, last) => {
  const days = daysOfWeek(week);
  expect([days[0], days.length, days[6]]).toEqual([first, 7, last]);
});

test('every day lies in the week that is called by it, and every week is reached from those beside it', () => {
  expect(weekOf('2026-12-31')).toBe('2027-01');
  const today = '2035-12-31';
  for (let day = '2025-01-01'; day < '2035-01-01'; day = addDaysToKey(day, 1)) {
    const week = weekOf(day);
    expect(daysOfWeek(week)).toContain(day);
    expect(weekBeside(weekBeside(week, -1, today), 1, today)).toBe(week);
    expect(weekBeside(week, 1, day)).toBe(week);
  }
});
