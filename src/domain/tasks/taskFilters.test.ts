import type { Task } from './task';
import { computeTodayBoundaries, getFilteredIncompleteTasks } from './taskFilters';
import { makeTask } from './taskFixture';
import type { TaskFilterType, TaskQuery } from './taskQuery';
import { shownTasks } from './taskView';

beforeEach(() => jest.useFakeTimers());

const due = (dueAtLocal: string, fields: Partial<Task> = {}) => makeTask({ dueAtLocal, ...fields });
const starts = (startAtLocal: string, fields: Partial<Task> = {}) => makeTask({ startAtLocal, ...fields });
const wholeDay = (from: string, to: string) =>
  due(`2024-05-${to} 00:00:00`, { startAtLocal: `2024-05-${from} 00:00:00` });

test.each([
  [0, '2024-05-10 00:00:00', '2024-05-10 23:59:59'],
  [90, '2024-05-10 01:30:00', '2024-05-11 01:29:59'],
  [240, '2024-05-10 04:00:00', '2024-05-11 03:59:59'],
])('with the day from minute %d, 10 May runs from %s to %s', (dayStartMinute, start, end) => {
  expect(computeTodayBoundaries('2024-05-10', dayStartMinute)).toEqual({ start, end });
});

test.each<[string, Task, number, boolean]>([
  ['due in its last second', due('2024-05-10 23:59:59'), 0, true],
  ['due a second later', due('2024-05-11 00:00:00'), 0, false],
  ['due in the night that still belongs to it', due('2024-05-11 03:00:00'), 240, true],
  ['due when the next day has begun', due('2024-05-11 04:00:00'), 240, false],
  ['for all of it, from four o’clock on', due('2024-05-10 00:00:00'), 240, true],
  ['for all of the next one', due('2024-05-11 00:00:00'), 240, false],
  ['from its midnight to the next', wholeDay('10', '11'), 240, true],
  ['for all of tomorrow, from midnight to midnight', wholeDay('11', '12'), 240, false],
  ['late', due('2024-01-01 09:00:00'), 0, true],
  ['cancelled yesterday', due('2024-05-09 09:00:00', { status: 'CANCELLED' }), 0, false],
  ['spanning it', due('2024-05-12 09:00:00', { startAtLocal: '2024-05-08 09:00:00' }), 0, true],
  ['spanning later days', due('2024-05-12 09:00:00', { startAtLocal: '2024-05-11 09:00:00' }), 0, false],
  ['started yesterday without an end', starts('2024-05-09 09:00:00'), 0, true],
  ['starting tomorrow', starts('2024-05-11 09:00:00'), 0, false],
  ['without a time', makeTask(), 0, false],
  ['placed by the service in ISO form', due('2024-05-10T23:00:00+09:00'), 0, true],
  ['a step of a checklist', due('2024-05-10 09:00:00', { parentId: 7 }), 0, false],
])('10 May holds a task %s: %#', (_name, task, dayStartMinute, isKept) => {
  const kept = getFilteredIncompleteTasks([task], 'TODAY', '2024-05-10', 'UTC', dayStartMinute);
  expect(kept).toEqual(isKept ? [task] : []);
});

test.each([
  ['Asia/Tokyo', 0, '2024-05-11 09:00:00', '2024-05-12 09:00:00'],
  ['Asia/Tokyo', 240, '2024-05-10 09:00:00', '2024-05-11 09:00:00'],
  ['America/Los_Angeles', 0, '2024-05-10 09:00:00', '2024-05-11 09:00:00'],
])(
  "without a date, today is the user's day: %s from minute %d",
  (timeZone, dayStartMinute, today, tomorrow) => {
    jest.setSystemTime(new Date('2024-05-10T18:00:00Z'));
    const tasks = [due(today), due(tomorrow, { id: 2 })];
    const kept = getFilteredIncompleteTasks(tasks, 'TODAY', null, timeZone, dayStartMinute);
    expect(kept.map(({ id }) => id)).toEqual([1]);
  },
);

