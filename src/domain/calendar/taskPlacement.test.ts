import { makeTask } from '@/domain/tasks/taskFixture';
import { formatMinutes } from '@/domain/time/wallTime';
import { indexTasks } from './taskIndex';
import { getTaskDayRange, getTaskPlacement, parseStamp } from './taskPlacement';
import { groupTasksByDay } from './tasksByDay';

/** Days of May 2024: "1 09:00" is the 1st at nine. */
const at = (text: string) => text.replace(/^(\d) (.*)/, '2024-05-0$1 $2:00');
const lasting = (start: string, due: string, id = 1) =>
  makeTask({ id, startAtLocal: at(start), dueAtLocal: at(due) });

test.each([
  // start, due, place, last day
  ['1 09:00', '1 10:30', '1 540-630', 1],
  ['1 09:00', '1 09:05', '1 540-555', 1],
  ['1 23:50', '1 23:55', '1 1430-1445', 1],
  ['1 10:00', '1 09:00', '1 600-630', 1],
  ['1 23:50', '', '1 1425-1440', 1],
  ['1 10:00', '', '1 600-660', 1],
  ['', '1 10:00', '1 600-630', 1],
  ['', '2 00:00', 'all day 2', 2],
  ['2 00:00', '', 'all day 2', 2],
  ['1 00:00', '4 00:00', 'all day 1', 3],
  ['1 00:00', '1 00:00', 'all day 1', 1],
  ['3 00:00', '1 00:00', 'all day 3', 3],
  ['1 00:00', '1 10:00', '1 0-600', 1],
  ['1 22:00', '3 09:00', '1 1320-1440', 3],
  ['1 10:00', '4 00:00', '1 600-1440', 3],
  ['3 10:00', '1 10:00', '3 600-630', 3],
])('a task from "%s" to "%s" is placed at %s, until the %s', (start, due, place, lastDay) => {
  const task = lasting(start, due);
  const placed = getTaskPlacement(task);
  const days = getTaskDayRange(task);
  expect(days?.end).toBe(`2024-05-0${lastDay}`);
  const day = Number(days?.start.slice(8));
  expect(placed?.kind === 'timed' ? `${day} ${placed.start}-${placed.end}` : `all day ${day}`).toBe(place);
});

test('a whole day begins at one where clocks skip its midnight', () => {
  const [start, end] = ['2024-04-25T22:00:00Z', '2024-04-26T21:00:00Z'];
  const onDay = (startAt: string, dueAt: string) =>
    getTaskPlacement(makeTask({ startAt, dueAt }), 'Africa/Cairo');
  expect(onDay(start, end)).toEqual({ kind: 'allday', start: '2024-04-26', end: '2024-04-26' });
  expect(onDay('2024-04-24T22:00:00Z', start)).toEqual({
    kind: 'allday',
    start: '2024-04-25',
    end: '2024-04-25',
  });
});

test('an instant is read on the clocks of its zone, a wall time as it stands', () => {
  const task = makeTask({ dueAt: '2024-05-01T16:30:00Z' });
  expect(getTaskPlacement(task, 'Asia/Shanghai')).toEqual({
    kind: 'timed',
    date: '2024-05-02',
    start: 30,
    end: 60,
  });
  // An hour later in Berlin on the day when its clocks went forward.
  const stamps = ['2024-03-31T00:30:00Z', '2024-03-31T01:30:00Z'].map((text) =>
    parseStamp(text, 'Europe/Berlin'),
  );
  expect(stamps.map((stamp) => formatMinutes(stamp?.minutes ?? 0))).toEqual(['01:30', '03:30']);
  expect(parseStamp('2024-05-01 10:00:00+08:00', 'Asia/Tokyo')).toEqual({ date: '2024-05-01', minutes: 600 });
  expect(parseStamp('2024-05-01T10:00:00+08:00', 'No/Where')).not.toBeNull();
  expect([parseStamp('soon'), parseStamp(' '), getTaskPlacement(makeTask({ dueAt: 'soon' }))]).toEqual([
    null,
    null,
    null,
  ]);
});

test('each day lists its tasks, those of the whole day first', () => {
  const days = groupTasksByDay([
    lasting('2 09:00', '2 10:00', 1),
    lasting('1 22:00', '3 09:00', 2),
    lasting('2 00:00', '3 00:00', 3),
    makeTask({ id: 4, startAtLocal: '2024-06-01 00:00:00', dueAtLocal: '2024-09-09 00:00:00' }),
    { ...lasting('2 09:00', '', 5), isRecurrenceTemplate: true },
    makeTask({ id: 6 }),
  ]);
  const ids = (day: string) => days[day]?.map(({ id }) => id);
  expect(['2024-05-01', '2024-05-02', '2024-05-03', '2024-05-04'].map(ids)).toEqual([
    [2],
    [3, 1, 2],
    [2],
    undefined,
  ]);
  expect([ids('2024-08-01'), ids('2024-08-02')]).toEqual([[4], undefined]);
});

test('tasks are found by any of their days, in the order of the lists', () => {
  const years = makeTask({ id: 1, startAtLocal: '2020-01-01 00:00:00', dueAtLocal: '2030-01-01 00:00:00' });
  const months = makeTask({ id: 2, startAtLocal: '2024-02-10 09:00:00', dueAtLocal: '2024-05-02 09:00:00' });
  const index = indexTasks([
    [lasting('3 09:00', '', 3), months, makeTask({ id: 4 })],
    [years, lasting('2 09:00', '', 5)],
  ]);
  const ids = (first: string, last: string) => index.between(first, last).map(({ id }) => id);
  expect(ids('2024-05-02', '2024-05-03')).toEqual([3, 2, 1, 5]);
  expect(ids('2024-03-05', '2024-03-05')).toEqual([2, 1]);
  expect(ids('2024-05-04', '2024-12-31')).toEqual([1]);
  expect(ids('2030-01-02', '2030-02-01')).toEqual([]);
});
