import { isTempConversationId } from '@/domain/chat/conversation';
import { useChatStore } from '@/store/chat';
import { tempConversation, touchConversationPreview, useConversationStore } from '@/store/conversations';
import { discardConversation } from '@/store/discardConversation';

/**
 * The messages of a new chat and its entry in the list are stored one after the other. When the app has ended between
 * the two, the entry is made anew; a privacy chat goes.
 */
export function listLeftOverChats(): void {
  const { conversations, addConversation } = useConversationStore.getState();
  const listed = new Set(conversations.map(({ id }) => id));
  for (const [id, { messages, isPrivate }] of Object.entries(useChatStore.getState().conversationCaches)) {
    if (listed.has(id)) continue;
    if (isPrivate) discardConversation(id);
    else if (messages[0] && isTempConversationId(id)) {
      addConversation(tempConversation({ id }));
      touchConversationPreview(id, messages[0]);
    }
  }
}
