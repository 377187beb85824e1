import { randomUUID } from 'node:crypto';
import type { MessageImage } from '../../../src/domain/chat/chatMessage';
import type { ServerChatMessage } from '../../../src/domain/chat/serverMessage';
import { clock } from '../../../src/platform/clock';
import { changeClock } from '../../core/changeClock';
import type { Db } from '../../core/database';
import { gone } from '../../core/endpoint';
import { categoryOf } from './categories';

/** A row of the table `chat_messages`; times are milliseconds. */
export interface StoredMessage {
  id: string;
  userId: string;
  conversationId: string;
  /** The turn in which it was written or answered. */
  turnId: number | null;
  clientId: string | null;
  /** "function": a note of the assistant's on what it did, which no device shows. */
  role: 'user' | 'model' | 'function';
  text: string;
  /** JSON, as are the images. */
  metadata: string;
  images: string | null;
  isFavorite: number;
  at: number;
}

export interface NewMessage extends Pick<StoredMessage, 'userId' | 'conversationId' | 'role' | 'text'> {
  id?: string;
  turnId?: number;
  clientId?: string | null;
  metadata?: object;
  images?: MessageImage[];
  /** Left out, it is now. */
  at?: number;
}

export const SELECT_MESSAGES = `
  SELECT chat_messages.id, chat_messages.user_id AS userId, conversation_id AS conversationId, turn_id AS turnId,
    client_id AS clientId, role, text, metadata, images, is_favorite AS isFavorite, at
  FROM chat_messages`;

export type MessageStore = ReturnType<typeof messageStore>;

export function messageStore(db: Db) {
  const tick = changeClock(db);
  const find = db.prepare<[string, string, string], StoredMessage>(`
    ${SELECT_MESSAGES} WHERE chat_messages.user_id = ? AND (chat_messages.id = ? OR client_id = ?)`);
  const findLast = db.prepare<[string, string], StoredMessage>(`
    ${SELECT_MESSAGES} WHERE conversation_id = ? AND (? = '' OR role = 'user') ORDER BY at DESC LIMIT 1`);
  const findAfter = db.prepare<[string, number], StoredMessage>(`
    ${SELECT_MESSAGES} WHERE conversation_id = ? AND at > ? ORDER BY at`);
  const findLatest = db.prepare<[string, number], StoredMessage>(`
    ${SELECT_MESSAGES} WHERE conversation_id = ? ORDER BY at DESC LIMIT ?`);
  const findWords = db.prepare<[string, number], StoredMessage>(
    `${SELECT_MESSAGES} WHERE conversation_id = ? AND role = 'user' ORDER BY at LIMIT ?`,
  );
  const findOfTurn = db.prepare<[number | null], StoredMessage>(
    `${SELECT_MESSAGES} WHERE turn_id = ? ORDER BY at`,
  );
  const insert = db.prepare(`
    INSERT INTO chat_messages (id, user_id, conversation_id, turn_id, client_id, role, text, metadata, images,
      category, at, stored_at)
    VALUES (@id, @userId, @conversationId, @turnId, @clientId, @role, @text, @metadata, @images,
      @category, @at, @storedAt)`);
  const save = db.prepare(`
    UPDATE chat_messages SET text = @text, metadata = @metadata, turn_id = @turnId, is_favorite = @isFavorite,
      category = @category, stored_at = @storedAt
    WHERE id = @id`);
  const note = (which: string) =>
    db.prepare<[number, string]>(`
      INSERT INTO deleted_chat_messages (user_id, id, deleted_at)
      SELECT user_id, id, ? FROM chat_messages
      WHERE ${which} = ? AND conversation_id IN (SELECT id FROM conversations WHERE NOT is_private)`);
  const noteRemoved = note('id');
  const noteCleared = note('conversation_id');
  const remove = db.prepare<[string]>('DELETE FROM chat_messages WHERE id = ?');
  const clear = db.prepare<[string]>('DELETE FROM chat_messages WHERE conversation_id = ?');

  function change(message: StoredMessage): StoredMessage {
    save.run({ ...message, category: categoryOf(message.text), storedAt: tick() });
    return message;
  }

  return {
    /** By the id that the service or the device gave it. */
    find: (userId: string, anyId: string) => find.get(userId, anyId, anyId),
    get(userId: string, anyId: string): StoredMessage {
      const message = find.get(userId, anyId, anyId);
      if (!message) throw gone();
      return message;
    },
    lastOf: (conversationId: string, by: 'user' | '' = '') => findLast.get(conversationId, by),
    after: ({ conversationId, at }: StoredMessage) => findAfter.all(conversationId, at),
    /** The first things that the user wrote. */
    wordsIn: (conversationId: string, count: number) => findWords.all(conversationId, count),
    ofTurn: (turnId: number | null) => findOfTurn.all(turnId),
    /** The newest first. */
    latest: (conversationId: string, count: number) => findLatest.all(conversationId, count),

    /** The times of a conversation's messages rise strictly: devices sort by them. */
    add(message: NewMessage): StoredMessage {
      const last = findLast.get(message.conversationId, '');
      const stored = {
        turnId: null,
        clientId: null,
        ...message,
        id: message.id ?? randomUUID(),
        metadata: JSON.stringify(message.metadata ?? {}),
        images: message.images?.length ? JSON.stringify(message.images) : null,
        at: Math.max(message.at ?? clock.now(), (last?.at ?? 0) + 1),
      };
      insert.run({ ...stored, category: categoryOf(message.text), storedAt: tick() });
      return { ...stored, isFavorite: 0 };
    },
    save: change,
    /** Adds to what is known of a message; what is undefined is taken away. */
    note: (message: StoredMessage, known: object) =>
      change({ ...message, metadata: JSON.stringify({ ...JSON.parse(message.metadata), ...known }) }),
    /** Devices that were not there to hear of it learn it by their next pull. */
    remove({ id }: StoredMessage): void {
      noteRemoved.run(tick(), id);
      remove.run(id);
    },
    clear(conversationId: string): void {
      noteCleared.run(tick(), conversationId);
      clear.run(conversationId);
    },
  };
}

/** By what devices know it. */
export const idsOf = ({ id, clientId }: StoredMessage) => ({
  messageId: id,
  clientMessageId: clientId ?? undefined,
});

/** What devices get. */
export const messageRecord = (message: StoredMessage): ServerChatMessage & { conversationId: string } => ({
  id: message.id,
  conversationId: message.conversationId,
  ...(message.clientId !== null && { clientMessageId: message.clientId }),
  role: message.role,
  parts: [{ text: message.text }],
  metadata: JSON.parse(message.metadata),
  ...(message.images && { images: JSON.parse(message.images) }),
  timestamp: new Date(message.at).toISOString(),
});
