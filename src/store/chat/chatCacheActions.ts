import { DEFAULT_CONVERSATION_CACHE } from '@/domain/chat/conversationCache';
import { type CacheActions, cacheOf, changedCache, type GetChat, type SetChat } from './chatState';
import { resolveConversationAlias } from './conversationIds';

/** What a chat holds and shows as a whole. */
export const createCacheActions = (set: SetChat, get: GetChat): CacheActions => ({
  getCurrentConversationCache: () => cacheOf(get(), get().currentConversationId),
  getConversationCache: (conversationId) => cacheOf(get(), conversationId),
  setCurrentConversationId: (currentConversationId) => set({ currentConversationId }),
  setCurrentUserId: (currentUserId) => set({ currentUserId }),
  setIsLoading: (isLoading) => set({ isLoading }),
  setIsLoadingMore: (isLoadingMore) => set({ isLoadingMore }),
  setHasMoreMessages: (hasMoreMessages, conversationId) =>
    set(changedCache(get(), conversationId ?? get().currentConversationId, { hasMoreMessages })),
  setCurrentPage: (currentPage, conversationId) =>
    set(changedCache(get(), conversationId ?? get().currentConversationId, { currentPage })),
  clearMessages: () =>
    set(
      changedCache(get(), get().currentConversationId, {
        ...DEFAULT_CONVERSATION_CACHE,
        lastSyncTimestamp: undefined,
      }),
    ),
  clearConversationCache(conversationId) {
    const { [resolveConversationAlias(conversationId)]: _gone, ...conversationCaches } =
      get().conversationCaches;
    set({ conversationCaches });
  },
  clearAllUserData: () => set({ conversationCaches: {}, currentConversationId: null, currentUserId: null }),
});
