import { z } from 'zod';
import type { Area } from '../core/area';
import { endpoint, gone } from '../core/endpoint';
import { recordId } from '../core/input';
import { breakdownMigrations } from './tasks/breakdown/breakdownLog';
import { breakdownEndpoint } from './tasks/breakdownEndpoint';
import { checklistEndpoints } from './tasks/checklistEndpoints';
import { taskScenes } from './tasks/scenes';
import { statisticsEndpoints } from './tasks/statisticsEndpoints';
import { taskActions, taskNews } from './tasks/taskActions';
import { deletion, newTask, taskChanges } from './tasks/taskInput';
import { taskPages, taskQuery } from './tasks/taskQueries';
import {
  deletedInProjectMigration,
  deletedSeriesMigration,
  taskMigrations,
  timeSetMigration,
} from './tasks/taskStore';
import { taskPuller, taskPusher } from './tasks/taskSync';
import { templateEndpoints } from './tasks/templateEndpoints';

const params = z.object({ id: recordId });

export const tasks: Area = {
  name: 'tasks',
  migrations: [
    ...taskMigrations,
    ...breakdownMigrations,
    deletedSeriesMigration,
    timeSetMigration,
    deletedInProjectMigration,
  ],
  scenes: taskScenes,
  pullers: (service) => ({ tasks: taskPuller(service) }),
  pushers: (service) => ({ task: taskPusher(service) }),
  endpoints(service) {
    const actions = taskActions(service);
    const { store, writer, read, readOne, find } = actions;
    const pages = taskPages(service.db);

    return [
      endpoint({
        method: 'GET',
        path: '/api/tasks',
        query: taskQuery,
        handle({ user, query }) {
          for (const id of [query.parentId, query.recurrenceMasterId])
            if (id !== undefined) find(user.id, id);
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
          push(...taskNews('created', task.id));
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
            const next = writer.updateAfterDeleted(user.id, params.id, body);
            if (next) push(...taskNews('updated', next.id));
            // Returned, not thrown: the device has to hear of the deletion once more.
            return next ? readOne(next) : gone();
          }
          push(...taskNews('updated', task.id));
          return readOne(writer.update(task, body));
        },
      }),
      endpoint({
        method: 'DELETE',
        path: '/api/tasks/:id',
        params,
        query: deletion,
        handle({ user, params, query, push }) {
          const isEnded = query.scope === 'future' && writer.endAfterDeleted(user.id, params.id);
          const next = isEnded ? null : writer.remove(find(user.id, params.id), query.scope);
          push(...taskNews('deleted', params.id));
          return { nextInstanceId: next?.id ?? null };
        },
      }),
      endpoint({
        method: 'POST',
        path: '/api/tasks/:id/reschedule-to-today',
        params,
        handle({ user, params, push }) {
          const task = writer.catchUp(find(user.id, params.id));
          push(...taskNews('updated', task.id));
          return readOne(task);
        },
      }),
      ...checklistEndpoints(actions),
      ...templateEndpoints(actions),
      ...statisticsEndpoints(service.db),
      breakdownEndpoint(service, actions),
    ];
  },
};
