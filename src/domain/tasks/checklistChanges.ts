import type { ChecklistItemInput } from './checklistRows';
import type { Task, TaskMutationInput, TaskStatus } from './task';
import { findSameTask } from './taskLists';

/** A place in the new order of a checklist: a step that is there, or one that is to be made. */
type ChecklistPlace =
  { id: number; changes: TaskMutationInput; status?: TaskStatus } | { added: ChecklistItemInput };

/**
 * What somebody did in the editor of a checklist. Only that counts: the editor hands back everything it was opened
 * with, and meanwhile other devices may have changed, added or deleted steps.
 */
export function checklistChanges(
  items: readonly ChecklistItemInput[],
  known: readonly Task[],
  held: readonly Task[],
): { places: ChecklistPlace[]; removedIds: number[] } {
  const heldIdOf = (step: Task) => findSameTask(held, step)?.id;
  const places = items.flatMap((item): ChecklistPlace[] => {
    const before = known.find(({ id }) => id === item.id);
    const changes = changesOf(item, before);
    const status = statusOf(item, before);
    const id = before && heldIdOf(before);
    if (id !== undefined) return [{ id, changes, ...(status && { status }) }];
    const isWritten = !before || !!status || Object.keys(changes).length > 0;
    // A step that was deleted elsewhere comes back only with what was written in it here.
    const { id: _, ...added } = { ...item, title: item.title.trim() };
    return isWritten && added.title ? [{ added }] : [];
  });
  const kept = new Set(items.map(({ id }) => id));
  const removed = known.filter(({ id }) => !kept.has(id)).map(heldIdOf);
  return { places, removedIds: removed.filter((id) => id !== undefined) };
}

function changesOf({ title, description, dueAt }: ChecklistItemInput, before?: Task): TaskMutationInput {
  const named = title.trim();
  return {
    // A step without words keeps those it had.
    ...(named && named !== before?.title && { title: named }),
    ...(description !== (before?.description ?? '').trim() && { description: description || null }),
    ...(instantOf(dueAt) !== instantOf(before?.dueAt) && { dueAt }),
  };
}

/** Ticking is all that the editor does to a status. */
function statusOf({ done }: ChecklistItemInput, before?: Task): TaskStatus | undefined {
  if (done === (before?.status === 'COMPLETED')) return undefined;
  return done ? 'COMPLETED' : 'PENDING';
}

const instantOf = (text: string | null | undefined) => (text ? Date.parse(text) : null);
