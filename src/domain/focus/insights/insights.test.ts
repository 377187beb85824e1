import { runInThisContext } from 'node:vm';
import { makeTask } from '@/domain/tasks/taskFixture';
import { replaceClock } from '@/platform/clock';
import type { FocusHistoryRecord } from '../focusHistory';
import { heldFigures } from '../heldFigures';
import { barNames } from './barNames';
import { categoryTotals } from './categoryTotals';
import { createSmoothPath } from './createSmoothPath';
import { sessionsWithin } from './focusSessions';
import { focusStats } from './focusStats';
import { getNiceTicks } from './getNiceTicks';
import { hourlyBaseline } from './hourlyBaseline';
import { hourTicks } from './hourTicks';
import { periodAt, type Timeframe } from './periods';
import { topTasks } from './topTasks';
import { calculateTrendInfo } from './trend';
import { capacityPeriods, completionPeriods } from './trendPeriods';

let lastId = 0;
/** By the device's clock. */
const session = (end: string, minutes: number, fields: Partial<FocusHistoryRecord> = {}) =>
  ({
    id: ++lastId,
    mode: 'focus',
    elapsedSec: minutes * 60,
    createdAt: new Date(end).toISOString(),
    finishedAt: new Date(end).toISOString(),
    task: null,
    habit: null,
    ...fields,
  }) as FocusHistoryRecord;
const task = (id: number, category: string | null = null, title = '') => ({ id, title, category, tags: [] });

test.each<[string, Timeframe, number, string, string, 0 | 1 | undefined]>([
  ['2025-03-05', 'week', 0, '2025-03-02', '2025-03-09', 0],
  ['2025-03-05', 'week', 0, '2025-03-03', '2025-03-10', 1],
  // On a Sunday a new week has begun, or the old one ends.
  ['2025-03-09', 'week', 0, '2025-03-09', '2025-03-16', undefined],
  ['2025-03-09', 'week', -1, '2025-02-24', '2025-03-03', 1],
  // Both days on which the clocks change.
  ['2026-03-30', 'day', -1, '2026-03-29', '2026-03-30', 0],
  ['2026-10-26', 'day', -1, '2026-10-25', '2026-10-26', 0],
  ['2026-11-01', 'week', -1, '2026-10-25', '2026-11-01', 0],
  ['2026-03-31', 'month', -1, '2026-02-01', '2026-03-01', 0],
  ['2024-02-29', 'month', 0, '2024-02-01', '2024-03-01', 0],
  ['2024-02-29', 'year', -1, '2023-01-01', '2024-01-01', 0],
  ['2026-01-31', 'month', -11, '2025-02-01', '2025-03-01', 0],
])('on %s the %s at %i runs from %s to %s', (today, timeframe, offset, start, end, weekStartsOn) => {
  expect(periodAt(timeframe, offset, today, weekStartsOn)).toEqual({ start, end });
});

test('a session counts wholly for the hour or day in which it ended, on the clock of the device', () => {
  const records = [
    session('2026-03-30T00:00', 40),
    session('2026-03-29T23:59', 20),
    session('2026-03-29T03:10', 30, { finishedAt: null }),
    session('2026-03-29T03:20', 1, { mode: 'countup' }),
    session('2026-03-29T03:30', 5, { mode: 'shortBreak' as 'focus' }),
    session('2026-03-29T00:00', 10),
  ];
  const bars = (timeframe: Timeframe, dayStartHour?: number) =>
    focusStats(records, timeframe, periodAt(timeframe, 0, '2026-03-29'), dayStartHour)
      .map(({ label, focusMinutes, sessions }) => [label, focusMinutes, sessions])
      .filter(([, , sessions]) => sessions);
  expect(bars('day')).toEqual([
    ['00', 10, 1],
    ['03', 31, 2],
    ['23', 20, 1],
  ]);
  expect(bars('day', 4)).toEqual([
    ['23', 20, 1],
    ['00', 10, 1],
    ['03', 31, 2],
  ]);
  expect(bars('week')).toEqual([
    ['03/29', 61, 4],
    ['03/30', 40, 1],
  ]);
  expect(focusStats([], 'month', periodAt('month', 0, '2024-02-10'))).toHaveLength(29);
});

