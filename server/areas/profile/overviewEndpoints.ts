import { z } from 'zod';
import type { Db } from '../../core/database';
import { type Endpoint, endpoint } from '../../core/endpoint';
import { changeTime, listOf } from '../../core/input';
import { focusTotals } from '../focus/statisticsEndpoints';
import { completedTasks } from '../tasks/statisticsEndpoints';

const apps = listOf(z.string().max(50));

/** What the profile shows of its user, and the shortcuts that they have arranged on it. */
export function overviewEndpoints(db: Db): Endpoint[] {
  const totalsOf = focusTotals(db);
  const completedTasksOf = completedTasks(db);
  const find = db.prepare<[string], string>('SELECT layout FROM app_shortcuts WHERE user_id = ?').pluck();
  const read = (userId: string) => JSON.parse(find.get(userId) ?? 'null');
  const save = db.prepare('INSERT OR REPLACE INTO app_shortcuts VALUES (?, ?)');
  return [
    endpoint({
      method: 'GET',
      path: '/api/profile/stats',
      handle: ({ user }) => ({ ...totalsOf(user.id), completedTasks: completedTasksOf(user.id) }),
    }),
    endpoint({
      method: 'GET',
      path: '/api/profile/shortcuts',
      handle: ({ user }) => read(user.id),
    }),
    // Which apps there are, the app knows best: it would send a refused layout again at every visit.
    endpoint({
      method: 'PUT',
      path: '/api/profile/shortcuts',
      body: z.object({ pinned: apps, more: apps, clientUpdatedAt: changeTime }),
      handle({ user, body }) {
        const arrangedAt = new Date(body.clientUpdatedAt).toISOString();
        const isLatest = arrangedAt >= (read(user.id)?.clientUpdatedAt ?? '');
        if (isLatest) save.run(user.id, JSON.stringify({ ...body, clientUpdatedAt: arrangedAt }));
        return read(user.id);
      },
    }),
  ];
}
