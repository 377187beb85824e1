import { z } from 'zod';
import { pushes } from '../../src/domain/socket/protocol';
import type { Task } from '../../src/domain/tasks/task';
import type { Area } from '../core/area';
import { endpoint, refuse } from '../core/endpoint';
import { newTask, recordId, taskChanges } from './tasks/taskInput';
import { taskPages, taskQuery } from './tasks/taskQueries';
import { taskReader } from './tasks/taskRecord';
import { type StoredTask, taskMigrations, taskStore } from './tasks/taskStore';
import { NO_TASK, taskWriter } from './tasks/taskWriter';

const params = z.object({ id: recordId });

export const tasks: Area = {
  name: 'tasks',
  migrations: taskMigrations,
  endpoints(service) {
    const store = taskStore(service.db);
    const writer = taskWriter(service, store);
    const read = taskReader(service.db, store);
    const pages = taskPages(service.db);
    const readOne = (task: StoredTask) => read(task.userId, [task])[0] as Task;

    function find(userId: string, id: number): StoredTask {
      const task = store.find(userId, id);
      if (!task) throw refuse(404, NO_TASK);
      return task;
    }

    return [
      endpoint({
        method: 'GET',
        path: '/api/tasks',
        query: taskQuery,
        handle({ user, query }) {
          const { tasks, pagination } = pages(user.id, query);
          return { tasks: read(user.id, tasks), pagination };
        },
      }),
      endpoint({
        method: 'POST',
        path: '/api/tasks',
        body: newTask,
        handle({ user, body, push }) {
          const task = writer.create(user.id, body);
          push(pushes.taskUpdate, { payload: { event: 'created', taskId: task.id } });
          return readOne(task);
        },
      }),
      endpoint({
        method: 'GET',
        path: '/api/tasks/:id',
        params,
        handle: ({ user, params }) => readOne(find(user.id, params.id)),
      }),
      endpoint({
        method: 'PUT',
        path: '/api/tasks/:id',
        params,
        body: taskChanges,
        handle({ user, params, body, push }) {
          const task = store.find(user.id, params.id);
          if (!task) {
            store.deleteAgain(user.id, params.id);
            // Returned, not thrown: the device has to hear of the deletion once more.
            return refuse(404, NO_TASK);
          }
          push(pushes.taskUpdate, { payload: { event: 'updated', taskId: task.id } });
          return readOne(writer.update(task, body));
        },
      }),
      endpoint({
        method: 'DELETE',
        path: '/api/tasks/:id',
        params,
        handle({ user, params, push }) {
          writer.remove(find(user.id, params.id));
          push(pushes.taskUpdate, { payload: { event: 'deleted', taskId: params.id } });
          return { nextInstanceId: null };
        },
      }),
      endpoint({
        method: 'GET',
        path: '/api/tasks/:id/subtasks',
        params,
        handle: ({ user, params }) => read(user.id, store.subtasksOf(find(user.id, params.id).id)),
      }),
    ];
  },
};
