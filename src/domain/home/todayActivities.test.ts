import type { Habit } from '@/domain/habits/habit';
import type { HealthSummary } from '@/domain/health/healthSummary';
import type { Task } from '@/domain/tasks/task';
import { makeTask } from '@/domain/tasks/taskFixture';
import { clock } from '@/platform/clock';
import { todayActivities } from './todayActivities';

const DATE = '2026-03-10';
const at = (time: string, date = DATE) => new Date(`${date}T${time}`).toISOString();
const local = (time: string, date = DATE) => `${date} ${time}:00`;
const due = (title: string, time: string, date = DATE) =>
  makeTask({ title, dueAt: at(time, date), dueAtLocal: local(time, date) });
const done = (title: string, completedAt: string, more: Partial<Task> = {}) =>
  makeTask({ title, status: 'COMPLETED', completedAt, ...more });
const habit = (title: string, more: Partial<Habit> = {}) =>
  ({
    id: 1,
    title,
    frequency: 'daily',
    todayCount: 0,
    weeklyCount: 0,
    isCompletedToday: false,
    ...more,
  }) as Habit;

const shown = (day: Partial<Parameters<typeof todayActivities>[0]>) =>
  todayActivities({
    ...{ openTasks: [], completedTasks: [], habits: [], summary: {}, date: DATE },
    ...{ userDay: DATE, dayStartMinute: 0 },
    ...day,
  }).map(({ title, minutes, done, ...item }) =>
    [title, minutes, done && 'done', 'progress' in item && item.progress]
      .filter((part) => part || part === 0)
      .join(' '),
  );

beforeEach(() => {
  jest.spyOn(clock, 'now').mockReturnValue(new Date(`${DATE}T12:00`).getTime());
});

test('tasks of the day stand at their time, the others last', () => {
  const both = makeTask({
    ...{ title: 'Both', startAt: at('09:30'), startAtLocal: local('09:30') },
    ...{ dueAt: at('17:00'), dueAtLocal: local('17:00') },
  });
  const openTasks = [
    due('All day', '00:00'),
    due('Late', '15:00'),
    due('Yesterday', '15:00', '2026-03-09'),
    both,
    { ...due('Since yesterday', '16:00'), startAtLocal: local('08:00', '2026-03-09') },
  ];
  const completedTasks = [
    done('Just now', at('11:00')),
    done('A step', at('11:00'), { parentId: 3 }),
    done('Before', at('23:00', '2026-03-09')),
  ];
  expect(shown({ openTasks, completedTasks })).toEqual([
    'Both 570',
    'Late 900',
    'Since yesterday 960',
    'All day',
    'Just now done',
  ]);
});

test('tasks go by the user’s own day, wherever the device is', () => {
  const openTasks = [due('All day', '00:00'), due('Tonight', '02:00', '2026-03-11'), due('Early', '03:00')];
  const userDay = DATE;
  expect(shown({ openTasks, userDay, date: '2026-03-11', dayStartMinute: 240 })).toEqual([
    'Tonight 120',
    'All day',
  ]);
});

test('habits tell how far they are, and rest once the week is done', () => {
  const habits = [
    habit('Water', { targetCountPerDay: 3, todayCount: 5, isCompletedToday: true }),
    habit('Walk', { targetCountPerDay: 4, todayCount: 2, isCompletedToday: true }),
    habit('Run', { reminderEnabled: true, reminderTime: '7:05' }),
    habit('Swim', { frequency: 'weekly', targetDays: 2, weeklyCount: 2 }),
    habit('Read', {
      frequency: 'weekly',
      targetDays: 2,
      weeklyCount: 2,
      isCompletedToday: true,
      todayCount: 1,
    }),
    habit('Old', { archivedAt: at('09:00') }),
  ];
  expect(shown({ habits })).toEqual(['Run 425', 'Water done 3/3', 'Walk 2/4', 'Read done']);
});

test('doses stand at their times, and tell which are taken', () => {
  const medications = {
    plans: [{ id: 4, name: 'Iron', frequency: 'daily', times: ['bedtime', 'morning', '12:15'] }],
    weekEntries: [
      { planId: 4, date: DATE, timeSlot: '12:15' },
      { planId: 4, date: '2026-03-09', timeSlot: 'bedtime' },
    ],
  };
  const summary = { medications } as HealthSummary;
  expect(shown({ summary })).toEqual(['Iron 480', 'Iron 735 done', 'Iron 1350']);
});
