import { z } from 'zod';
import { type Endpoint, endpoint } from '../../core/endpoint';
import { listOf, recordId } from '../../core/input';
import { readAndClear } from './checklistEndpoints';
import { type TaskActions, taskNews } from './taskActions';
import { newTask, taskChanges, taskStatus } from './taskInput';
import type { StoredTask } from './taskStore';

const params = z.object({ id: recordId });

const step = z.object({
  id: z.number().optional(),
  title: newTask.shape.title,
  description: newTask.shape.description.nullish(),
});

/** Templates of repeating tasks, with the steps that each occurrence begins with. */
export function templateEndpoints(actions: TaskActions): Endpoint[] {
  const { store, writer, read, readOne, readChecklist, findTemplates } = actions;
  const path = '/api/tasks/templates/recurrence';
  const stepParams = params.extend({ subtaskId: recordId });

  function find(userId: string, id: number): StoredTask {
    const template = actions.find(userId, id);
    return template.isTemplate ? template : actions.find(userId, 0);
  }

  function findStep(userId: string, { id, subtaskId }: z.output<typeof stepParams>): StoredTask {
    const subtask = actions.find(userId, subtaskId);
    return subtask.parentId === find(userId, id).id ? subtask : actions.find(userId, 0);
  }

  return [
    ...readAndClear(actions, `${path}/:id/subtasks`, find),
    endpoint({
      method: 'GET',
      path,
      query: z.object({ archived: z.enum(['true', 'false', 'all']).default('false') }),
      handle: ({ user, query }) => ({ tasks: read(user.id, findTemplates(user.id, query.archived)) }),
    }),
    endpoint({
      method: 'PUT',
      path: `${path}/:id/subtasks`,
      params,
      body: z.object({ subtasks: listOf(step) }),
      handle({ user, params, body, push }) {
        const template = find(user.id, params.id);
        const known = new Map(store.subtasksOf(template.id).map((subtask) => [subtask.id, subtask]));
        for (const [sortOrder, { id = 0, title, description = null }] of body.subtasks.entries()) {
          const subtask =
            known.get(id) ??
            writer.create(user.id, { title, parentId: template.id, priority: template.priority });
          known.delete(id);
          store.save({ ...subtask, title, description, sortOrder });
        }
        for (const left of known.values()) store.remove(left);
        push(...taskNews('updated', template.id));
        return readChecklist(template);
      },
    }),
    endpoint({
      method: 'PUT',
      path: `${path}/:id/subtasks/:subtaskId`,
      params: stepParams,
      body: taskChanges.pick({ title: true, description: true, priority: true, status: true }),
      handle: ({ user, params, body }) => readOne(writer.update(findStep(user.id, params), body)),
    }),
    endpoint({
      method: 'PUT',
      path: `${path}/:id/subtasks/:subtaskId/status`,
      params: stepParams,
      body: z.object({ status: taskStatus }),
      handle: ({ user, params, body }) => readOne(writer.update(findStep(user.id, params), body)),
    }),
    endpoint({
      method: 'DELETE',
      path: `${path}/:id/subtasks/:subtaskId`,
      params: stepParams,
      handle({ user, params }) {
        store.remove(findStep(user.id, params));
      },
    }),
  ];
}
