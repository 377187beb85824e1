import { isTempConversationId } from '@/domain/chat/conversation';
import { useChatStore } from '@/store/chat/chat';
import { resolveConversationAlias } from '@/store/chat/conversationIds';
import { tempConversation, touchConversationPreview, useConversationStore } from '@/store/chat/conversations';
import { discardConversation } from '@/store/chat/discardConversation';

/**
 * The messages of a new chat and its entry in the list are stored one after the other. When the app has ended between
 * the two, the entry is made anew, or told of its message: without one the chat would go when it is left. A privacy
 * chat goes. What another tab had not sent may come back under the name that its chat had at first.
 */
export function listLeftOverChats(): void {
  const { conversations, addConversation } = useConversationStore.getState();
  const { conversationCaches, migrateConversationCache } = useChatStore.getState();
  const listed = new Map(conversations.map((conversation) => [conversation.id, conversation]));
  for (const [id, { messages, isPrivate }] of Object.entries(conversationCaches)) {
    const known = resolveConversationAlias(id);
    if (known !== id) {
      migrateConversationCache(id, known);
      continue;
    }
    const entry = listed.get(id);
    if (isPrivate && !entry) discardConversation(id);
    if (isPrivate || entry?.lastMessage || !messages[0] || !isTempConversationId(id)) continue;
    if (!entry) addConversation(tempConversation({ id }));
    touchConversationPreview(id, messages[0]);
  }
}
