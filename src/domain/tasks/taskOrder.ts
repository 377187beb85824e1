import { readDate } from '@/domain/time/wallTime';
import type { Task } from './task';

/** Open tasks: the earliest due first, then the undated ones, last changed first. */
export function sortByDueDate(tasks: readonly Task[]): Task[] {
  return sortedBy(tasks, (task) => {
    const due = timeOf(task.dueAtLocal || task.dueAt);
    return due === null ? { group: 1, order: -changedAt(task) } : { group: 0, order: due };
  });
}

/** Finished tasks: the last completed first. */
export function sortByCompletedTime(tasks: readonly Task[]): Task[] {
  return sortedBy(tasks, (task) => ({ group: 0, order: -(timeOf(task.completedAt) ?? changedAt(task)) }));
}

interface Place {
  group: number;
  order: number;
}

/** Each text is read once, not at every comparison; equal places keep their order. */
function sortedBy(tasks: readonly Task[], placeOf: (task: Task) => Place): Task[] {
  return tasks
    .map((task) => ({ task, ...placeOf(task) }))
    .sort((a, b) => a.group - b.group || a.order - b.order)
    .map(({ task }) => task);
}

const changedAt = (task: Task) => timeOf(task.updatedAt || task.createdAt) ?? 0;

function timeOf(text: string | null | undefined): number | null {
  const time = text ? readDate(text).getTime() : Number.NaN;
  return Number.isNaN(time) ? null : time;
}
