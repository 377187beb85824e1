import { userClockAt } from '@/domain/time/dayStart';
import { i18n } from '@/i18n';
import type { Task } from './task';
import { makeTask } from './taskFixture';
import { taskTimeOf } from './taskTime';

beforeEach(() => {
  jest.useFakeTimers();
  jest.setSystemTime(new Date(2024, 4, 10, 12));
});

/** Friday, 12:00. */
const noon = userClockAt(new Date(2024, 4, 10, 12).getTime());

const at = (start: string | null, due: string | null): Partial<Task> => ({
  startAtLocal: start && `2024-05-${start}:00`,
  dueAtLocal: due && `2024-05-${due}:00`,
});

test.each<[string, Partial<Task>, string, string]>([
  ['due later today', at(null, '10 17:00'), 'due', '17:00'],
  ['due yesterday', at(null, '09 18:00'), 'overdue', '5/9 18:00'],
  ['for the whole of today', at(null, '10 00:00'), 'due', '00:00'],
  ['for the whole of yesterday', { dueAtLocal: '2024-05-09' }, 'overdue', '5/9 00:00'],
  ['that ended at midnight', at('09 20:00', '10 00:00'), 'overdue', '5/9 20:00 → 00:00'],
  ['closed and late', { ...at(null, '09 18:00'), status: 'CANCELLED' }, 'due', '5/9 18:00'],
  ['begun', at('01 09:00', null), 'begun', '5/1 09:00'],
  ['ahead', at('11 09:00', null), 'ahead', 'Tomorrow 09:00'],
  ['under way', at('10 09:00', '10 17:00'), 'begun', '09:00 → 17:00'],
  ['ahead with an end', at('10 13:00', '12 17:00'), 'ahead', '13:00 → Sun 17:00'],
  ['due before it begins', at('11 09:00', '10 09:00'), 'overdue', 'Tomorrow 09:00 → 09:00'],
  ['without a readable start', { startAtLocal: 'whenever' }, 'ahead', 'whenever'],
])('a task %s', (_name, fields, state, text) => {
  expect(taskTimeOf(makeTask(fields), false, i18n.t, noon, true)).toMatchObject({ state, text });
});

test.each([at(null, '09 00:00'), at('09 00:00', '10 00:00')])(
  'yesterday’s whole day is not over before the user’s day begins: %j',
  (fields) => {
    const stateAt = (hour: number) =>
      taskTimeOf(
        makeTask(fields),
        false,
        i18n.t,
        userClockAt(new Date(2024, 4, 10, hour).getTime(), null, 240),
      )?.state;
    expect([2, 4].map((hour) => stateAt(hour) === 'overdue')).toEqual([false, true]);
  },
);

test('the time of a completed task, and the ones without any', () => {
  const done = { completedAt: 'set', completedAtLocal: '2024-05-09 08:00:00' };
  const timeOf = (fields: Partial<Task>, isCompleted = true) =>
    taskTimeOf(makeTask({ updatedAt: '', ...fields }), isCompleted, i18n.t, noon)?.text;
  expect(timeOf(done)).toBe('Completed yesterday 08:00');
  expect(timeOf({ updatedAt: 'set' })).toBe('');
  expect(timeOf({ ...done, completedAt: null })).toBeUndefined();
  expect(timeOf(at(null, null), false)).toBeUndefined();
  expect(timeOf(at('10 09:00', '10 17:00'), false)).toBe('Today 09:00 → Today 17:00');
});
