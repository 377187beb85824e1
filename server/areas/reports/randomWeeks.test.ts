import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { addDaysToKey, daysFrom } from '../../../src/domain/calendar/dateKeys';
import type { DailyReport } from '../../../src/domain/reports/dailyReport';
import type { WeeklyReport } from '../../../src/domain/reports/weeklyReport';
import { type TestServer, testServer } from '../../testServer';
import { focusActions } from '../focus/focusActions';
import { habitActions } from '../habits/habitActions';
import { taskActions } from '../tasks/taskActions';
import { figures } from './figures';

const MINUTE = 60_000;
const DAY = 1440 * MINUTE;

let server: TestServer;

before(async () => {
  server = await testServer();
});
after(() => server.close());

// Each fortnight holds a change of the clocks, but for Kolkata's.
for (const [timeZone, dayStart, monday] of [
  ['Europe/Berlin', '04:00', '2027-03-22'],
  ['America/New_York', '00:00', '2027-11-01'],
  ['Pacific/Auckland', '23:30', '2027-09-20'],
  ['Asia/Kolkata', '05:45', '2028-02-28'],
] as const) {
  test(`reports in ${timeZone}, with days that begin at ${dayStart}, tell what the records hold`, async () => {
    const { service } = server;
    const random = randomFrom(monday);
    const { id, token } = await server.seed();
    const [hours = 0, minutes = 0] = dayStart.split(':').map(Number);
    service.db
      .prepare('UPDATE profiles SET timezone = ?, day_start_minute = ? WHERE user_id = ?')
      .run(timeZone, hours * 60 + minutes, id);
    const [focus, tasks, habits] = [focusActions(service), taskActions(service), habitActions(service)];
    const first = addDaysToKey(monday, -7);
    const start = Date.parse(first);
    const habit = habits.create(id, { title: 'Stretch', clientUpdatedAt: start - 30 * DAY });
    await server.ask('PUT', '/test/clock', { now: start + 14.5 * DAY });

    const done: { day: string; task?: 1; sec?: number; checkIn?: 1 }[] = [];
    const planned = new Map<number, string[]>();
    let workedUntil = 0;
    for (let time = start - DAY; time < start + 14.4 * DAY; time += Math.ceil(random() * 300 * MINUTE)) {
      const day = dayIn(timeZone, dayStart, time);
      const what = random();
      if (what < 0.4) {
        const dueAt = random() < 0.5 ? time + Math.round((random() - 0.5) * 9 * DAY) : undefined;
        const isDone = random() < 0.7;
        const task = tasks.writer.create(id, { title: 'T', dueAt, clientUpdatedAt: time - MINUTE });
        const step = { title: 'S', parentId: task.id, status: 'COMPLETED' as const, clientUpdatedAt: time };
        tasks.writer.create(id, step);
        if (isDone) tasks.writer.update(task, { status: 'COMPLETED', clientUpdatedAt: time });
        if (isDone) done.push({ day, task: 1 });
        planned.set(task.id, [
          ...(isDone ? [day] : []),
          ...(dueAt === undefined ? [] : [dayIn(timeZone, dayStart, dueAt)]),
        ]);
      } else if (what < 0.8) {
        // Nobody works twice at a time.
        const sec = Math.min(Math.round(random() * 7200), Math.floor((time - workedUntil) / 1000));
        workedUntil = time;
        const startedAt = new Date(time - sec * 1000).toISOString();
        const mode = (['focus', 'countup', 'shortBreak'] as const)[Math.floor(random() * 3)] ?? 'focus';
        focus.start(id, { mode, startedAt });
        focus.finish(id, { startedAt, finishedAt: new Date(time).toISOString(), elapsedSec: sec });
        if (mode !== 'shortBreak') done.push({ day, sec });
      } else {
        habits.checkIns.add(habit.id, day, null, time);
        done.push({ day, checkIn: 1 });
      }
    }
    const count = (day: string) => {
      const of = done.filter((record) => record.day === day);
      return {
        tasks: of.filter(({ task }) => task).length,
        sec: of.reduce((sum, { sec = 0 }) => sum + sec, 0),
        checkIns: of.filter(({ checkIn }) => checkIn).length,
      };
    };
    const week = daysFrom(monday, 7);

    for (const { day, tasks, focusSec, checkIns } of figures(service.db)(id, first, week[6] ?? '')) {
      assert.deepEqual({ tasks, sec: focusSec, checkIns }, count(day), day);
    }

    const { data } = (await server.ask('GET', `/api/weekly-reports/${monday}`, undefined, { token })).body;
    const { summary, dailySummaries } = (data.report as WeeklyReport).content ?? assert.fail();
    const sum = (of: 'tasks' | 'sec') => week.reduce((total, day) => total + count(day)[of], 0);
    const [total, rest] = [Math.floor(sum('sec') / 3600), Math.floor((sum('sec') % 3600) / 60)];
    const isPlanned = [...planned.values()].filter((days) => days.some((day) => week.includes(day)));
    const kept = week.filter((day) => count(day).checkIns > 0).length;
    assert.deepEqual(
      Object.entries(summary.stats).map(([name, { value }]) => [name, value]),
      [
        ['focus', rest > 0 ? `${total}h ${rest}m` : `${total}h`],
        ['tasks', `${sum('tasks')}/${isPlanned.length}`],
        ['habits', `${Math.round((kept / 7) * 100)}%`],
      ],
    );
    for (const { date, stats } of dailySummaries ?? []) {
      const { tasks, sec, checkIns } = count(date);
      const expected = { focusMinutes: Math.floor(sec / 60), completedTasks: tasks, habitCheckins: checkIns };
      assert.deepEqual(stats, { ...expected, chatMessages: 0 }, date);
    }

    for (const day of week) {
      const { status, body } = await server.ask('GET', `/api/daily-reports/${day}`, undefined, { token });
      const { tasks, sec, checkIns } = count(day);
      assert.equal(status, tasks + sec + checkIns > 0 ? 200 : 404, day);
      if (status === 404) continue;
      const { content } = body.data.report as DailyReport;
      assert.equal((content.match(/^- \[x\] T$/gm) ?? []).length, tasks, day);
    }
  });
}

/** Read off a clock on the wall there. */
function dayIn(timeZone: string, dayStart: string, time: number): string {
  const [date = '', clock = ''] = new Date(time).toLocaleString('sv-SE', { timeZone }).split(' ');
  return clock >= dayStart ? date : addDaysToKey(date, -1);
}

/** The same numbers for the same seed, from 0 to 1. */
function randomFrom(seed: string): () => number {
  let state = Number(seed.replaceAll('-', ''));
  return () => {
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0;
    return state / 2 ** 32;
  };
}
