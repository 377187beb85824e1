import type { ChatMessageRecord } from './chatMessage';
import type { ChatMessageMetadata } from './chatMetadata';

/** What a turn does to the messages of its conversation. */
export interface ChatMessageActions extends StreamingActions {
  /** Adds the message, or merges it into the copy that is there. */
  addMessageToConversation(conversationId: string, message: ChatMessageRecord): void;
  /** Shows a user's message that is on its way. */
  addOptimisticMessageToConversation(conversationId: string, message: ChatMessageRecord): void;
  /** Confirms it; without an id in `confirmed` it keeps its own. */
  replaceOptimisticMessageInConversation(
    conversationId: string,
    tempId: string,
    confirmed: Partial<ChatMessageRecord>,
  ): void;
  markMessageAsFailedInConversation(conversationId: string, messageId: string, error: string): void;
  markMessageAsRetryingInConversation(conversationId: string, messageId: string): void;
  deleteMessageInConversation(conversationId: string, messageId: string): void;
  /** Moves everything held under an id to the one that replaces it. */
  migrateConversationCache(fromId: string, toId: string): void;
}

/** At most one reply streams in a conversation; without one the updates do nothing. */
interface StreamingActions {
  startStreamingMessage(conversationId: string, messageId: string): void;
  /** `content` is the whole text so far. */
  updateStreamingContent(conversationId: string, content: string): void;
  updateStreamingMetadata(conversationId: string, patch: Partial<ChatMessageMetadata>): void;
  /** Puts the finished reply in the place of the streaming one. */
  finalizeStreamingMessage(conversationId: string, finalMessage: ChatMessageRecord): void;
  cancelStreaming(conversationId: string): void;
}
