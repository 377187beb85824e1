import { z } from 'zod';
import type { Area } from '../core/area';
import { endpoint, gone, refuse } from '../core/endpoint';
import { note, recordId } from '../core/input';
import { habitActions, habitNews } from './habits/habitActions';
import { checkIn, habitChanges, habitOrder, newHabit, takeBack } from './habits/habitInput';
import { habitMigrations } from './habits/habitStore';
import { habitPuller, habitPusher } from './habits/habitSync';
import { habitScenes } from './habits/scenes';

const params = z.object({ id: recordId });

export const habits: Area = {
  name: 'habits',
  migrations: habitMigrations,
  scenes: habitScenes,
  pullers: (service) => ({ habits: habitPuller(service) }),
  pushers: (service) => ({ habit: habitPusher(service) }),
  endpoints(service) {
    const actions = habitActions(service);
    const { store, checkIns, find, read, readOne } = actions;

    return [
      endpoint({
        method: 'GET',
        path: '/api/habits',
        handle: ({ user }) => read(user.id, store.active(user.id)),
      }),
      endpoint({
        method: 'GET',
        path: '/api/habits/archived',
        handle: ({ user }) => read(user.id, store.archived(user.id)),
      }),
      endpoint({
        method: 'GET',
        path: '/api/habits/stats/all',
        handle: ({ user }) =>
          Object.fromEntries(checkIns.heatmaps(store.active(user.id).map(({ id }) => id))),
      }),
      endpoint({
        method: 'PUT',
        path: '/api/habits/reorder',
        body: habitOrder,
        handle: ({ user, body }) => actions.reorder(user.id, body.habitIds, body.clientUpdatedAt),
      }),
      endpoint({
        method: 'PATCH',
        path: '/api/habits/log/entries/:id',
        params,
        body: z.object({ note }),
        handle({ user, params, body }) {
          if (checkIns.ownerOf(params.id) !== user.id) throw gone();
          checkIns.saveNote(params.id, body.note || null);
        },
      }),

      endpoint({
        method: 'POST',
        path: '/api/habits',
        body: newHabit,
        handle({ user, body, push }) {
          const habit = readOne(actions.create(user.id, body));
          push(...habitNews('created', habit));
          return habit;
        },
      }),
      endpoint({
        method: 'GET',
        path: '/api/habits/:id',
        params,
        handle: ({ user, params }) => readOne(find(user.id, params.id)),
      }),
      endpoint({
        method: 'PUT',
        path: '/api/habits/:id',
        params,
        body: habitChanges,
        handle({ user, params, body, push }) {
          const habit = readOne(actions.update(find(user.id, params.id), body));
          push(...habitNews('updated', habit));
          return habit;
        },
      }),
      endpoint({
        method: 'DELETE',
        path: '/api/habits/:id',
        params,
        handle({ user, params, push }) {
          const habit = find(user.id, params.id);
          store.remove(habit);
          push(...habitNews('deleted', habit.id));
        },
      }),
      endpoint({
        method: 'POST',
        path: '/api/habits/:id/archive',
        params,
        handle({ user, params, push }) {
          const habit = readOne(actions.archive(find(user.id, params.id)));
          push(...habitNews('deleted', habit.id));
          return habit;
        },
      }),
      endpoint({
        method: 'POST',
        path: '/api/habits/:id/unarchive',
        params,
        handle({ user, params, push }) {
          const habit = readOne(actions.unarchive(find(user.id, params.id)));
          push(...habitNews('created', habit));
          return habit;
        },
      }),

      endpoint({
        method: 'POST',
        path: '/api/habits/:id/log',
        params,
        body: checkIn,
        handle({ user, params, body, push }) {
          const { entryId, logDate, ...done } = actions.checkIn(find(user.id, params.id), body);
          const habit = readOne(done.habit);
          push(...habitNews('logged', habit));
          return { entryId, logDate, habit };
        },
      }),
      endpoint({
        method: 'POST',
        path: '/api/habits/:id/log/decrement',
        params,
        body: takeBack,
        handle({ user, params, body, push }) {
          const habit = readOne(actions.takeBack(find(user.id, params.id), body));
          push(...habitNews('decremented', habit));
          return { habit };
        },
      }),
      endpoint({
        method: 'DELETE',
        path: '/api/habits/:id/log',
        params,
        handle({ user, params, push }) {
          const habit = readOne(actions.takeBackDay(find(user.id, params.id)));
          push(...habitNews('decremented', habit));
          return { habit };
        },
      }),
      endpoint({
        method: 'GET',
        path: '/api/habits/:id/log/entries',
        params,
        query: z.object({
          limit: z.coerce.number().int().min(1).max(100).default(10),
          cursor: z.string().optional(),
        }),
        handle({ user, params, query }) {
          const page = checkIns.page(find(user.id, params.id).id, query.cursor, query.limit);
          return page ?? refuse(400, 'Unknown cursor');
        },
      }),
      endpoint({
        method: 'GET',
        path: '/api/habits/:id/stats',
        params,
        handle({ user, params }) {
          const { id } = find(user.id, params.id);
          return checkIns.heatmaps([id]).get(id);
        },
      }),
    ];
  },
};
