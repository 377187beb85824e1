import type { Task } from './task';

export type Checklists = Record<number, Task[]>;

/**
 * The checklists that change when the service's tasks come in: those inside of tasks replace the held ones, and
 * deleted steps leave the others.
 */
export function changedChecklists(
  held: Readonly<Checklists>,
  tasks: readonly Task[],
  deletedIds: readonly (number | string)[] = [],
): Checklists {
  const changed: Checklists = {};
  if (deletedIds.length > 0) {
    const deleted = new Set(deletedIds);
    for (const parentId in held) {
      const steps = held[parentId] ?? [];
      const rest = steps.filter((step) => !deleted.has(step.id));
      if (rest.length < steps.length) changed[parentId] = rest;
    }
  }
  for (const { id, subtasks } of tasks) if (subtasks) changed[id] = subtasks;
  return changed;
}
