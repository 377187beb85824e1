import type { Task } from '@/domain/tasks/task';
import { dueWords, intervalPosition, newInterval, supervisionCandidates } from './supervision';

const HOUR = 3_600_000;

test.each([
  [11, 'supervision.picker_due_today', 0],
  [13, 'supervision.picker_due_in', 1],
  [-12, 'supervision.picker_due_today', 0],
  [-40, 'supervision.picker_overdue', 2],
])('what is due in %d hours', (hours, key, n) => {
  expect(dueWords(hours * HOUR, 0)).toEqual({ key, n });
});

test('an interval that the slider lacks stands in its middle, where it can be let go for the usual one', () => {
  expect([1440, 180, 60, 120].map(intervalPosition)).toEqual([0, 1, 2, 1]);
  expect([180, 60, 120].map((minutes) => newInterval(1, minutes))).toEqual([null, 180, 180]);
});

test('open tasks can be watched over, but neither steps nor what repeats others', () => {
  const task = (id: number, more: Partial<Task> = {}) => ({ id, status: 'PENDING', ...more }) as Task;
  const tasks = [
    task(1),
    task(2, { dueAt: '2026-05-03T10:00:00Z' }),
    task(3, { parentId: 1 }),
    task(4, { isRecurrenceTemplate: true }),
    task(5, { status: 'COMPLETED' }),
    task(-6, { dueAt: '2026-05-01T10:00:00Z' }),
    task(7, { status: 'IN_PROGRESS' }),
  ];
  expect(supervisionCandidates(tasks).map(({ task: { id } }) => id)).toEqual([-6, 2, 1, 7]);
});
