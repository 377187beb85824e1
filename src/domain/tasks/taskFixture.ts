import type { Task } from './task';

/** A plain open task for tests, as the service would send it. */
export function makeTask(fields: Partial<Task> = {}): Task {
  return {
    id: 1,
    userId: 'u1',
    title: `Task ${fields.id ?? 1}`,
    description: null,
    status: 'PENDING',
    priority: 'MEDIUM',
    projectId: null,
    parentId: null,
    startAt: null,
    dueAt: null,
    startAtLocal: null,
    dueAtLocal: null,
    createdAt: '2024-05-01T08:00:00.000Z',
    updatedAt: '2024-05-01T08:00:00.000Z',
    completedAt: null,
    ...fields,
  };
}
