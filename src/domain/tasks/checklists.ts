import { getServerTimestamp } from '@/domain/records/changeTimes';
import type { Task } from './task';
import { findSameTask } from './taskLists';
import { unlessSame, unlessSameList } from './taskMerge';

type Checklists = Record<number, Task[]>;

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
    const steps = held[id] ?? [];
    if (!subtasks || steps.some((step) => isOlder(task, step))) continue;
    const unsent = steps.filter((step) => isUnsent(step) && !findSameTask(subtasks, step));
    const served = subtasks.map((step) => unlessSame(findSameTask(steps, step), step));
    const news = unlessSameList(steps, [...unsent, ...served]);
    if (news !== held[id]) changed[id] = news;
  }
  return changed;
}

/** The service stores a task anew with each change of its steps. */
const isOlder = (task: Task, step: Task) => getServerTimestamp(task) < getServerTimestamp(step);

const isUnsent = ({ id, _isOptimistic }: Task) => id < 0 && !!_isOptimistic;