test('today lists what is still to come by time and priority, then what is late', () => {
  const at = (id: number, dueAtLocal: string, priority: Task['priority']) =>
    due(dueAtLocal, { id, priority });
  const tasks = [
    at(1, '2024-05-08 09:00:00', 'URGENT'),
    at(2, '2024-05-09 09:00:00', 'LOW'),
    starts('2024-05-10 07:00:00', { id: 3, priority: 'LOW' }),
    starts('2024-05-10 07:00:00', { id: 4, priority: 'URGENT' }),
    at(5, '2024-05-10 12:00:00', 'LOW'),
    at(6, '2024-05-10 12:00:00', 'HIGH'),
    at(7, '2024-05-10 08:00:00', 'LOW'),
  ];
  const ids = getFilteredIncompleteTasks(tasks, 'TODAY', '2024-05-10').map(({ id }) => id);
  expect(ids).toEqual([7, 6, 5, 4, 3, 2, 1]);
});

test.each<[string, string, number, Task, boolean]>([
  ['Sunday, its last second', '2024-05-12T23:00:00Z', 0, due('2024-05-12 23:59:59'), true],
  ['Sunday, next Monday', '2024-05-12T23:00:00Z', 0, due('2024-05-13 00:00:00'), false],
  [
    'before Monday begins, finished',
    '2024-05-08T12:00:00Z',
    240,
    due('2024-05-06 02:00:00', { status: 'COMPLETED' }),
    false,
  ],
  ['before Monday begins, open', '2024-05-08T12:00:00Z', 240, due('2024-05-06 02:00:00'), true],
  ['started last week without an end', '2024-05-08T12:00:00Z', 0, starts('2024-05-03 09:00:00'), false],
  ['started this week without an end', '2024-05-08T12:00:00Z', 0, starts('2024-05-06 00:00:00'), true],
])('this week: %s', (_name, now, dayStartMinute, task, isKept) => {
  jest.setSystemTime(new Date(now));
  const kept = getFilteredIncompleteTasks([task], 'THIS_WEEK', null, 'UTC', dayStartMinute);
  expect(kept).toEqual(isKept ? [task] : []);
});

test('the status filters leave out what is late only where it is pending', () => {
  jest.setSystemTime(new Date(2024, 4, 10, 12));
  const tasks = [
    due('2024-05-10 11:00:00', { id: 1 }),
    due('2024-05-10 11:00:00', { id: 2, status: 'IN_PROGRESS' }),
    makeTask({ id: 3 }),
    makeTask({ id: 4, parentId: 1 }),
  ];
  const idsOf = (filter: TaskFilterType) => getFilteredIncompleteTasks(tasks, filter).map(({ id }) => id);
  expect([idsOf('PENDING'), idsOf('IN_PROGRESS'), idsOf('ALL'), idsOf('COMPLETED')]).toEqual([
    [3],
    [2],
    [1, 2, 3],
    [],
  ]);
  expect(getFilteredIncompleteTasks(tasks, 'RECURRING')).toBe(tasks);
});

test.each<[string, TaskQuery]>([
  ['all', {}],
  ['by due time', { sortBy: 'dueAt' }],
  ['by priority', { sortBy: 'priority', sortOrder: 'desc' }],
  ['of the day', { todayDate: '2024-05-10' }],
  ['of the week', { timeRange: 'this_week' }],
  ['finished', { status: 'COMPLETED' }],
  ['repeating', { isRecurring: true }],
])('equal tasks keep their places in whichever order they come: %s', (_name, query) => {
  jest.setSystemTime(new Date('2024-05-10T12:00:00Z'));
  const tasks = [3, 1, 2].map((id) => due('2024-05-10 09:00:00', { id }));
  const undated = [6, 4, 5].map((id) => makeTask({ id }));
  const idsOf = (held: Task[]) =>
    shownTasks({ incompleteTasks: held, completedTasks: held, recurringTasks: held }, query, {
      today: '2024-05-10',
      timezone: 'UTC',
      dayStartMinute: 0,
    }).map(({ id }) => id);
  const shown = idsOf([...tasks, ...undated]);
  expect(shown.slice(0, 3)).toEqual([1, 2, 3]);
  expect(idsOf([...undated, ...tasks].reverse())).toEqual(shown);
});
