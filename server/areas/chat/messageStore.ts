import { randomUUID } from 'node:crypto';
import type { MessageImage } from '../../../src/domain/chat/chatMessage';
import type { ServerChatMessage } from '../../../src/domain/chat/serverMessage';
import { clock } from '../../../src/platform/clock';
import { changeClock } from '../../core/changeClock';
import type { Db } from '../../core/database';
import { unknownRecord } from '../../core/simpleRecords';
import { iso } from '../../core/wallClock';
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

/** Without a time it is said now. */
export interface NewMessage
  extends Pick<StoredMessage, 'userId' | 'conversationId' | 'role' | 'text'>,
    Partial<Pick<StoredMessage, 'id' | 'turnId' | 'clientId' | 'at'>> {
  metadata?: object;
  images?: MessageImage[];
}

export const SELECT_MESSAGES = `
  SELECT chat_messages.id, chat_messages.user_id AS userId, conversation_id AS conversationId, turn_id AS turnId,
    client_id AS clientId, role, text, metadata, images, is_favorite AS isFavorite, at
  FROM chat_messages JOIN conversations ON conversations.id = conversation_id`;

export function messageStore(db: Db) {
  const tick = changeClock(db);
  const find = db.prepare<[string, string, string], StoredMessage>(`
    ${SELECT_MESSAGES} WHERE chat_messages.user_id = ? AND (chat_messages.id = ? OR client_id = ?)`);
  const findLatest = db.prepare<[string, number], StoredMessage>(`
    ${SELECT_MESSAGES} WHERE conversation_id = ? ORDER BY at DESC LIMIT ?`);
  const save = db.prepare(`
    INSERT INTO chat_messages (id, user_id, conversation_id, turn_id, client_id, role, text, metadata, images,
      category, is_favorite, at, stored_at)
    VALUES (@id, @userId, @conversationId, @turnId, @clientId, @role, @text, @metadata, @images,
      @category, @isFavorite, @at, @storedAt)
    ON CONFLICT (id) DO UPDATE SET text = excluded.text, metadata = excluded.metadata, turn_id = excluded.turn_id,
      is_favorite = excluded.is_favorite, category = excluded.category, stored_at = excluded.stored_at`);
  const remove = db.prepare<[string]>('DELETE FROM chat_messages WHERE id = ?');
  const clear = db.prepare<[string]>('DELETE FROM chat_messages WHERE conversation_id = ?');

  function store(message: StoredMessage): StoredMessage {
    save.run({ ...message, category: categoryOf(message.text), storedAt: tick() });
    return message;
  }

  return {
    /** By the id that the service or the device gave it. */
    find: (userId: string, anyId: string) => find.get(userId, anyId, anyId),
    get: (userId: string, anyId: string) => find.get(userId, anyId, anyId) ?? unknownRecord(),
    /** The newest first. */
    latest: (conversationId: string, count: number) => findLatest.all(conversationId, count),

    /** The times of a conversation's messages rise strictly: devices sort by them. */
    add: (message: NewMessage): StoredMessage =>
      store({
        turnId: null,
        clientId: null,
        isFavorite: 0,
        ...message,
        id: message.id ?? randomUUID(),
        metadata: JSON.stringify(message.metadata ?? {}),
        images: message.images?.length ? JSON.stringify(message.images) : null,
        at: Math.max(message.at ?? clock.now(), (findLatest.get(message.conversationId, 1)?.at ?? 0) + 1),
      }),
    save: store,
    /** Adds to what is known of a message; what is undefined is taken away. */
    note: (message: StoredMessage, known: object) =>
      store({ ...message, metadata: JSON.stringify({ ...JSON.parse(message.metadata), ...known }) }),
    remove: ({ id }: StoredMessage) => remove.run(id),
    clear: (conversationId: string) => clear.run(conversationId),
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
  timestamp: iso(message.at),
});
