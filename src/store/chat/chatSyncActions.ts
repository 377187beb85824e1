import { limitCachedConversations, MAX_MESSAGES_PER_CONVERSATION } from '@/domain/chat/cacheLimits';
import { type ChatMessageRecord, messageTime } from '@/domain/chat/chatMessage';
import { EMPTY_MESSAGES, syncedUntil } from '@/domain/chat/conversationCache';
import { confirmed, mergeMessages, mergeServiceCopy } from '@/domain/chat/mergeMessages';
import { newestFirst } from '@/domain/chat/messageOrder';
import { isTurnReply } from '@/domain/chat/turnReplies';
import { hasPendingFeedback } from '@/sync/chat/pendingFeedback';
import { cacheOf, changedCache, type GetChat, type SetChat, type SyncActions } from './chatState';
import { resolveConversationAlias } from './conversationIds';
import { withoutDeleted } from './deletedMessages';

/** What brings the service's messages in. */
export function createSyncActions(set: SetChat, get: GetChat): SyncActions {
  return {
    async initializeForUser(userId) {
      const { currentUserId, clearAllUserData } = get();
      if (currentUserId && currentUserId !== userId) clearAllUserData();
      set({ currentUserId: userId });
      return cacheOf(get(), get().currentConversationId).messages.length > 0;
    },
    initializeForConversation(conversationId) {
      const currentConversationId = resolveConversationAlias(conversationId);
      const isKnown = currentConversationId in get().conversationCaches;
      set({ currentConversationId });
      return isKnown;
    },
    initializeEmptyConversation(conversationId) {
      set({ currentConversationId: conversationId });
      const empty = { messages: EMPTY_MESSAGES, currentPage: 1, hasMoreMessages: false };
      set(changedCache(get(), conversationId, { ...empty, lastSyncTimestamp: syncedUntil([]) }));
    },
    syncWithServer(serverMessages, isPaginated = false, conversationId) {
      const target = conversationId ?? get().currentConversationId;
      const { messages: held, lastSyncTimestamp } = cacheOf(get(), target);
      const copies = serverMessages.map(withoutOldRating);
      const { messages, news: others, hasMerged } = mergeMessages(held, copies, mergeServiceCopy);
      const unknown = withoutDeleted(others);
      const news = withoutComingReply(messages, unknown);
      const isEmptied = serverMessages.length === 0 && !isPaginated;
      if (!isEmptied && news.length === 0 && !hasMerged) return;
      const all = [...messages, ...news];
      // Also with an older page: an unsent message may be older still.
      const sorted = confirmAnswered(held.length === 0 ? all : newestFirst(all));
      const { conversationCaches } = changedCache(get(), target, {
        messages: isEmptied ? EMPTY_MESSAGES : sorted.slice(0, MAX_MESSAGES_PER_CONVERSATION),
        // What was left out is asked for again.
        lastSyncTimestamp:
          news === unknown ? syncedUntil(serverMessages, lastSyncTimestamp) : lastSyncTimestamp,
      });
      if (!conversationCaches) return;
      set({ conversationCaches: limitCachedConversations(conversationCaches, get().currentConversationId) });
    },
    dropMessages(conversationId, dropped) {
      if (dropped.length === 0) return;
      const { messages: held } = cacheOf(get(), conversationId);
      const messages = held.filter((message) => !dropped.includes(message));
      set(changedCache(get(), conversationId, { messages }));
    },
  };
}

/** The service has a reply before it is written out here, where it would stand a second time. */
function withoutComingReply(held: ChatMessageRecord[], news: ChatMessageRecord[]): ChatMessageRecord[] {
  const place = held.findIndex((message) => message._isStreaming);
  if (place < 0) return news;
  const words = held.slice(place).filter((message) => message.isUser);
  const asked = Math.max(...words.map(messageTime));
  const others = news.filter((message) => message.isUser || messageTime(message) < asked);
  return others.length === news.length ? news : others;
}

/**
 * Of a turn that the service has finished after its end the device may have heard only that it failed. Replies don't
 * name their turn: one answers the message right before it, if the service has that, and what was sent along with it.
 */
function confirmAnswered(messages: ChatMessageRecord[]): ChatMessageRecord[] {
  let isAnswered = false;
  return messages.map((message, place) => {
    const { id, isUser, _tempId, _status, _isStreaming, _isUnanswered } = message;
    if (!isUser) {
      isAnswered = isTurnReply(message) && !_isStreaming;
      return message;
    }
    const isAlong = !!messages[place - 1]?.isUser;
    isAnswered &&= _status === 'failed' && id !== _tempId && !(isAlong && _isUnanswered);
    return isAnswered ? confirmed(message) : message;
  });
}

/** A rating that the service has not got yet stands over the one that it knows. */
function withoutOldRating(copy: ChatMessageRecord): ChatMessageRecord {
  if (!copy.metadata?.feedback || !hasPendingFeedback(copy.id, copy.clientMessageId)) return copy;
  return { ...copy, metadata: { ...copy.metadata, feedback: undefined } };
}
