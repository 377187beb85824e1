import { clock } from '../../../src/platform/clock';
import type { Area, SceneUser, Service } from '../../core/area';
import { fromWall, toWall } from '../../core/wallClock';
import { focusDesk } from './focusDesk';
import { focusSettings } from './focusSettings';

const DAY_MS = 86_400_000;
const MINUTE_MS = 60_000;

/** Day, end, minutes, the task's place in the user's list, and what they said of it. */
type Work = [day: number, time: string, minutes: number, task: number, summary?: string];

export const focusScenes: Area['scenes'] = {
  everyday(user, service) {
    focusSettings(service.db).change(user.id, { autoStartBreaks: true });
    work(user, service, WEEK);
  },
  heavy(user, service) {
    const years = Array.from(
      { length: 1500 },
      (_, i): Work => [-Math.floor(i / 4), `${9 + (i % 4) * 2}:15`, 15 + (i % 5) * 10, i % 50],
    );
    work(user, service, years);
  },
};

const WEEK: Work[] = [
  [0, '8:30', 25, 0, 'Got the first paragraph down'],
  [-1, '9:10', 25, 1],
  [-1, '9:50', 30, 1, 'Nearly there'],
  [-1, '15:20', 25, 2],
  [-2, '10:05', 45, 0, 'Slow start, good end'],
  [-3, '14:30', 25, 3],
  [-4, '9:00', 50, 2],
  [-6, '11:45', 25, 1],
];

function work({ id: userId, timezone }: SceneUser, service: Service, done: Work[]): void {
  const desk = focusDesk(service);
  const now = clock.now();
  const today = Math.floor(toWall(now, timezone) / DAY_MS) * DAY_MS;
  const tasks = service.db
    .prepare<[string], number>(
      'SELECT id FROM tasks WHERE user_id = ? AND parent_id IS NULL AND NOT is_template ORDER BY id LIMIT 50',
    )
    .pluck()
    .all(userId);
  for (const [day, time, minutes, task, summary] of done) {
    const [hours = 0, past = 0] = time.split(':').map(Number);
    const end = fromWall(today + day * DAY_MS + (hours * 60 + past) * MINUTE_MS, timezone);
    // What lies ahead has not been worked yet.
    if (end > now) continue;
    const startedAt = new Date(end - minutes * MINUTE_MS).toISOString();
    const elapsedSec = minutes * 60;
    const taskId = tasks[task % tasks.length];
    desk.start(userId, { mode: 'focus', startedAt, plannedDurationSec: elapsedSec, taskId });
    desk.finish(userId, { startedAt, finishedAt: new Date(end).toISOString(), elapsedSec, summary });
  }
  desk.chooseTask(userId, null);
}
