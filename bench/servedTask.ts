import type { Task } from '@/domain/tasks/task';
import { makeTask } from '@/domain/tasks/taskFixture';

/** A task as the service sends it, a different one for each id; every fourth is finished. */
export function servedTask(id: number): Task {
  const time = new Date(Date.UTC(2024, 0, 1) + id * 4_321_000).toISOString();
  const wallTime = time.slice(0, 19).replace('T', ' ');
  const isFinished = id % 4 === 0;
  const isDue = id % 2 === 1;
  return makeTask({
    id,
    clientId: `${1_700_000_000_000 + id}_a1b2c3d4`,
    title: `Task number ${id} with a title of the usual length`,
    description: id % 3 ? null : 'Some **markdown** that says a little more about what is to be done.',
    status: isFinished ? 'COMPLETED' : 'PENDING',
    dueAt: isDue ? time : null,
    dueAtLocal: isDue ? wallTime : null,
    createdAt: time,
    updatedAt: time,
    completedAt: isFinished ? time : null,
    completedAtLocal: isFinished ? wallTime : null,
    clientUpdatedAt: time,
    serverUpdatedAt: time,
    subtasks: [],
    _count: { subTasks: 0, completedSubTasks: 0 },
  });
}
