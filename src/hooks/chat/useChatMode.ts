import type { ChatMode } from '@/domain/chat/chatMetadata';
import { useConversationStore } from '@/store/chat/conversations';

/** The mode in which the assistant answers in a conversation, and what changes it. */
export function useChatMode(conversationId: string | undefined) {
  const mode = useConversationStore(
    ({ conversations }) => conversations.find(({ id }) => id === conversationId)?.chatMode ?? null,
  );
  /** Null and not nothing, or the service's list would bring the old mode back. */
  const setMode = (chatMode: ChatMode | null) => {
    if (conversationId) useConversationStore.getState().updateConversation(conversationId, { chatMode });
  };
  return { mode, setMode };
}
