import type { Task } from '@/domain/tasks/task';
import { makeTask } from '@/domain/tasks/taskFixture';
import { type AgendaRow, agendaRowOf, buildAgenda } from './agenda';

const TODAY = '2024-05-10';
const task = (title: string, start: string | null, due: string | null, fields: Partial<Task> = {}) =>
  makeTask({ title, startAtLocal: start, dueAtLocal: due, ...fields });

function written(row: AgendaRow): string {
  if (row.kind === 'overdue') return `overdue ${row.count}`;
  if (row.kind === 'month') return row.date.slice(0, 7);
  const { task, dayOf } = row.entry ?? {};
  const day = row.kind === 'late' ? `until ${row.end}` : `${row.isFirst ? row.date : ''}`;
  return [day, task?.title ?? 'nothing', dayOf && `${dayOf.index}/${dayOf.total}`].filter(Boolean).join(' ');
}

test('the agenda shows what is late, and every day that has something', () => {
  const rows = buildAgenda(
    [
      task('late at 9', null, '2024-05-08 09:00:00'),
      task('late', null, '2024-05-08 00:00:00'),
      task('later', null, '2024-05-09 09:00:00'),
      task('done', null, '2024-04-30 09:00:00', { status: 'COMPLETED' }),
      task('dropped', null, '2024-05-02 09:00:00', { status: 'CANCELLED' }),
      task('three days', '2024-05-09 09:00:00', '2024-05-11 17:00:00'),
      task('whole day', null, '2024-05-11 00:00:00'),
      task('step', null, '2024-05-11 09:00:00', { parentId: 1 }),
      task('template', null, '2024-05-11 09:00:00', { isRecurrenceTemplate: true }),
      task('someday', null, null),
    ],
    TODAY,
  );
  expect(rows.map(written)).toEqual([
    'overdue 3',
    'until 2024-05-08 late',
    'until 2024-05-08 late at 9',
    'until 2024-05-09 later',
    '2024-04',
    '2024-04-30 done',
    '2024-05',
    '2024-05-02 dropped',
    '2024-05-09 three days 1/3',
    '2024-05-10 three days 2/3',
    '2024-05-11 whole day',
    'three days 3/3',
  ]);
  const target = (date: string) => written(rows[agendaRowOf(rows, date)] as AgendaRow);
  expect(['2024-04-30', '2024-05-01', '2024-05-03', '2024-06-01'].map(target)).toEqual([
    '2024-04',
    '2024-05',
    '2024-05-09 three days 1/3',
    'three days 3/3',
  ]);
});

test('today is there without anything, and a long task ends after a month', () => {
  expect(buildAgenda([], TODAY).map(written)).toEqual(['2024-05', '2024-05-10 nothing']);
  const rows = buildAgenda([task('long', '2024-05-10 00:00:00', '2024-07-10 00:00:00')], TODAY);
  expect(written(rows.at(-1) as AgendaRow)).toBe('2024-06-09 long 31/31');
});
