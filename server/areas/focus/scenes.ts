import { clock } from '../../../src/platform/clock';
import type { Area, SceneUser, Service } from '../../core/area';
import { DAY_MS, fromWall, MINUTE_MS, toWall } from '../../core/wallClock';
import { focusActions } from './focusActions';
import { focusSettings } from './focusSettings';

interface Work {
  /** Today is 0, yesterday -1. */
  day: number;
  /** When it ended, on the clock on the user's wall. */
  time: string;
  minutes: number;
  /** Places in the user's lists. */
  task?: number;
  habit?: number;
  /** Counted up instead of down. */
  isOpenEnded?: boolean;
  /** What the user said of it. */
  summary?: string;
}

export const focusScenes: Area['scenes'] = {
  everyday(user, service) {
    focusSettings(service.db).change(user.id, { autoStartBreaks: true });
    work(user, service, [...YEAR, ...WEEK]);
  },
  heavy(user, service) {
    const years = Array.from(
      { length: 1500 },
      (_, i): Work => ({
        day: -Math.floor(i / 4),
        time: `${9 + (i % 4) * 2}:15`,
        minutes: 15 + (i % 5) * 10,
        task: i % 50,
      }),
    );
    work(user, service, years);
  },
};

const WEEK: Work[] = [
  { day: 0, time: '8:30', minutes: 25, task: 0, summary: 'Got the first paragraph down' },
  { day: -1, time: '9:10', minutes: 25, task: 1 },
  { day: -1, time: '9:50', minutes: 30, task: 1, summary: 'Nearly there' },
  { day: -1, time: '15:20', minutes: 25, task: 2 },
  { day: -2, time: '10:05', minutes: 45, task: 0, summary: 'Slow start, good end' },
  { day: -3, time: '14:30', minutes: 25, task: 3 },
  { day: -4, time: '9:00', minutes: 50, task: 2 },
  { day: -6, time: '11:45', minutes: 25, task: 1 },
];

/** The rest of the last twelve months: scattered, but the same at every start, and more of it lately. */
const YEAR: Work[] = Array.from({ length: 365 - 7 }, (_, i) => -364 + i).flatMap((day) => {
  const chance = (Math.imul(day, 2654435761) >>> 16) % 100;
  if (chance > 55 + (day + 364) / 12) return [];
  const morning = {
    day,
    time: `9:${10 + (chance % 50)}`,
    minutes: 20 + (chance % 5) * 10,
    task: 4 + (chance % 17),
  };
  const evening = { day, time: `20:${10 + (chance % 40)}`, minutes: 15 + (chance % 30) };
  if (chance % 7 === 0) return [morning, { ...evening, habit: chance % 3 }];
  return chance % 5 === 0 ? [morning, { ...evening, task: 4 + (chance % 11), isOpenEnded: true }] : [morning];
});

function work({ id: userId, timezone }: SceneUser, service: Service, done: Work[]): void {
  const actions = focusActions(service);
  const now = clock.now();
  const today = Math.floor(toWall(now, timezone) / DAY_MS) * DAY_MS;
  const tasks = service.db
    .prepare<[string], number>(
      'SELECT id FROM tasks WHERE user_id = ? AND parent_id IS NULL AND NOT is_template ORDER BY id LIMIT 50',
    )
    .pluck()
    .all(userId);
  const habits = service.db
    .prepare<[string], number>('SELECT id FROM habits WHERE user_id = ? ORDER BY id')
    .pluck()
    .all(userId);
  for (const { day, time, minutes, task, habit, isOpenEnded, summary } of done) {
    const [hours = 0, past = 0] = time.split(':').map(Number);
    const end = fromWall(today + day * DAY_MS + (hours * 60 + past) * MINUTE_MS, timezone);
    // What lies ahead has not been worked yet.
    if (end > now) continue;
    const startedAt = new Date(end - minutes * MINUTE_MS).toISOString();
    const elapsedSec = minutes * 60;
    actions.start(userId, {
      mode: isOpenEnded ? 'countup' : 'focus',
      startedAt,
      plannedDurationSec: isOpenEnded ? null : elapsedSec,
      taskId: task === undefined ? null : tasks[task % tasks.length],
      habitId: habit === undefined ? null : habits[habit % habits.length],
    });
    actions.finish(userId, { startedAt, finishedAt: new Date(end).toISOString(), elapsedSec, summary });
  }
  // Neither a task nor a habit waits to be worked on.
  actions.chooseHabit(userId, null);
}
