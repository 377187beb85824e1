import { toLocalTimeText } from '../time/convertTime';
import { emitTaskDeleted, taskEventEmitter } from './taskEvents';
import { makeTask } from './taskFixture';
import { buildOptimisticTaskStatus, isRecurringInstance } from './taskStatus';

const now = '2024-05-10T10:00:00.000Z';
const done = { completedAt: '2024-05-01T00:00:00Z', completedAtLocal: '2024-05-01 00:00:00' };

test.each([
  ['COMPLETED', now, toLocalTimeText(now)],
  ['PENDING', null, null],
  ['CANCELLED', null, null],
] as const)('a change to %s is stamped', (status, completedAt, completedAtLocal) => {
  const changed = buildOptimisticTaskStatus(makeTask({ ...done, title: 'kept' }), status, now);
  expect(changed).toMatchObject({
    title: 'kept',
    status,
    completedAt,
    completedAtLocal,
    _isOptimistic: true,
  });
  expect([changed.updatedAt, changed.clientUpdatedAt]).toEqual([now, now]);
});

test.each([
  [{ recurrenceMasterId: 12 }, true],
  [{ recurrenceMasterId: 12, isRecurrenceTemplate: true }, false],
  [{ recurrenceMasterId: null }, false],
  [{}, false],
])('%j is one of several occurrences: %s', (fields, expected) => {
  expect(isRecurringInstance(makeTask(fields))).toBe(expected);
});

test('an event reaches every listener until it leaves, whatever another one does', () => {
  jest.spyOn(console, 'log').mockImplementation();
  const heard = jest.fn();
  const stops = [
    taskEventEmitter.on('task:deleted', () => {
      throw new Error('x');
    }),
    taskEventEmitter.on('task:deleted', heard),
  ];
  emitTaskDeleted(5, 'user');
  for (const stop of stops) stop();
  emitTaskDeleted(6, 'user');
  expect(heard.mock.calls).toEqual([[{ taskId: 5, source: 'user' }]]);
});