test('who has travelled sees the same sessions by the clock that they have now', () => {
  const records = [session('2026-03-29T20:00', 20)];
  const days = () =>
    focusStats(records, 'week', periodAt('week', 0, '2026-03-29'))
      .filter(({ sessions }) => sessions)
      .map(({ label }) => label);
  expect(days()).toEqual(['03/29']);
  // The process that a test sees has a copy of them.
  const surroundings = runInThisContext('process.env');
  const home = surroundings.TZ;
  const putBack = replaceClock({ now: () => Date.now() + 3_600_000 });
  surroundings.TZ = 'Asia/Tokyo';
  try {
    expect(days()).toEqual(['03/30']);
  } finally {
    surroundings.TZ = home;
    putBack();
  }
});

test('an average hour counts the days without focus, and not today', () => {
  const records = [
    session('2026-03-31T09:00', 600),
    session('2026-03-30T09:30', 30),
    session('2026-03-01T09:30', 30),
    session('2026-02-28T09:30', 600),
  ];
  const hours = hourlyBaseline(records, '2026-03-31', 4);
  expect(hours[0]?.hour).toBe(4);
  expect(hours.filter(({ avgSeconds }) => avgSeconds)).toEqual([{ hour: 9, avgSeconds: 120, avgMinutes: 2 }]);
});

test.each<[string, Record<string, number>, [string, number][]]>([
  [
    'four stay as they are',
    { other: 9, work: 5, home: 3, health: 1 },
    [
      ['other', 9],
      ['work', 5],
      ['home', 3],
      ['health', 1],
    ],
  ],
  [
    'the small ones come together',
    { work: 50, home: 40, health: 30, travel: 20, hobby: 10 },
    [
      ['work', 50],
      ['home', 40],
      ['health', 30],
      ['other', 30],
    ],
  ],
  [
    'a real "other" goes in with them',
    { other: 90, home: 40, health: 30, travel: 20, hobby: 10 },
    [
      ['other', 100],
      ['home', 40],
      ['health', 30],
      ['travel', 20],
    ],
  ],
])('of the categories, %s', (_, minutes, shown) => {
  const sessions = Object.entries(minutes).map(([name, spent]) =>
    session('2026-03-31T09:00', spent, { task: task(1, name) }),
  );
  expect(categoryTotals(sessions, new Map()).map(({ category, minutes }) => [category, minutes])).toEqual(
    shown,
  );
});

test('a session without a category takes that of its task, and each is rounded by itself', () => {
  const sessions = [
    session('2026-03-31T12:00', 2 / 3, { task: task(7) }),
    session('2026-03-31T11:00', 2 / 3, { task: task(7) }),
    session('2026-03-31T10:00', 0.4),
  ];
  const tasks = new Map([[7, makeTask({ title: 'Taxes', category: 'Finance' })]]);
  expect(categoryTotals(sessions, tasks)).toMatchObject([
    { category: 'finance', minutes: 2 },
    { category: 'uncategorized', minutes: 0 },
  ]);
  expect(topTasks(sessions, tasks, 5)).toMatchObject([{ title: 'Taxes', focusMinutes: 1, sessions: 2 }]);
});

test('a task that is gone keeps its last title among those with the most time', () => {
  const old = session('2026-01-01T12:00', 5, { task: task(2, null, 'Gone') });
  const sessions = [
    session('2026-03-31T12:00', 10, { task: task(1) }),
    session('2026-03-31T11:00', 20, { task: task(2) }),
    session('2026-03-31T10:00', 10, { task: task(3) }),
  ];
  const ranked = topTasks(sessions, new Map(), 2, [...sessions, old]);
  expect(ranked.map(({ taskId, title, status }) => [taskId, title, status])).toEqual([
    [2, 'Gone', 'UNKNOWN'],
    [1, undefined, 'UNKNOWN'],
  ]);
});

test('focus is averaged over days with focus, tasks over all days', () => {
  const records = [
    session('2026-03-31T12:00', 90),
    session('2026-03-31T10:00', 30),
    session('2026-03-30T10:00', 60),
  ];
  expect(capacityPeriods(records, 'week', '2026-03-31').at(-1)).toMatchObject({
    average: 1.5,
    daysWithData: 2,
  });
  const done = { status: 'COMPLETED', updatedAt: new Date('2026-03-30T10:00').toISOString() } as const;
  const tasks = [
    ...Array.from({ length: 7 }, (_, id) => makeTask({ ...done, id })),
    makeTask({ ...done, parentId: 1 }),
    makeTask({ ...done, isRecurrenceTemplate: true }),
    makeTask({ ...done, status: 'CANCELLED' }),
  ];
  expect(completionPeriods(tasks, 'week', '2026-03-31').at(-1)).toMatchObject({
    average: 1,
    daysWithData: 1,
  });
});

