import { makeHabit } from '@/domain/habits/habitFixture';
import { makeTask } from '@/domain/tasks/taskFixture';
import { replaceClock } from '@/platform/clock';
import { widgetHabitRows, widgetTaskRows } from './widgetRows';

beforeEach(() => replaceClock({ now: () => new Date('2026-05-10T10:00:00').getTime() }));
afterEach(() => replaceClock({ now: Date.now }));

test('the tasks of the day stand there in their order, without those of earlier days', () => {
  const tasks = [
    makeTask({ id: 1, title: 'Late', dueAtLocal: '2026-05-09 18:00:00' }),
    makeTask({ id: 2, title: 'Evening', dueAtLocal: '2026-05-10 18:00:00', priority: 'URGENT' }),
    makeTask({ id: 3, title: 'Some time', dueAtLocal: '2026-05-10' }),
    makeTask({ id: 4, title: 'Begun', startAtLocal: '2026-05-01 09:00:00' }),
    makeTask({ id: 5, title: 'Tomorrow', dueAtLocal: '2026-05-11 09:00:00' }),
  ];
  expect(widgetTaskRows(tasks, null, 0).map(({ title, time, color }) => [title, time, color])).toEqual([
    ['Some time', '', '#FBBF24'],
    ['Evening', '18:00', '#EF4444'],
    ['Begun', undefined, '#FBBF24'],
  ]);
});

test('at night the tasks of the evening stay until the user’s day ends', () => {
  replaceClock({ now: () => new Date('2026-05-10T01:00:00').getTime() });
  const tasks = ['2026-05-09 23:00:00', '2026-05-10 09:00:00'].map((dueAtLocal) => makeTask({ dueAtLocal }));
  const times = (dayStart: number) => widgetTaskRows(tasks, null, dayStart).map(({ time }) => time);
  expect([120, 0].map(times)).toEqual([['23:00'], ['09:00']]);
});

test('a traveller who keeps the zone of home sees the tasks of the day at home', () => {
  // Already the 11th in Tokyo.
  replaceClock({ now: () => Date.parse('2026-05-10T20:00:00Z') });
  const tasks = ['2026-05-10 18:00:00', '2026-05-11 09:00:00'].map((dueAtLocal) => makeTask({ dueAtLocal }));
  const times = (zone: string) => widgetTaskRows(tasks, zone, 0).map(({ time }) => time);
  expect(['America/New_York', 'Asia/Tokyo'].map(times)).toEqual([['18:00'], ['09:00']]);
});

test('habits stand in the user’s order, new ones last, and archived ones not at all', () => {
  const habits = [
    makeHabit({ id: 1, title: 'Third', sortOrder: 2, recentDays: { '2026-05-10': 1 } }),
    makeHabit({ id: 2, title: 'New', sortOrder: undefined, icon: 'book' }),
    makeHabit({
      id: 3,
      title: 'First',
      sortOrder: 0,
      recentDays: { '2026-05-10': 1 },
      targetCountPerDay: 2,
    }),
    makeHabit({ id: 5, title: 'Yesterday', sortOrder: 3, todayCount: 1, recentDays: { '2026-05-09': 1 } }),
    makeHabit({ id: 4, title: 'Gone', sortOrder: 1, archivedAt: '2026-05-01T08:00:00Z' }),
  ];
  const rows = widgetHabitRows(habits, '2026-05-10');
  expect(rows.map(({ name }) => name)).toEqual(['First', 'Third', 'Yesterday', 'New']);
  expect(rows[0]).toMatchObject({ done: false, count: 1, target: 2 });
  expect(rows[1]).toMatchObject({ done: true, count: 1 });
  expect(rows[2]).toMatchObject({ done: false, count: 0 });
  expect(rows[3]).toMatchObject({ icon: '📚', target: 1 });
});
