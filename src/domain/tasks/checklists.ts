import type { Task } from './task';
import { isOvertaken } from './taskMerge';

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
  for (const task of tasks) {
    const { id, subtasks } = task;
    // A task is stored anew with each change of its steps.
    if (subtasks && !isOvertaken([task], held[id] ?? [])) changed[id] = subtasks;
  }
  return changed;
}
