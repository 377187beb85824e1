import { limitCachedConversations, MAX_MESSAGES_PER_CONVERSATION } from '@/domain/chat/cacheLimits';
import { type ChatMessageRecord, messageTime } from '@/domain/chat/chatMessage';
import { EMPTY_MESSAGES, syncedUntil } from '@/domain/chat/conversationCache';
import { mergeMessages, mergeServiceCopy } from '@/domain/chat/mergeMessages';
import { newestFirst } from '@/domain/chat/messageOrder';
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
      const sorted = held.length === 0 ? all : newestFirst(all);
      const { conversationCaches } = changedCache(get(), target, {
        messages: isEmptied ? EMPTY_MESSAGES : sorted.slice(0, MAX_MESSAGES_PER_CONVERSATION),
        // What was left out is asked for again.
        lastSyncTimestamp:
          news === unknown ? syncedUntil(serverMessages, lastSyncTimestamp) : lastSyncTimestamp,
      });
      if (!conversationCaches) return;
      set({ conversationCaches: limitCachedConversations(conversationCaches, get().currentConversationId) });
    },
  };
}

/** The service has a reply before it is written out here, where it would stand a second time. */
function withoutComingReply(held: ChatMessageRecord[], news: ChatMessageRecord[]): ChatMessageRecord[] {
  if (!held.some((message) => message._isStreaming)) return news;
  const asked = Math.max(...held.filter((message) => message.isUser).map(messageTime));
  const others = news.filter((message) => message.isUser || messageTime(message) < asked);
  return others.length === news.length ? news : others;
}

/** A rating that the service has not got yet stands over the one that it knows. */
function withoutOldRating(copy: ChatMessageRecord): ChatMessageRecord {
  if (!copy.metadata?.feedback || !hasPendingFeedback(copy.id, copy.clientMessageId)) return copy;
  return { ...copy, metadata: { ...copy.metadata, feedback: undefined } };
}
