import type { Plan } from '../../../src/domain/goals/plan';
import { clock } from '../../../src/platform/clock';
import type { Service } from '../../core/area';

export interface StoredPlan extends Pick<Plan, 'id' | 'title' | 'content' | 'conversationId'> {
  createdAt: number;
}

/** The plans, for their endpoints and the assistant. Their tasks stay when a plan goes. */
export function planActions({ db }: Pick<Service, 'db'>) {
  const columns = 'id, title, content, conversation_id AS conversationId, created_at AS createdAt';
  const find = db.prepare<[string, number], StoredPlan>(
    `SELECT ${columns} FROM plans WHERE user_id = ? AND id = ?`,
  );
  const findTasks = db.prepare<[number], Plan['tasks'][number] & { changedAt: number }>(`
    SELECT id, title, status, changed_at AS changedAt FROM tasks JOIN plan_tasks ON task_id = id
    WHERE plan_id = ? ORDER BY sort_order, id`);
  const insert = db
    .prepare<[string, string, string, string | null, number], number>(`
      INSERT INTO plans (user_id, title, content, conversation_id, created_at) VALUES (?, ?, ?, ?, ?) RETURNING id`)
    .pluck();
  const link = db.prepare('INSERT INTO plan_tasks VALUES (?, ?)');
  const remove = db.prepare<[string, number], StoredPlan>(
    `DELETE FROM plans WHERE user_id = ? AND id = ? RETURNING ${columns}`,
  );
  const bringBack = db.prepare(`
    INSERT OR IGNORE INTO plans (id, user_id, title, content, conversation_id, created_at)
    VALUES (@id, @userId, @title, @content, @conversationId, @createdAt)`);

  return {
    find(userId: string, id: number): Plan | null {
      const row = find.get(userId, id);
      if (!row) return null;
      const { createdAt, ...plan } = row;
      const rows = findTasks.all(id);
      const done = rows.filter(({ status }) => status === 'COMPLETED').length;
      return {
        ...plan,
        status: rows.length > 0 && done === rows.length ? 'COMPLETED' : 'ACTIVE',
        progress: rows.length === 0 ? 0 : Math.round((100 * done) / rows.length),
        tasks: rows.map(({ id, title, status }) => ({ id, title, status })),
        updatedAt: new Date(Math.max(createdAt, ...rows.map(({ changedAt }) => changedAt))).toISOString(),
      };
    },
    create(
      userId: string,
      plan: Pick<Plan, 'title' | 'content'> & { conversationId?: string; taskIds: number[] },
    ): number {
      const { title, content, conversationId = null, taskIds } = plan;
      const id = insert.get(userId, title, content, conversationId, clock.now()) as number;
      for (const taskId of taskIds) link.run(id, taskId);
      return id;
    },
    /** Answers what brings its page back. */
    remove: (userId: string, id = 0): StoredPlan | undefined => remove.get(userId, id),
    /** Before its tasks come back, which then stand on it again. */
    bringBack(userId: string, plan: StoredPlan): void {
      bringBack.run({ ...plan, userId });
    },
  };
}

export type PlanActions = ReturnType<typeof planActions>;
