import Database from 'better-sqlite3';
import { focus } from '../../../server/areas/focus';
import { sessionStore } from '../../../server/areas/focus/sessionStore';
import { goals } from '../../../server/areas/goals';
import { health } from '../../../server/areas/health';
import { syncOf } from '../../../server/areas/sync';
import { tasks } from '../../../server/areas/tasks';
import { taskActions } from '../../../server/areas/tasks/taskActions';
import { newTask, taskChanges } from '../../../server/areas/tasks/taskInput';
import { migrateAuth } from '../../../server/auth/createAuth';
import { migrate } from '../../../server/core/database';
import type { RecurringDeleteScope } from '../../../src/domain/tasks/task';

const USER = 'ada';

export type SeriesService = Awaited<ReturnType<typeof seriesService>>;

/** Made once, and copied for each life. */
let firstState: Promise<Buffer> | undefined;

/** What the service does to the tasks of one user, without the network between: thousands of lives pass in a minute. */
export async function seriesService(zone: string) {
  firstState ??= makeDatabase();
  const db = new Database(await firstState);
  db.prepare('INSERT OR REPLACE INTO profiles (user_id, timezone) VALUES (?, ?)').run(USER, zone);
  const { store, writer, find } = taskActions({ db });
  const one = (id: number) => find(USER, id);
  return {
    create: (input: object) => writer.create(USER, newTask.parse(input)),
    change: (id: number, changes: object) => writer.update(one(id), taskChanges.parse(changes)),
    remove: (id: number, scope: RecurringDeleteScope) => writer.remove(one(id), scope),
    catchUp: (id: number) => writer.catchUp(one(id)),
    /** One is enough of what names a task elsewhere. */
    workOn(id: number, at: number) {
      const { title } = one(id);
      const time = new Date(at).toISOString();
      sessionStore(db).add({
        userId: USER,
        mode: 'focus',
        status: 'FINISHED',
        plannedDurationSec: null,
        elapsedSec: 60,
        remainingSec: null,
        startedAt: time,
        lastStateChangeAt: time,
        finishedAt: time,
        task: JSON.stringify({ id, title, category: null, tags: [] }),
        habit: null,
        summary: null,
      });
    },
    openOf: (seriesId: number) => store.openOccurrencesOf(seriesId),
    close: () => db.close(),
  };
}

async function makeDatabase(): Promise<Buffer> {
  const db = new Database(':memory:');
  await migrateAuth(db);
  for (const area of [syncOf([]), goals, tasks, focus, health]) migrate(db, area.name, area.migrations ?? []);
  const insert =
    'INSERT INTO user (id, name, email, emailVerified, createdAt, updatedAt) VALUES (?, ?, ?, 1, 0, 0)';
  db.prepare(insert).run(USER, USER, `${USER}@example.org`);
  const state = db.serialize();
  db.close();
  return state;
}
