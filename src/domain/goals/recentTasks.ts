import { isNamed } from '@/domain/records/recordWrites';
import type { Task } from '@/domain/tasks/task';
import type { Project } from './project';

const MOST = 3;

/**
 * The open tasks of each project that were changed last, the newest first. A task that was ticked just now stays among
 * them for a moment: in its place, or first once it is no longer among the open ones.
 */
export function recentTasks(
  projects: readonly Project[],
  open: readonly Task[],
  ticked: Iterable<Task>,
): ReadonlyMap<number, readonly Task[]> {
  const recent = new Map<number, Task[]>();
  const listOf = ({ projectId }: Task): Task[] | null => {
    if (!projectId) return null;
    // One that was made here may have got the service's id since.
    const id = projectId > 0 ? projectId : projects.find((project) => isNamed(projectId, project))?.id;
    if (id === undefined) return null;
    const list = recent.get(id) ?? [];
    recent.set(id, list);
    return list;
  };
  const insert = (list: Task[], task: Task) => {
    const time = timeOf(task);
    const place = list.findIndex((other) => timeOf(other) < time);
    list.splice(place === -1 ? list.length : place, 0, task);
    list.length = Math.min(list.length, MOST);
  };
  for (const task of open) {
    const list = task.parentId ? null : listOf(task);
    if (list) insert(list, task);
  }
  for (const task of ticked) {
    const list = listOf(task);
    const place = list?.findIndex(({ id }) => id === task.id) ?? -1;
    if (list && place >= 0) list[place] = task;
    else if (list) insert(list, task);
  }
  return recent;
}

/** Times of the same form compare as text. */
const timeOf = ({ updatedAt, createdAt }: Task): string => updatedAt || createdAt;
