import { useEffect } from 'react';
import { resolveConversationAlias } from '@/store/chat/conversationIds';
import { useConversationStore } from '@/store/chat/conversations';
import { leaveConversation } from '@/store/chat/discardConversation';

/** The id of the conversation that the chat shows. One that another takes the place of is left. */
export function useOpenConversation(): string | undefined {
  const conversationId = useConversationStore((state) => state.currentConversationId) ?? undefined;

  useEffect(() => {
    if (!conversationId) return;
    return () => {
      const { currentConversationId } = useConversationStore.getState();
      // The service's id takes the place of a temporary one, but no other conversation does.
      if (resolveConversationAlias(conversationId) !== currentConversationId)
        leaveConversation(conversationId);
    };
  }, [conversationId]);

  return conversationId;
}
