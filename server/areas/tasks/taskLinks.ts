import type { Db } from '../../core/database';
import { sharedBy } from '../../core/sharedBy';
import type { StoredTask } from './taskStore';

/** What another area's record says of a task. */
export interface TaskLink {
  table: string;
  column: string;
  taskId: number;
  /** The whole record where it goes with the task, else its place. */
  row: Record<string, unknown>;
}

/** Which records of other areas name a task: notes, chats, plans, what somebody works on … */
export const taskLinks = sharedBy((db: Db) => {
  const findColumns = db.prepare<[], { table: string; column: string; isLost: number }>(`
      SELECT name AS "table", "from" AS "column", on_delete = 'CASCADE' AS isLost
      FROM sqlite_master JOIN pragma_foreign_key_list(name) AS keys
      WHERE type = 'table' AND keys."table" = 'tasks' AND name <> 'tasks'`);

  return ({ id: taskId }: Pick<StoredTask, 'id'>): TaskLink[] =>
    findColumns.all().flatMap(({ table, column, isLost }) => {
      const find = db.prepare<[number], Record<string, unknown>>(
        `SELECT ${isLost ? '*' : 'rowid AS place'} FROM ${table} WHERE ${column} = ?`,
      );
      return find.all(taskId).map((row) => ({ table, column, taskId, row }));
    });
});
