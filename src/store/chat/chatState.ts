import type { ChatMessageRecord } from '@/domain/chat/chatMessage';
import type { ChatMessageActions } from '@/domain/chat/chatMessageActions';
import type { ChatMessageMetadata } from '@/domain/chat/chatMetadata';
import { type ConversationCache, DEFAULT_CONVERSATION_CACHE } from '@/domain/chat/conversationCache';
import { isClosedConversation, resolveConversationAlias } from './conversationIds';

export interface ChatData {
  conversationCaches: Record<string, ConversationCache>;
  /** The conversation that the chat shows. */
  currentConversationId: string | null;
  currentUserId: string | null;
  /** A first page of a history is loading. */
  isLoading: boolean;
  isLoadingMore: boolean;
  /** By conversation, the reply that is coming. */
  streamingMessageIds: Record<string, string>;
  /** Messages that an earlier run of the app has left "sending". */
  leftOverSends: ReadonlySet<string>;
  /** What other tabs of the browser have not sent, by `nameOf`: this one doesn't show it, but stores it, too. */
  unsentElsewhere: Readonly<Record<string, PlacedMessage>>;
}

export interface PlacedMessage {
  conversationId: string;
  message: ChatMessageRecord;
}

export interface ChatStoreState
  extends ChatData,
    CacheActions,
    MessageActions,
    TurnActions,
    ChatMessageActions,
    SyncActions {}

export interface CacheActions {
  getCurrentConversationCache(): ConversationCache;
  getConversationCache(conversationId: string): ConversationCache;
  setCurrentConversationId(id: string | null): void;
  setCurrentUserId(id: string | null): void;
  setIsLoading(isLoading: boolean): void;
  setIsLoadingMore(isLoadingMore: boolean): void;
  /** For the current conversation, unless another is named; so is the next. */
  setHasMoreMessages(hasMore: boolean, conversationId?: string): void;
  setCurrentPage(page: number, conversationId?: string): void;
  clearMessages(): void;
  clearConversationCache(conversationId: string): void;
  clearAllUserData(): void;
}

/** Without a conversation they mean the current one. */
export interface MessageActions {
  setMessages(messages: ChatMessageRecord[]): void;
  addMessage(message: ChatMessageRecord): void;
  /** Puts messages that were taken off back into their places. */
  restoreMessages(conversationId: string, messages: ChatMessageRecord[]): void;
  /** Adds older messages behind the others. */
  appendMessages(messages: ChatMessageRecord[]): void;
  updateMessage(messageId: string, patch: Partial<ChatMessageRecord>): void;
  /** Finds the message by any of its ids. */
  updateMessageInConversation(
    conversationId: string,
    messageId: string,
    patch: Partial<ChatMessageRecord>,
  ): void;
  /** Null removes a key. Answers whether there is such a message. */
  patchMessageMetadata(
    conversationId: string,
    messageId: string,
    patch: { [Key in keyof ChatMessageMetadata]: ChatMessageMetadata[Key] | null },
  ): boolean;
}

/** The same as their namesakes of `ChatMessageActions`, in the current conversation. */
export interface TurnActions {
  addOptimisticMessage(message: ChatMessageRecord): void;
  removeOptimisticMessage(tempId: string): void;
  replaceOptimisticMessage(tempId: string, confirmed: Partial<ChatMessageRecord>): void;
  markMessageAsFailed(messageId: string, error: string): void;
  markMessageAsRetrying(messageId: string): void;
  deleteMessage(messageId: string): void;
  /**
   * Gives the messages back to the user that an earlier run of the app has not sent. Called once the service was asked
   * for the conversation's news, since it may have got them.
   */
  failLeftOverSends(conversationId: string, error: string): void;
}

export interface SyncActions {
  /** Answers whether the device holds messages to show at once. */
  initializeForUser(userId: string): Promise<boolean>;
  /** Answers whether the device knows the conversation. */
  initializeForConversation(conversationId: string): boolean;
  /** For a conversation that was just made, which has no history. */
  initializeEmptyConversation(conversationId: string): void;
  /** Merges what the service holds; `isPaginated` for an older page. An empty first page empties the conversation. */
  syncWithServer(messages: ChatMessageRecord[], isPaginated?: boolean, conversationId?: string): void;
  /** Takes off what the service doesn't have; it shows again should it come. */
  dropMessages(conversationId: string, messages: readonly ChatMessageRecord[]): void;
}

export type SetChat = (change: Partial<ChatData>) => void;
export type GetChat = () => ChatStoreState;

export const cacheOf = (state: ChatData, conversationId: string | null | undefined): ConversationCache =>
  state.conversationCaches[resolveConversationAlias(conversationId) ?? ''] ?? DEFAULT_CONVERSATION_CACHE;

/**
 * What changes a conversation: its cache, or one built from the default, gets the fields. Others keep their identity,
 * and a conversation that was left for good gets nothing.
 */
export function changedCache(
  state: ChatData,
  conversationId: string | null | undefined,
  change: Partial<ConversationCache>,
): Partial<ChatData> {
  const id = resolveConversationAlias(conversationId);
  if (!id || isClosedConversation(id)) return {};
  return {
    conversationCaches: { ...state.conversationCaches, [id]: { ...cacheOf(state, id), ...change } },
  };
}

/** The messages with some of them changed, or null when none is. */
export function changedMessages(
  messages: readonly ChatMessageRecord[],
  isMeant: (message: ChatMessageRecord) => boolean,
  change: (message: ChatMessageRecord) => ChatMessageRecord,
): ChatMessageRecord[] | null {
  let changed: ChatMessageRecord[] | null = null;
  messages.forEach((message, place) => {
    if (!isMeant(message)) return;
    changed ??= messages.slice();
    changed[place] = change(message);
  });
  return changed;
}

/** The name that a user's message has on its whole way. */
export const nameOf = ({ id, clientMessageId }: ChatMessageRecord): string => clientMessageId ?? id;

export const hasAnyId =
  (id: string) =>
  (message: ChatMessageRecord): boolean =>
    message.id === id || message.clientMessageId === id || message._tempId === id;
