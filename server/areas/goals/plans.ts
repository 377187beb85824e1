import { z } from 'zod';
import type { Area } from '../../core/area';
import { endpoint } from '../../core/endpoint';
import { recordId } from '../../core/input';
import { unknownRecord } from '../../core/simpleRecords';
import { pageActions } from './pageActions';
import { pageEndpoints } from './pageEndpoints';
import { planActions } from './planActions';
import { planScenes } from './planScenes';

const params = z.object({ id: recordId });

/** What comes of talks with the assistant: plans, whose steps are tasks, and pages. */
export const plans: Area = {
  name: 'plans',
  migrations: [
    `CREATE TABLE plans (
      id INTEGER PRIMARY KEY AUTOINCREMENT, user_id TEXT NOT NULL REFERENCES user(id) ON DELETE CASCADE,
      title TEXT NOT NULL, content TEXT NOT NULL, conversation_id TEXT, created_at INTEGER NOT NULL
    ) STRICT;
    CREATE INDEX plans_of_user ON plans (user_id);
    CREATE TABLE plan_tasks (
      plan_id INTEGER NOT NULL REFERENCES plans(id) ON DELETE CASCADE,
      task_id INTEGER NOT NULL REFERENCES tasks(id) ON DELETE CASCADE, PRIMARY KEY (plan_id, task_id)
    ) STRICT;
    CREATE INDEX plans_of_task ON plan_tasks (task_id)`,
    `CREATE TABLE pages (
      id INTEGER PRIMARY KEY AUTOINCREMENT, user_id TEXT NOT NULL REFERENCES user(id) ON DELETE CASCADE,
      title TEXT NOT NULL, content TEXT NOT NULL, purpose TEXT NOT NULL, status TEXT NOT NULL,
      tracked INTEGER NOT NULL, items TEXT NOT NULL, next_review_at INTEGER,
      version INTEGER NOT NULL, updated_at INTEGER NOT NULL
    ) STRICT;
    CREATE INDEX pages_of_user ON pages (user_id, updated_at)`,
  ],
  scenes: planScenes,
  endpoints(service) {
    const actions = planActions(service);
    return [
      endpoint({
        method: 'GET',
        path: '/api/plans/:id',
        params,
        handle: ({ user, params }) => actions.find(user.id, params.id) ?? unknownRecord(),
      }),
      endpoint({
        method: 'DELETE',
        path: '/api/plans/:id',
        params,
        handle: ({ user, params }) => actions.remove(user.id, params.id),
      }),
      ...pageEndpoints(pageActions(service)),
    ];
  },
};
