import { z } from 'zod';
import { clock } from '../../../src/platform/clock';
import { type Endpoint, endpoint } from '../../core/endpoint';
import { instant, listOf, recordId } from '../../core/input';
import { type TaskActions, taskNews } from './taskActions';
import { newTask, taskStatus } from './taskInput';
import type { StoredTask } from './taskStore';

const params = z.object({ id: recordId });

/** The steps of a task, as a whole list. */
export function checklistEndpoints(actions: TaskActions): Endpoint[] {
  const { store, writer, find, readChecklist } = actions;
  return [
    ...readAndClear(actions, '/api/tasks/:id/subtasks', find),
    endpoint({
      method: 'POST',
      path: '/api/tasks/:id/subtasks',
      params,
      body: z.object({ subtasks: listOf(newTask) }),
      handle({ user, params, body, push }) {
        const task = find(user.id, params.id);
        for (const subtask of body.subtasks) writer.create(user.id, { ...subtask, parentId: task.id });
        push(...taskNews('updated', task.id));
        return readChecklist(task);
      },
    }),
    endpoint({
      method: 'PUT',
      path: '/api/tasks/:id/subtasks/status',
      params,
      body: z.object({ status: taskStatus }),
      handle({ user, params, body, push }) {
        const task = find(user.id, params.id);
        for (const subtask of store.subtasksOf(task.id)) writer.update(subtask, body);
        push(...taskNews('updated', task.id));
        return readChecklist(task);
      },
    }),
    endpoint({
      method: 'PUT',
      path: '/api/tasks/:id/subtasks/order',
      params,
      body: z.object({ orderedIds: listOf(z.number()), clientUpdatedAt: instant.optional() }),
      handle({ user, params, body, push }) {
        const task = find(user.id, params.id);
        const lastAt = task.subtasksOrderedAt ?? 0;
        const { clientUpdatedAt: subtasksOrderedAt = Math.max(clock.now(), lastAt) } = body;
        // One that arrives late must not undo a newer one.
        if (subtasksOrderedAt < lastAt) return readChecklist(task);
        const listed = new Map(body.orderedIds.map((id, place) => [id, place]));
        // Steps that this device hasn't seen yet keep their order behind the others.
        const placeOf = ({ id }: StoredTask) => listed.get(id) ?? listed.size;
        const subtasks = store.subtasksOf(task.id).sort((a, b) => placeOf(a) - placeOf(b));
        for (const [sortOrder, subtask] of subtasks.entries()) store.save({ ...subtask, sortOrder });
        store.save({ ...task, subtasksOrderedAt });
        push(...taskNews('updated', task.id));
        return readChecklist(task);
      },
    }),
  ];
}

/** A checklist's reading and emptying, the same for tasks and templates. */
export function readAndClear(
  { store, readChecklist }: TaskActions,
  path: string,
  find: TaskActions['find'],
): Endpoint[] {
  return [
    endpoint({
      method: 'GET',
      path,
      params,
      handle: ({ user, params }) => readChecklist(find(user.id, params.id)),
    }),
    endpoint({
      method: 'DELETE',
      path,
      params,
      handle({ user, params, push }) {
        const task = find(user.id, params.id);
        for (const subtask of store.subtasksOf(task.id)) store.remove(subtask);
        push(...taskNews('updated', task.id));
        return [];
      },
    }),
  ];
}
