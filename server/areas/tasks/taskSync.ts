import type { Service } from '../../core/area';
import { gone, refuse } from '../../core/endpoint';
import type { Operation, Puller, Pusher } from '../../core/recordSync';
import { taskActions, taskNews } from './taskActions';
import { deletion, newTask, taskChanges } from './taskInput';
import { SELECT_TASKS, type StoredTask } from './taskStore';

/**
 * Tasks since a time, the newest change first. A cursor is a place in the whole history: what changes while a device
 * turns the pages moves to their front, where its next pull finds it.
 */
export function taskPuller({ db, settings }: Service): Puller {
  const { read } = taskActions({ db });
  const findPage = db.prepare<[object], StoredTask>(`
    ${SELECT_TASKS} WHERE user_id = @userId AND stored_at >= @since AND (stored_at, id) < (@storedAt, @id)
      AND parent_id IS NULL AND NOT is_template
    ORDER BY stored_at DESC, id DESC LIMIT @limit`);
  const findDeleted = db
    .prepare<[string, number], number>('SELECT id FROM deleted_tasks WHERE user_id = ? AND stored_at >= ?')
    .pluck();

  return ({ userId, since, cursor }) => {
    const [storedAt = Number.NaN, id = Number.NaN] = cursor?.split('-').map(Number) ?? [Infinity, 0];
    if (Number.isNaN(storedAt + id)) throw refuse(400, 'Unknown cursor');
    const limit = settings.syncPageSize;
    const found = findPage.all({ userId, since, storedAt, id, limit: limit + 1 });
    const page = found.slice(0, limit);
    const last = page.at(-1);
    return {
      updated: read(userId, page),
      deletedIds: cursor ? [] : findDeleted.all(userId, since),
      ...(since === 0 && !cursor && { reset: true }),
      ...(found.length > limit && last && { hasMore: true, nextCursor: `${last.storedAt}-${last.id}` }),
    };
  };
}

export function taskPusher(service: Service): Pusher {
  const { store, writer } = taskActions(service);

  /** `serverUpdatedAt` would make the device take its change for the newest. */
  const done = (task: StoredTask, { clientUpdatedAt }: Operation) => ({
    status: 'ok',
    serverId: task.id,
    ...(task.changedAt <= clientUpdatedAt && { serverUpdatedAt: new Date(task.storedAt).toISOString() }),
  });

  return {
    apply({ user, push }, operation) {
      const { type, entityId, clientUpdatedAt, data } = operation;
      if (type === 'create') {
        const input = newTask.parse({ clientId: entityId, ...data });
        const task = writer.create(user.id, { ...input, clientUpdatedAt });
        push(...taskNews('created', task.id));
        return done(task, operation);
      }
      const task = store.findByClientId(user.id, entityId) ?? store.find(user.id, Number(entityId));
      if (!task) {
        const serverId = store.findDeletedId(user.id, entityId);
        if (!serverId) throw gone();
        if (type === 'update') {
          store.deleteAgain(user.id, serverId);
          const changes = { ...taskChanges.parse(data), clientUpdatedAt };
          const next = writer.updateAfterDeleted(user.id, serverId, changes);
          if (next) push(...taskNews('updated', next.id));
          return { status: next ? 'ok' : 'refused', serverId };
        }
        if (type !== 'delete') return { status: 'refused', serverId };
        const isEnded = deletion.parse(data).scope === 'future' && writer.endAfterDeleted(user.id, serverId);
        if (isEnded) push(...taskNews('deleted', serverId));
        return { status: 'ok', serverId };
      }
      if (type === 'delete') {
        const { scope } = deletion.parse(data);
        writer.remove(task, scope);
        push(...taskNews('deleted', task.id));
        return { status: 'ok', serverId: task.id };
      }
      const changed = writer.update(task, { ...taskChanges.parse(data), clientUpdatedAt });
      push(...taskNews('updated', task.id));
      return done(changed, operation);
    },

    onRepeated(userId, { type, entityId }) {
      const deletedId = type !== 'delete' && store.findDeletedId(userId, entityId);
      if (deletedId) store.deleteAgain(userId, deletedId);
    },
  };
}
