import type { SyncChatMessage } from '@/domain/sync/syncWire';
import type { MergeChanges } from '@/sync/mergeChanges';

const MAIN_CONVERSATION = 'default';

/** A pulled message as chats keep it. */
interface PulledMessage {
  id: string;
  clientMessageId?: string;
  content: string;
  isUser: boolean;
  timestamp: Date;
  metadata?: object;
}

/** Where chats are held. */
interface Chats {
  /** The conversations that were opened on this device. */
  conversationCaches: Record<string, unknown>;
  syncWithServer(messages: PulledMessage[], hasMore: boolean, conversationId: string): void;
}

/** Takes in messages of conversations that this device has opened; the others load when they are. */
export function mergeChatMessages(readChats: () => Chats): MergeChanges {
  return (updated: SyncChatMessage[]) => {
    const { conversationCaches, syncWithServer } = readChats();
    const conversations = new Map<string, PulledMessage[]>();
    for (const message of updated) {
      const id = String(message.conversationId ?? MAIN_CONVERSATION);
      if (id in conversationCaches)
        conversations.set(id, [...(conversations.get(id) ?? []), toRecord(message)]);
    }
    for (const [id, messages] of conversations) syncWithServer(messages, false, id);
  };
}

function toRecord({
  id,
  clientMessageId,
  content,
  role,
  timestamp,
  metadata,
}: SyncChatMessage): PulledMessage {
  return {
    id: String(id),
    content,
    isUser: role === 'user',
    timestamp: new Date(timestamp),
    ...(clientMessageId && { clientMessageId }),
    ...(metadata && { metadata }),
  };
}
