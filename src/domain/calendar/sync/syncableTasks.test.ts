import type { Task } from '@/domain/tasks/task';
import { makeTask } from '@/domain/tasks/taskFixture';
import { replaceClock } from '@/platform/clock';
import { passesSyncRules } from './syncableTasks';
import { DEFAULT_SYNC_RULES, DEFAULT_SYNC_SETTINGS } from './syncSettings';

// The clocks go forward within the week.
const NOW = new Date(2030, 2, 28, 22).getTime();
const at = (...time: [number, number?, number?]) => new Date(2030, 2, ...time).toISOString();

beforeAll(() => replaceClock({ now: () => NOW }));

const CASES: [string, Partial<Task>, boolean, Partial<typeof DEFAULT_SYNC_RULES>?][] = [
  ['due on the last of seven days', { dueAt: at(28 + 6, 23, 59) }, true],
  ['due when they are over', { dueAt: at(28 + 7) }, false],
  ['overdue', { dueAt: at(1) }, true],
  ['overdue and not wanted', { dueAt: at(1) }, false, { includeOverdue: false }],
  ['without dates', {}, false],
  ['done', { dueAt: at(28), status: 'COMPLETED' }, false],
  ['not known to the service', { dueAt: at(28), id: -3 }, false],
  ['a step', { dueAt: at(28), parentId: 4 }, false],
  ['a series that begins much later', { dueAt: at(90), rruleString: 'FREQ=DAILY' }, true],
  ['one date of a series', { dueAt: at(28), rruleString: 'FREQ=DAILY', recurrenceMasterId: 4 }, false],
  ['not urgent enough', { dueAt: at(28), priority: 'MEDIUM' }, false, { priorityFilter: 'high_and_urgent' }],
];

test.each(CASES)('%s', (_, task, expected, rules = {}) => {
  const syncRules = { ...DEFAULT_SYNC_RULES, ...rules };
  expect(passesSyncRules(makeTask(task), { ...DEFAULT_SYNC_SETTINGS, syncRules })).toBe(expected);
});
