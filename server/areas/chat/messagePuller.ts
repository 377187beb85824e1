import type { Service } from '../../core/area';
import type { Puller } from '../../core/recordSync';
import { messageRecord, SELECT_MESSAGES, type StoredMessage } from './messageStore';

/** The newest messages that changed since a time; devices page through the older ones in the history. */
export function messagePuller({ db, settings }: Service): Puller {
  const find = db.prepare<[string, number, number], StoredMessage>(`
    ${SELECT_MESSAGES} WHERE chat_messages.user_id = ? AND stored_at >= ? AND NOT is_private
    ORDER BY at DESC LIMIT ?`);
  const findDeleted = db.prepare<[string, number], { id: string }>(
    'SELECT id FROM deleted_chat_messages WHERE user_id = ? AND deleted_at >= ?',
  );

  return ({ userId, since }) => ({
    updated: find.all(userId, since, settings.syncPageSize).map((message) => {
      const { parts: _, ...record } = messageRecord(message);
      return { ...record, content: message.text };
    }),
    // Also for a first pull: the device may have some of them from the history.
    deletedIds: findDeleted.all(userId, since).map(({ id }) => id),
  });
}
