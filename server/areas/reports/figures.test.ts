import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import type { Area, Service } from '../../core/area';
import { type TestServer, testServer } from '../../testServer';
import { focusDesk } from '../focus/focusDesk';
import { habitDesk } from '../habits/habitDesk';
import { taskDesk } from '../tasks/taskDesk';
import { figures, totalOf } from './figures';

const HOUR = 3_600_000;

let server: TestServer;
let service: Service;

before(async () => {
  const peek: Area = {
    name: 'peek',
    endpoints(it) {
      service = it;
      return [];
    },
  };
  server = await testServer({}, [peek]);
});
after(() => server.close());

// Each span holds a change of the clocks, but for Kolkata's.
for (const [zone, dayStart, first, last] of [
  ['Europe/Berlin', '04:00', '2026-03-27', '2026-03-31'],
  ['America/New_York', '00:00', '2025-10-30', '2025-11-04'],
  ['Pacific/Auckland', '23:30', '2025-09-25', '2025-09-30'],
  ['Asia/Kolkata', '05:45', '2024-02-27', '2024-03-02'],
] as const) {
  test(`what is done in ${zone} counts for the day that began at ${dayStart}`, async () => {
    const { id } = await server.seed();
    const [hours = 0, minutes = 0] = dayStart.split(':').map(Number);
    service.db
      .prepare('UPDATE profiles SET timezone = ?, day_start_minute = ? WHERE user_id = ?')
      .run(zone, hours * 60 + minutes, id);
    const focus = focusDesk(service);
    const tasks = taskDesk(service);
    const habits = habitDesk(service);
    const habit = habits.create(id, { title: 'Stretch' });

    const expected = new Map<string, number[]>();
    const note = (day: string, place: number, amount = 1) => {
      const counts = expected.get(day) ?? [0, 0, 0, 0];
      counts[place] = (counts[place] ?? 0) + amount;
      expected.set(day, counts);
    };
    const start = Date.parse(first) - 30 * HOUR;
    for (let time = start; time < Date.parse(last) + 54 * HOUR; time += 0.7 * HOUR) {
      const day = dayIn(zone, dayStart, time);
      const at = new Date(time).toISOString();
      if (Math.round(time / HOUR) % 2) {
        const task = tasks.writer.create(id, { title: 'Done', clientUpdatedAt: time - HOUR });
        tasks.writer.create(id, {
          title: 'Step',
          parentId: task.id,
          status: 'COMPLETED',
          clientUpdatedAt: time,
        });
        tasks.writer.update(task, { status: 'COMPLETED', clientUpdatedAt: time });
        note(day, 0);
      } else {
        const startedAt = new Date(time - HOUR / 2).toISOString();
        const mode = Math.round(time / HOUR) % 3 ? 'focus' : 'shortBreak';
        focus.start(id, { mode, startedAt });
        focus.finish(id, { startedAt, finishedAt: at, elapsedSec: 1000 });
        if (mode === 'focus') {
          note(day, 1, 1000);
          note(day, 2);
        }
        habits.checkIns.add(habit.id, day, null, time);
        note(day, 3);
      }
    }

    const counted = figures(service.db)(id, first, last);
    assert.deepEqual([counted[0]?.day, counted.at(-1)?.day], [first, last]);
    for (const { day, ...of } of counted) {
      assert.deepEqual([of.tasks, of.focusSec, of.sessions, of.checkIns], expected.get(day), day);
    }
    assert.equal(
      totalOf(counted).tasks,
      counted.reduce((sum, { tasks: count }) => sum + count, 0),
    );
  });
}

/** Read off a clock on the wall there. */
function dayIn(timeZone: string, dayStart: string, time: number): string {
  const [date = '', clock = ''] = new Date(time).toLocaleString('sv-SE', { timeZone }).split(' ');
  return clock >= dayStart ? date : new Date(Date.parse(date) - 24 * HOUR).toISOString().slice(0, 10);
}
