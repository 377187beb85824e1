import type { Task } from './task';
import { mergeTaskWithLww } from './taskMerge';

/**
 * Finding a task must not take longer in a long list, so each list has an index. It is made at the first question
 * and handed on to the next version of the list; lists themselves are never changed in place.
 */
interface TaskIndex {
  byId: Map<number, Task>;
  byClientId: Map<string, Task>;
  /** Two entries share an id or a client id. */
  hasTwins: boolean;
}

const indexes = new WeakMap<readonly Task[], TaskIndex>();

export function findTask(list: readonly Task[], id: number): Task | undefined {
  return indexOf(list).byId.get(id);
}

/** The entry with the task's id, else the one with its client id. */
export function findSameTask(list: readonly Task[], task: Pick<Task, 'id' | 'clientId'>): Task | undefined {
  const { byId, byClientId } = indexOf(list);
  return byId.get(task.id) ?? (task.clientId ? byClientId.get(task.clientId) : undefined);
}

/** Merges a task into the entry that it matches, in place, or puts it first. */
export function upsertIntoList(list: Task[], task: Task): Task[] {
  const entry = findSameTask(list, task);
  if (!entry) return putFirst(list, task);
  const merged = mergeTaskWithLww(entry, task);
  return merged === entry ? list : replaceInList(list, entry, merged);
}

/** The list without the entries that carry the task's id or its client id. */
export function dedupeByIdOrClientId(list: Task[], task: Pick<Task, 'id' | 'clientId'>): Task[] {
  let rest = list;
  for (let entry = findSameTask(rest, task); entry; entry = findSameTask(rest, task)) {
    rest = removeFromList(rest, entry);
  }
  return rest;
}

export function replaceInList(list: Task[], entry: Task, replacement: Task): Task[] {
  const changed = list.slice();
  changed[list.indexOf(entry)] = replacement;
  return handOn(list, changed, entry, replacement);
}

export function putFirst(list: Task[], task: Task): Task[] {
  return handOn(list, [task, ...list], null, task);
}

export function removeFromList(list: Task[], entry: Task): Task[] {
  const changed = list.slice();
  changed.splice(list.indexOf(entry), 1);
  return handOn(list, changed, entry, null);
}

function indexOf(list: readonly Task[]): TaskIndex {
  let index = indexes.get(list);
  if (!index) {
    index = { byId: new Map(), byClientId: new Map(), hasTwins: false };
    // From the end, so that the first of two entries with one id is the one that is found.
    for (let i = list.length - 1; i >= 0; i--) note(index, list[i] as Task);
    indexes.set(list, index);
  }
  return index;
}

function note(index: TaskIndex, task: Task): void {
  const { byId, byClientId } = index;
  if (byId.has(task.id) || (task.clientId && byClientId.has(task.clientId))) index.hasTwins = true;
  byId.set(task.id, task);
  if (task.clientId) byClientId.set(task.clientId, task);
}

/** Twins need an index made afresh: behind the one that goes another comes to light. */
function handOn(list: Task[], changed: Task[], gone: Task | null, added: Task | null): Task[] {
  const index = indexes.get(list);
  if (!index || index.hasTwins) return changed;
  indexes.delete(list);
  if (gone) {
    index.byId.delete(gone.id);
    if (gone.clientId) index.byClientId.delete(gone.clientId);
  }
  if (added) note(index, added);
  if (!index.hasTwins) indexes.set(changed, index);
  return changed;
}