test.each([
  [[], 2, 'stable', 0, 0],
  [[0.2], 1, 'up', 400, 0.8],
  [[1.2], 1, 'down', 17, -0.2],
  [[1, 0], 0, 'down', 100, -1],
  [[1], 1.054, 'stable', 5, 0.05],
  [[1], 1.056, 'up', 6, 0.06],
  [[0.25], 0.125, 'down', 50, -0.12],
])('after %j hours a day %d are "%s"', (earlier, current, trend, percentage, change) => {
  const periods = [...earlier, current].map((average) => ({ average, daysWithData: average ? 1 : 0 }));
  expect(calculateTrendInfo([{ average: 0, daysWithData: 0 }, ...periods])).toMatchObject({
    trend,
    percentage,
    change,
  });
});

test.each([
  [0, 5, [0, 1, 2]],
  [3.2, 5, [0, 1, 2, 3, 4]],
  [7, 5, [0, 2, 4, 6, 8]],
  [26, 5, [0, 10, 20, 30]],
  [4.5, 4, [0, 2, 4, 6]],
  [9, 4, [0, 5, 10]],
])('an axis up to %d in %i steps', (largest, steps, ticks) =>
  expect(getNiceTicks(largest, steps)).toEqual(ticks),
);

test('a curve never swings out of its chart', () => {
  const points = [0, 100, 0].map((y, x) => ({ x, y }));
  expect(createSmoothPath(points, { top: 0, bottom: 100 })).toBe(
    'M 0 0 C 0.3 30 0.4 100 1 100 C 1.6 100 1.7 30 2 0',
  );
  expect(
    createSmoothPath([{ x: 0, y: 50 }, ...points.slice(1), { x: 3, y: 100 }], { top: 0, bottom: 100 }),
  ).not.toMatch(/-/);
  expect(createSmoothPath(points.slice(0, 1), { top: 0, bottom: 100 })).toBe('');
});

test('a window takes what ends in its last second', () => {
  const records = [
    session('2026-03-29T00:00', 1),
    session('2026-03-28T23:59:59', 1),
    session('2026-03-21T23:59', 1),
  ];
  expect(sessionsWithin(records, periodAt('week', -1, '2026-03-31'))).toEqual([records[1]]);
});

test.each([
  [0, [0, 1]],
  [100 / 60, [0, 1, 2]],
  [4.1, [0, 1.3, 2.5, 3.8, 5]],
])('an axis of hours up to %d', (largest, ticks) => expect(hourTicks(largest)).toEqual(ticks));

test.each<[Timeframe, number, 0 | 1, string]>([
  ['week', 7, 0, 'Su Mo Tu We Th Fr Sa'],
  ['week', 7, 1, 'Mo Tu We Th Fr Sa Su'],
  ['month', 31, 0, '1 5 10 15 20 25 30'],
  ['month', 29, 0, '1 5 10 15 20 25 29'],
])('below the bars of a %s of %i days from weekday %i stand %s', (timeframe, count, weekStartsOn, names) => {
  const periods = Array.from({ length: count }, () => ({ label: '' }));
  const weekdays = ['Mo', 'Tu', 'We', 'Th', 'Fr', 'Sa', 'Su'];
  expect(barNames(periods, timeframe, weekdays, weekStartsOn).filter(Boolean).join(' ')).toBe(names);
});

test('the device’s own sessions tell the figures of all time', () => {
  const sessions = ['2026-03-28', '2026-03-30', '2026-03-31', '2026-03-31'].map((day) => ({
    ...{ mode: 'focus', elapsedSec: 600, finishedAt: new Date(`${day}T10:00`).toISOString() },
  })) as FocusHistoryRecord[];
  const figures = { totalFocusTime: 2400, completedSessions: 4 };
  expect(heldFigures(sessions, '2026-03-31')).toEqual({ ...figures, currentStreak: 2 });
  expect(heldFigures(sessions, '2026-04-01')).toEqual({ ...figures, currentStreak: 2 });
  expect(heldFigures(sessions, '2026-04-02')).toEqual({ ...figures, currentStreak: 0 });
});
