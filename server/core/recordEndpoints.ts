import { z } from 'zod';
import { type Endpoint, endpoint } from './endpoint';
import { recordId } from './input';
import type { Puller, Pusher } from './recordSync';
import { type SimpleRecords, stamps, unknownRecord } from './simpleRecords';

const params = z.object({ id: recordId });

/** GET, POST, PUT and DELETE under the path; some areas change by PATCH. */
export function recordEndpoints<Fields extends object>(
  path: string,
  records: SimpleRecords<Fields>,
  changeBy: 'PUT' | 'PATCH' = 'PUT',
): Endpoint[] {
  const { told, announce } = records;
  const one = `${path}/:id`;
  const find = (userId: string, id: number) => records.find(userId, id) ?? unknownRecord();
  return [
    endpoint({ method: 'GET', path, handle: ({ user }) => records.list(user.id).map(told) }),
    endpoint({
      method: 'POST',
      path,
      body: records.input.and(stamps),
      handle({ user, body, push }) {
        const record = told(records.create(user.id, body));
        announce?.(push, 'created', record);
        return record;
      },
    }),
    endpoint({
      method: 'GET',
      path: one,
      params,
      handle: ({ user, params }) => told(find(user.id, params.id)),
    }),
    endpoint({
      method: changeBy,
      path: one,
      params,
      body: records.changes.and(stamps),
      handle({ user, params, body, push }) {
        const record = told(records.update(find(user.id, params.id), body));
        announce?.(push, 'updated', record);
        return record;
      },
    }),
    endpoint({
      method: 'DELETE',
      path: one,
      params,
      handle({ user, params, push }) {
        const record = records.find(user.id, params.id);
        if (!record) return;
        records.remove(record);
        announce?.(push, 'deleted', told(record));
      },
    }),
  ];
}

/** What devices that catch up have missed. */
export const recordPuller =
  <Fields extends object>(records: SimpleRecords<Fields>): Puller =>
  ({ userId, since }) => ({
    updated: records.list(userId, since).map(records.told),
    deletedIds: records.deleted(userId, since),
  });

/** The same changes as by the endpoints, when a device sends what has waited. */
export const recordPusher = <Fields extends object>(records: SimpleRecords<Fields>): Pusher => ({
  apply({ user, push }, { type, entityId, clientUpdatedAt, data }) {
    const { told, announce } = records;
    const { clientId } = stamps.parse(data);
    const name = clientId ?? entityId;
    const known = records.find(user.id, name);
    const goneId = records.deletedId(user.id, name);
    if (!known && goneId) return { status: 'ok', serverId: goneId };
    if (type === 'delete') {
      const record = known ?? unknownRecord();
      records.remove(record);
      announce?.(push, 'deleted', told(record));
      return { status: 'ok', serverId: record.id };
    }
    const record = told(
      type === 'create'
        ? records.create(user.id, { ...records.input.parse(data), clientId: name, clientUpdatedAt })
        : records.update(known ?? unknownRecord(), { ...records.changes.parse(data), clientUpdatedAt }),
    );
    announce?.(push, type === 'create' ? 'created' : 'updated', record);
    return { status: 'ok', serverId: record.id, serverUpdatedAt: record.serverUpdatedAt ?? undefined };
  },
});
