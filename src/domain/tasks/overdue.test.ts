import { getTaskOverdueDays, isTaskOverdue, isTaskOverdueBeyondDays } from './overdue';
import { makeTask } from './taskFixture';

beforeEach(() => {
  jest.useFakeTimers();
  jest.setSystemTime(new Date(2024, 4, 10, 12));
});

test.each([
  ['yesterday 23:00, asked at 02:00 with the day from 04:00', '2024-05-09 23:00:00', 2, 240, true, false, 1],
  ['yesterday 03:00, asked at 02:00 with the day from 04:00', '2024-05-09 03:00:00', 2, 240, true, true, 1],
  ['this morning', '2024-05-10 08:00:00', 12, 0, true, false, 0],
  ['this evening', '2024-05-10 20:00:00', 12, 0, false, false, 0],
  ['last night at 23:59:59', '2024-05-09 23:59:59', 12, 0, true, true, 1],
])('overdue: due %s', (_name, dueAtLocal, hour, dayStartMinute, precise, daily, days) => {
  jest.setSystemTime(new Date(2024, 4, 10, hour));
  const task = makeTask({ dueAtLocal });
  expect(isTaskOverdue(task)).toBe(precise);
  expect(isTaskOverdue(task, 'daily', dayStartMinute)).toBe(daily);
  expect(getTaskOverdueDays(task)).toBe(days);
  expect(isTaskOverdue({ ...task, status: 'CANCELLED' })).toBe(false);
});

test('a whole day is late once it is over, an evening that ended at midnight since then', () => {
  const task = makeTask({ dueAtLocal: '2024-05-10 00:00:00' });
  expect(isTaskOverdue(task)).toBe(false);
  expect(isTaskOverdue({ ...task, startAtLocal: '2024-05-09 20:00:00' })).toBe(true);
  jest.setSystemTime(new Date(2024, 4, 11, 0, 1));
  expect(isTaskOverdue(task)).toBe(true);
});

test('long overdue counts in whole user days', () => {
  expect(isTaskOverdueBeyondDays(makeTask({ dueAtLocal: '2024-05-07 12:00:00' }), 2)).toBe(true);
  expect(isTaskOverdueBeyondDays(makeTask({ dueAtLocal: '2024-05-09 12:00:00' }), 2)).toBe(false);
  expect(isTaskOverdue(makeTask({ dueAt: '2020-01-01T00:00:00Z' }))).toBe(false);
});
