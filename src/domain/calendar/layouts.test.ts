import { makeTask } from '@/domain/tasks/taskFixture';
import { formatMinutes } from '@/domain/time/wallTime';
import { packAllDayRows } from './allDayRows';
import { daysFrom } from './dateKeys';
import { firstScroll } from './firstScroll';
import { buildMonthLanes, type MonthWeek } from './monthLanes';
import { placeSideBySide } from './sideBySide';
import { mapTasksToEvents } from './timelineEvents';

/** Days of March 2026, which begins on a Sunday; both days are included. */
const wholeDays = (title: string, first: number, last = first) =>
  makeTask({ title, startAtLocal: march(first), dueAtLocal: march(last + 1) });
const timed = (title: string, day: number, from: string, to: string, dueDay = day) =>
  makeTask({ title, startAtLocal: march(day, from), dueAtLocal: march(dueDay, to) });
const march = (day: number, time = '00:00') => `2026-03-${String(day).padStart(2, '0')} ${time}:00`;

/** Each day's bars from above: "(Trip" begins here, "Trip)" ends here, and a number tells what found no room. */
function drawn(weeks: MonthWeek[], day: number): string {
  const date = march(day).slice(0, 10);
  const week = weeks.find(({ days }) => days.includes(date));
  if (!week) return 'not shown';
  const column = week.days.indexOf(date);
  const lanes = Array.from({ length: week.lanes }, (_, lane) => {
    const bar = week.bars.find((one) => one.lane === lane && one.from <= column && one.to >= column);
    if (!bar) return '-';
    const begins = bar.roundStart && bar.from === column;
    const ends = bar.roundEnd && bar.to === column;
    return `${begins ? '(' : ''}${bar.task.title}${ends ? ')' : ''}`;
  });
  return [...lanes, week.hidden[column] || ''].join(' ').trim();
}

test('a month lays out its bars week by week, the long ones first', () => {
  const month = buildMonthLanes(
    [
      timed('nine', 10, '09:00', '10:00'),
      timed('eight', 10, '08:00', '09:00'),
      timed('ten', 10, '10:00', '11:00'),
      wholeDays('Mon-Wed', 9, 11),
      wholeDays('Trip', 14, 17),
      timed('night', 18, '00:00', '01:00'),
      timed('later', 18, '22:00', '09:00', 20),
      wholeDays('holiday', 18),
      { ...wholeDays('template', 19), isRecurrenceTemplate: true },
      makeTask({ title: 'someday' }),
    ],
    '2026-03-20',
  );
  const bars = (...days: number[]) => days.map((day) => drawn(month, day));
  expect(bars(9, 10, 11, 12)).toEqual(['(Mon-Wed - -', 'Mon-Wed (eight) (nine) 1', 'Mon-Wed) - -', '- - -']);
  expect(bars(14, 15, 16, 17)).toEqual(['(Trip - -', 'Trip - -', 'Trip - -', 'Trip) - -']);
  expect(bars(18, 19, 25)).toEqual(['(holiday) (night) (later)', '- - -', '']);
});

test('what a hidden bar leaves free is taken by a shorter one', () => {
  const month = buildMonthLanes(
    [
      wholeDays('a', 9, 11),
      wholeDays('b', 9, 11),
      wholeDays('c', 10, 12),
      wholeDays('d', 11, 13),
      wholeDays('e', 13),
    ],
    '2026-03-01',
  );
  expect([11, 12, 13].map((day) => drawn(month, day))).toEqual(['a) b) c 1', '- - c) 1', '(e) - - 1']);
});

test('events that overlap stand side by side, as wide as there is room', () => {
  const { events } = mapTasksToEvents([
    timed('long', 2, '09:00', '12:00'),
    timed('early', 2, '09:00', '10:00'),
    timed('also', 2, '09:30', '10:30'),
    timed('then', 2, '10:30', '11:00'),
    timed('alone', 2, '12:00', '13:00'),
    timed('short', 2, '23:50', '23:55'),
  ]);
  const places = placeSideBySide(events).placed.map(
    ({ event, top, height, left, width }) =>
      `${event.task.title} ${top}+${height} ${(left * 6).toFixed()}-${((left + width) * 6).toFixed()}`,
  );
  expect(places).toEqual([
    'long 540+180 0-2',
    'early 540+60 2-4',
    'then 630+30 2-6',
    'also 570+60 4-6',
    'alone 720+60 0-6',
    'short 1420+20 0-6',
  ]);
});

test('a crowded hour leaves the events that follow it their width', () => {
  const { events } = mapTasksToEvents([
    ...['a', 'b', 'c', 'd'].map((title) => timed(title, 2, '09:00', '10:00')),
    timed('over', 2, '09:00', '11:00'),
    timed('next', 2, '10:30', '12:00'),
    timed('late', 2, '11:30', '13:00'),
  ]);
  const widths = placeSideBySide(events).placed.map(({ event, width }) => [
    event.task.title,
    width.toFixed(1),
  ]);
  expect(Object.fromEntries(widths)).toMatchObject({ a: '0.2', over: '0.2', next: '0.5', late: '0.5' });
});

test('only where more happen at a time than can be read, the shorter ones are counted', () => {
  const { events } = mapTasksToEvents([
    timed('early', 2, '08:30', '09:45'),
    timed('long', 2, '09:00', '12:00'),
    ...['a', 'b', 'c'].map((title) => timed(title, 2, '09:45', '10:00')),
    timed('late', 2, '11:00', '13:00'),
    timed('last', 2, '12:30', '14:00'),
  ]);
  const { placed, rests } = placeSideBySide(events, 2);
  expect(placed.map(({ event, left, width }) => [event.task.title, left, width])).toEqual([
    ['early', 0, 0.5],
    ['late', 0, 0.5],
    ['long', 0.5, 0.5],
    ['last', 0.5, 0.5],
  ]);
  expect(rests).toEqual([{ count: 3, top: 585, height: 20, left: 0, width: 0.5 }]);
});

test.each([
  ['its first event', ['09:00', '11:00'], null, '08:50'],
  ['the morning when it is empty', [], null, '06:50'],
  ['the morning while now can be seen, too', [], 14, '06:50'],
  ['the present once that lies below', ['09:00'], 21, '15:50'],
])('a day opens on %s', (_, starts, hour, top) => {
  const { events } = mapTasksToEvents(starts.map((start) => timed('', 2, start, '23:00')));
  expect(formatMinutes(firstScroll({ events, now: hour && hour * 60, visible: 600 }))).toBe(top);
});

test('whole days are packed into few rows, and cut to the days that are shown', () => {
  const { allDay } = mapTasksToEvents([
    wholeDays('Wed-Fri', 4, 6),
    wholeDays('Mon-Wed', 2, 4),
    wholeDays('Thu-Fri', 5, 6),
    wholeDays('long', 1, 20),
    wholeDays('next', 9),
  ]);
  const chips = packAllDayRows(allDay, daysFrom('2026-03-02', 7));
  expect(chips.map(({ task, row, from, to }) => [task.title, row, from, to])).toEqual([
    ['long', 0, 0, 6],
    ['Mon-Wed', 1, 0, 2],
    ['Wed-Fri', 2, 2, 4],
    ['Thu-Fri', 1, 3, 4],
  ]);
});
