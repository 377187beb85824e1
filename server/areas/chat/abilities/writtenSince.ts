import type { ChatMessageMetadata } from '../../../../src/domain/chat/chatMetadata';
import type { Db } from '../../../core/database';
import type { Said } from '../assistantTypes';
import { SELECT_MESSAGES, type StoredMessage } from '../messageStore';

export interface Written extends Omit<StoredMessage, 'metadata'> {
  metadata: ChatMessageMetadata;
}

/** What was written since some time, the newest first; private chats are known to themselves alone. */
export function writtenSince(db: Db) {
  const find = db.prepare<[string, number, string], StoredMessage>(`
    ${SELECT_MESSAGES} WHERE chat_messages.user_id = ? AND at >= ? AND (NOT is_private OR conversation_id = ?)
    ORDER BY at DESC LIMIT 1000`);
  return (since: number, { userId, conversationId }: Said): Written[] =>
    find.all(userId, since, conversationId).map((message) => {
      const metadata = JSON.parse(message.metadata);
      return { ...message, metadata, at: Number(metadata.writtenAt ?? message.at) };
    });
}
