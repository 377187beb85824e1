import { clock } from '@/platform/clock';
import { normalizeTaskTimeFields } from './normalizeTask';
import type { Task } from './task';

type Stamped = Partial<Pick<Task, 'clientUpdatedAt' | 'updatedAt' | 'createdAt' | 'serverUpdatedAt'>>;

/** When the record was last changed on a device. */
export function getClientTimestamp(task: Stamped | null | undefined): number {
  return timeOf(task?.clientUpdatedAt || task?.updatedAt || task?.createdAt);
}

/**
 * The time of a change made now. The last change counts, so one to a record that was changed under a fast clock
 * must not seem older than what it changes.
 */
export function changeTimeAfter(task: Stamped | null | undefined): string {
  return new Date(Math.max(clock.now(), getClientTimestamp(task) + 1)).toISOString();
}

/** When the service last stored the record; 0 for one that it has never confirmed. */
export function getServerTimestamp(task: Stamped | null | undefined): number {
  return timeOf(task?.serverUpdatedAt);
}

/**
 * Whether an answer is older than what the device holds: it names nothing that was stored as late as one of the held
 * records. It must not replace them then.
 */
export function isOvertaken(answer: readonly Task[], held: readonly Task[]): boolean {
  const newestOf = (tasks: readonly Task[]) =>
    tasks.reduce((newest, task) => Math.max(newest, getServerTimestamp(task)), 0);
  return held.length > 0 && newestOf(held) > newestOf(answer);
}

/**
 * The record that the device keeps when a newer version meets its own: the last writer's fields, with what only
 * the service can know taken from the incoming record. A tie goes to the incoming record.
 */
export function mergeTaskWithLww(local: Task, incoming: Task): Task {
  const incomingWins = winsOver(incoming, local);
  const merged = incomingWins ? overlaid(local, incoming) : overlaid(incoming, local);
  for (const field of SERVICE_FIELDS) {
    const value = incoming[field] ?? local[field];
    if (value !== undefined) (merged as unknown as Record<string, unknown>)[field] = value;
  }
  // An id that the device made up never replaces the service's.
  if (incoming.id < 0 && local.id > 0) merged.id = local.id;
  const isAheadOfService = local._isOptimistic && getClientTimestamp(incoming) < getClientTimestamp(local);
  // A copy made on this device carries the service's stamp on, but confirms nothing.
  const isConfirmed = incoming.serverUpdatedAt && !incoming._isOptimistic;
  if (isConfirmed && !isAheadOfService) merged._isOptimistic = false;
  // The service says nothing of the wall-clock copy of a time that was removed elsewhere.
  if (merged.completedAt == null) merged.completedAtLocal = null;
  return normalizeTaskTimeFields(merged);
}

const SERVICE_FIELDS = [
  'id',
  'serverUpdatedAt',
  'dueAtLocal',
  'startAtLocal',
  'completedAtLocal',
  'createdAtLocal',
  'updatedAtLocal',
  'timeCategory',
  '_count',
  'pepTalks',
] as const satisfies readonly (keyof Task)[];

/** Whether the incoming record is the last writer's. */
export function winsOver(incoming: Task, local: Task): boolean {
  // The service's stamps say nothing of a change that it has not seen.
  if (!local._isOptimistic && !incoming._isOptimistic) {
    const held = getServerTimestamp(local);
    const offered = getServerTimestamp(incoming);
    if (held > 0 || offered > 0) return offered >= held;
  }
  return getClientTimestamp(incoming) >= getClientTimestamp(local);
}

/** An undefined field counts as one that the record lacks. */
function overlaid(loser: Task, winner: Task): Task {
  const merged = { ...loser, ...winner } as Task & Record<string, unknown>;
  for (const field in winner) {
    if (merged[field] === undefined) merged[field] = (loser as Task & Record<string, unknown>)[field];
  }
  return merged;
}

const timeOf = (text: string | null | undefined): number => (text && Date.parse(text)) || 0;
