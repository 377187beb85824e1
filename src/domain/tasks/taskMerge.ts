import isEqual from 'fast-deep-equal';
import { getClientTimestamp, getServerTimestamp } from '@/domain/records/changeTimes';
import { normalizeTaskTimeFields } from './normalizeTask';
import type { Task } from './task';

/**
 * The record that the device keeps when a newer version meets its own: the last writer's fields, with what only
 * the service can know taken from the incoming record. A tie goes to the incoming record. One that brings nothing new
 * leaves the device's own as it is.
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
  if (isConfirmed && !isAheadOfService && merged._isOptimistic) merged._isOptimistic = false;
  // Of two orders the later one counts, whoever knows of it.
  const orderedAt = [local, incoming].map(({ subtasksOrderedAt }) => subtasksOrderedAt ?? '').sort()[1];
  if (orderedAt) merged.subtasksOrderedAt = orderedAt;
  // The service says nothing of the wall-clock copy of a time that was removed elsewhere.
  if (merged.completedAt == null && merged.completedAtLocal) merged.completedAtLocal = null;
  return unlessSame(local, normalizeTaskTimeFields(merged));
}

/** What has not changed stays the same object, which is neither drawn nor written again. */
export const unlessSame = <T>(held: T | undefined, news: T): T =>
  held !== undefined && isEqual(held, news) ? held : news;

/** The held list, when the other has the same objects in the same order. */
export const unlessSameList = <T>(held: T[], news: T[]): T[] =>
  held.length === news.length && news.every((record, place) => record === held[place]) ? held : news;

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
