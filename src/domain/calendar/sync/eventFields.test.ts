import type { Task } from '@/domain/tasks/task';
import { makeTask } from '@/domain/tasks/taskFixture';
import { columnsOf, fieldsOfEvent, fieldsOfTask, repeats, scheduleOf } from './eventFields';

const NEW_YORK = 'America/New_York';
const AUCKLAND = 'Pacific/Auckland';
const NOW = Date.UTC(2030, 4, 20, 12);

const CASES: [string, Partial<Task>, string, string][] = [
  ['due in the evening', { dueAt: '2030-05-03T01:00:00.000Z' }, NEW_YORK, '2030-05-02/2030-05-03'],
  ['due in the morning', { dueAt: '2030-05-02T21:00:00.000Z' }, AUCKLAND, '2030-05-03/2030-05-04'],
  [
    'a start alone takes an hour',
    { startAt: '2030-05-02T13:00:00.250Z' },
    NEW_YORK,
    '2030-05-02T13:00:00.000Z/2030-05-02T14:00:00.000Z',
  ],
  [
    'from midnight to midnight',
    { startAt: '2030-05-02T04:00:00.000Z', dueAt: '2030-05-03T04:00:00.000Z' },
    NEW_YORK,
    '2030-05-02/2030-05-03',
  ],
  [
    'a series begins on the first day that its rule names',
    { startAt: '2030-03-30T13:00:00.000Z', rruleString: 'FREQ=MONTHLY;BYDAY=1MO' },
    'Europe/Berlin',
    '2030-04-01T12:00:00.000Z/2030-04-01T13:00:00.000Z',
  ],
  [
    'of a series that phones show on wrong days only the next date',
    { dueAt: '2030-01-31T12:00:00.000Z', rruleString: 'FREQ=MONTHLY;BYDAY=MO,TU,WE,TH,FR;BYSETPOS=-1' },
    'Europe/Berlin',
    '2030-05-31/2030-06-01',
  ],
];

test.each(CASES)('%s', (_, task, zone, when) => {
  const fields = fieldsOfTask(makeTask(task), zone, NOW);
  expect(fields?.when).toBe(when);
  expect(fields && fieldsOfEvent({ ...columnsOf(fields, zone), calendarId: 1 })).toEqual(fields);
});

test('a task without dates has no event', () => {
  expect(fieldsOfTask(makeTask(), NEW_YORK, NOW)).toBeNull();
});

test.each([
  [
    'a whole day keeps the hour at which its task is due',
    '2030-05-04/2030-05-05',
    { startAt: null, dueAt: '2030-05-03T01:00:00.000Z' },
    { startAt: null, dueAt: '2030-05-05T01:00:00.000Z' },
  ],
  [
    'a new whole day is due at its midnight',
    '2030-05-04/2030-05-05',
    null,
    { startAt: null, dueAt: '2030-05-04T04:00:00.000Z' },
  ],
  [
    'a task without an end stays without one',
    '2030-05-04T13:00:00.000Z/2030-05-04T14:00:00.000Z',
    { startAt: '2030-05-02T13:00:00.000Z', dueAt: null },
    { startAt: '2030-05-04T13:00:00.000Z', dueAt: null },
  ],
  [
    '… until it is drawn longer',
    '2030-05-04T13:00:00.000Z/2030-05-04T15:00:00.000Z',
    { startAt: '2030-05-04T13:00:00.000Z', dueAt: null },
    { startAt: '2030-05-04T13:00:00.000Z', dueAt: '2030-05-04T15:00:00.000Z' },
  ],
  [
    'several days have a start and an end',
    '2030-05-04/2030-05-07',
    null,
    { startAt: '2030-05-04T04:00:00.000Z', dueAt: '2030-05-07T04:00:00.000Z' },
  ],
])('%s', (_, when, task, expected) => expect(scheduleOf(when, task, NEW_YORK)).toEqual(expected));

test.each([
  ['another day', '2030-05-04/2030-05-05', '', '2030-05-05/2030-05-06', '', false],
  [
    'another hour',
    '2030-05-04T13:00:00.000Z/2030-05-04T14:00:00.000Z',
    '',
    '2030-05-04/2030-05-05',
    '',
    true,
  ],
  ['a second series', '2030-05-04/2030-05-05', 'FREQ=DAILY', '2030-08-01/2030-08-02', 'FREQ=WEEKLY', true],
  [
    'the rest of a series that was split',
    '2030-05-04/2030-05-05',
    'FREQ=DAILY;UNTIL=20300731',
    '2030-08-01/2030-08-02',
    'FREQ=DAILY',
    false,
  ],
])('%s repeats what stands there: %#', (_, when, rule, otherWhen, otherRule, expected) => {
  const fields = { title: 'Gym', notes: '' };
  const [one, other] = [
    { ...fields, when, rule },
    { ...fields, when: otherWhen, rule: otherRule },
  ];
  expect([repeats(one, other, NEW_YORK), repeats(other, one, NEW_YORK)]).toEqual([expected, expected]);
});

test.each([
  ['<b>Bring</b><br>the X-ray &amp; a card', 'Bring\nthe X-ray & a card'],
  ['<p>Agenda:</p><ul><li>Costs</li><li>Dates</li></ul>', 'Agenda:\n• Costs\n• Dates'],
  ['<a href="https://meet.example/1?a=1&amp;b=2">Join</a>', 'Join (https://meet.example/1?a=1&b=2)'],
  ['<a href="https://meet.example/1">https://meet.example/1</a>', 'https://meet.example/1'],
  ['Tell <name> that 2 < 3', 'Tell <name> that 2 < 3'],
])('notes come without HTML: %s', (notes, plain) => {
  const row = {
    calendarId: 1,
    title: 'Dentist',
    notes,
    start: 0,
    end: 1,
    duration: null,
    rule: null,
  } as const;
  expect(fieldsOfEvent({ ...row, isAllDay: 0, timezone: 'UTC' }).notes).toBe(plain);
  // As much as the service takes.
  const long = { ...row, title: 'Long '.repeat(1000), notes: 'Letter '.repeat(100_000) };
  const { title, notes: letter } = fieldsOfEvent({ ...long, isAllDay: 0, timezone: 'UTC' });
  expect([title.length, letter.length]).toEqual([999, 100_000]);
});
