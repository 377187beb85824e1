import { z } from 'zod';
import { ALL_STATUSES, normalizeStatuses } from '../../../src/domain/tasks/taskQuery';
import type { Db } from '../../core/database';
import { recordId } from '../../core/input';
import { SELECT_TASKS, type StoredTask } from './taskStore';

const SORTS = {
  dueAt: 'due_at IS NULL, due_at',
  completedAt: 'completed_at',
  createdAt: 'created_at',
  updatedAt: 'changed_at',
  priority: `CASE priority WHEN 'URGENT' THEN 4 WHEN 'HIGH' THEN 3 WHEN 'MEDIUM' THEN 2 ELSE 1 END`,
  sortOrder: 'sort_order',
};

export const taskQuery = z.object({
  /** One, or several joined by commas. */
  status: z.string().max(200).default(''),
  page: z.coerce.number().int().min(1).default(1),
  limit: z.coerce.number().int().min(1).max(500).default(20),
  parentId: recordId.optional(),
  recurrenceMasterId: recordId.optional(),
  sortBy: z.enum(['dueAt', 'completedAt', 'createdAt', 'updatedAt', 'priority']).optional(),
  sortOrder: z.enum(['asc', 'desc']).optional(),
});

type Query = z.output<typeof taskQuery>;

/** A page of a checklist, of a series' occurrences, or else of the ordinary task list. */
export function taskPages(db: Db) {
  const matches = `
    WHERE user_id = @userId AND status IN (SELECT value FROM json_each(@statuses)) AND CASE
      WHEN @parentId IS NOT NULL THEN parent_id = @parentId
      WHEN @masterId IS NOT NULL THEN master_id = @masterId
      ELSE parent_id IS NULL AND NOT is_template END`;
  const count = db.prepare<[object], number>(`SELECT count(*) FROM tasks ${matches}`).pluck();
  const prepare = (order: string) =>
    db.prepare<[object], StoredTask>(
      `${SELECT_TASKS} ${matches} ORDER BY ${order}, id LIMIT @limit OFFSET @offset`,
    );
  const pages = Object.fromEntries(
    Object.entries(SORTS).map(([sort, order]) => [
      sort,
      { asc: prepare(order), desc: prepare(`${order} DESC`) },
    ]),
  ) as Record<keyof typeof SORTS, Record<'asc' | 'desc', ReturnType<typeof prepare>>>;

  return (userId: string, query: Query) => {
    const { page, limit, parentId = null, recurrenceMasterId: masterId = null } = query;
    const asked = normalizeStatuses(query.status);
    const statuses = JSON.stringify(query.status ? asked : ALL_STATUSES);
    const byDefault =
      parentId !== null ? 'sortOrder' : query.status === 'COMPLETED' ? 'completedAt' : 'dueAt';
    const sort = query.sortBy ?? byDefault;
    const direction = query.sortOrder ?? (sort === 'dueAt' || sort === 'sortOrder' ? 'asc' : 'desc');
    const filter = { userId, statuses, parentId, masterId };
    const total = count.get(filter) as number;
    return {
      tasks: pages[sort][direction].all({ ...filter, limit, offset: (page - 1) * limit }),
      pagination: { page, limit, total, totalPages: Math.ceil(total / limit) },
    };
  };
}
