import type { Task } from '@/domain/tasks/task';
import { onSignOutWipe } from '@/services/auth/signOutWipe';

/**
 * The ids and client ids of tasks that were deleted in this run. An answer that was under way at that moment still
 * names them, and must not bring them back.
 */
const deleted = new Set<number | string>();

export function noteDeleted(keys: Iterable<number | string | null | undefined>): void {
  for (const key of keys) if (key) deleted.add(key);
}

/** The service has refused the deletion. */
export function noteKept(keys: Iterable<number | string>): void {
  for (const key of keys) deleted.delete(key);
}

export const isDeleted = ({ id, clientId }: Pick<Task, 'id'> & Partial<Pick<Task, 'clientId'>>): boolean =>
  deleted.has(id) || (!!clientId && deleted.has(clientId));

export function withoutDeleted(tasks: Task[]): Task[] {
  return deleted.size > 0 ? tasks.filter((task) => !isDeleted(task)) : tasks;
}

onSignOutWipe(() => deleted.clear());
