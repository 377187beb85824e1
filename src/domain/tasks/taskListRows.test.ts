import { i18n } from '@/i18n';
import type { Task } from './task';
import { makeTask } from './taskFixture';
import { buildListRows, overdueTasksOf, rowKeyOf, type TaskRowOptions } from './taskListRows';

const t = i18n.t.bind(i18n);
const OVERDUE = t('tasks.filter.overdue_tasks_divider');

beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 4, 17, 10) }));

/** Due at a time of May; without one, later today. */
const task = (id: number, due = '17 18:00', fields: Partial<Task> = {}) =>
  makeTask({ id, dueAtLocal: `2024-05-${due}:00`, ...fields });
const options = (tasks: Task[], more: Partial<TaskRowOptions> = {}): TaskRowOptions => ({
  tasks,
  lingering: new Set(),
  isToday: true,
  isExpanded: false,
  dayStartMinute: 0,
  t,
  ...more,
});
/** Each row by its key, a "*" for the next one up, and before it the divider above it. */
const told = (tasks: Task[], more?: Partial<TaskRowOptions>, doses: { key: string }[] = []) =>
  buildListRows(doses, options(tasks, more)).flatMap((row) => {
    const labels = [row.completedDividerLabel, row.overdueDividerLabel, row.dateRangeDividerLabel];
    const key = rowKeyOf(row).replace('task-', '');
    return [...labels.filter((label) => label !== null), row.isNextUp ? `${key}*` : key];
  });

const today = task(1);
const recent = task(2, '16 09:00');
const older = task(3, '14 09:00');
const oldest = task(4, '13 09:00');

test.each<[string, Task[], string[], string[]]>([
  [
    'today, then what is late',
    [today, recent, older, oldest],
    ['1*', OVERDUE, '2', 'overdue-toggle'],
    ['1*', OVERDUE, '2', 'overdue-toggle', '3', '4'],
  ],
  [
    'nothing of the last two days is late',
    [today, older],
    ['1*', OVERDUE, 'overdue-toggle'],
    ['1*', OVERDUE, 'overdue-toggle', '3'],
  ],
  ['all is long overdue', [older, oldest], ['overdue-toggle'], ['overdue-toggle', '3*', '4']],
  ['nothing is late', [today], ['1*'], ['1*']],
])('tasks long overdue are folded away: %s', (_case, tasks, folded, unfolded) => {
  expect(told(tasks)).toEqual(folded);
  expect(told(tasks, { isExpanded: true })).toEqual(unfolded);
});

test('the fold counts in the user’s own days', () => {
  const atDayStart = [task(5, '15 03:59'), task(6, '15 04:00')];
  expect(told([today, ...atDayStart], { dayStartMinute: 240 })).toEqual([
    '1*',
    OVERDUE,
    '6',
    'overdue-toggle',
  ]);
  expect(overdueTasksOf(options(atDayStart, { dayStartMinute: 240 }))).toHaveLength(2);
});

test('what is under way is up next, and only today has a next one or tasks that are late', () => {
  const begun = task(7, '17 20:00', { status: 'IN_PROGRESS' });
  expect(told([today, begun])).toEqual(['1', '7*']);
  expect(told([today, recent, older], { isToday: false })).toEqual(['1', '2', '3']);
});

test('finished tasks are parted by the days of their end, whatever was true when the service told them', () => {
  const done = (id: number, completedAtLocal: string) =>
    makeTask({
      id,
      status: 'COMPLETED',
      completedAtLocal: `2024-05-${completedAtLocal}:00`,
      timeCategory: { completedTimeRange: 'today' } as Task['timeCategory'],
    });
  const tasks = [
    done(1, '17 09:00'),
    done(2, '17 08:00'),
    done(3, '16 09:00'),
    done(4, '13 09:00'),
    done(5, '12 09:00'),
  ];
  expect(told(tasks, { isToday: false })).toEqual([
    '1',
    '2',
    'Completed yesterday',
    '3',
    'Completed this week',
    '4',
    'Completed earlier',
    '5',
  ]);
});

test('a task that was finished just now stays without a word, the others begin a part of their own', () => {
  const done = { ...today, status: 'COMPLETED' } as const;
  expect(told([task(8), done], { lingering: new Set([1]) })).toEqual(['8*', '1']);
  expect(told([task(8), done])).toEqual(['8*', 'Completed Tasks', '1']);
});

test('rows in a row look like one card, and medicine has its own', () => {
  const doses = [{ key: 'a' }, { key: 'b' }];
  const rows = buildListRows(doses, options([today, task(5), recent]));
  const edges = rows.map(
    ({ groupStart, groupEnd, groupGap }) =>
      `${groupGap ? '_' : ''}${groupStart ? '(' : '-'}${groupEnd ? ')' : '-'}`,
  );
  expect(edges).toEqual(['(-', '-)', '_(-', '-)', '()']);
});
