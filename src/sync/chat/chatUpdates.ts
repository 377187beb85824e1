import {
  emitChatMessageAdded,
  emitConversationCreated,
  emitConversationUpdated,
} from '@/domain/chat/chatEvents';
import type { ChatUpdateEvent } from '@/domain/socket/protocol';
import { websocketService } from '@/services/socket/websocketService';
import { useChatStore } from '@/store/chat/chat';
import { getChatDraft, LOOSE_DRAFT, useChatDraftStore } from '@/store/chat/chatDrafts';
import { useConversationStore } from '@/store/chat/conversations';
import { discardConversation } from '@/store/chat/discardConversation';
import { whenReadBack } from '@/sync/readBack';
import { takeTitle } from './conversationOperations';
import { loadConversations } from './loadConversations';
import { hasPendingFeedback } from './pendingFeedback';

/** Takes in what the service pushes about conversations, until the returned function is called. */
export function followChatUpdates(): () => void {
  const stopHearing = websocketService.onChatUpdate((news) => {
    // What is read back afterwards would undo it.
    whenReadBack(useChatStore, useConversationStore)
      .then(() => takeChatUpdate(news))
      .catch((error: unknown) => console.error('[Chat] An update was not taken in:', error));
  });
  let wasDown = false;
  const stopWatching = websocketService.onConnectionChange((isConnected) => {
    // What was pushed meanwhile doesn't come again.
    if (isConnected && wasDown) void loadConversations().catch(() => undefined);
    wasDown = !isConnected;
  });
  return () => {
    stopHearing();
    stopWatching();
  };
}

function takeChatUpdate({ sourceClientId, payload }: ChatUpdateEvent): unknown {
  const { conversationId, conversationTitle, happenedAt, messageId, clientMessageId, metadataPatch } =
    payload;
  const isOwn = !!sourceClientId && sourceClientId === websocketService.getClientId();
  switch (payload.event) {
    case 'message_added':
      return emitChatMessageAdded(conversationId, (isOwn && payload.source) || 'sync');
    case 'conversation_created':
      return emitConversationCreated(conversationId, conversationTitle);
    case 'conversation_updated':
      if (conversationTitle !== undefined) takeTitle(conversationId, conversationTitle, happenedAt);
      // Something else has changed, such as the mode, which stands in the list.
      if (conversationTitle === undefined) void loadConversations().catch(() => undefined);
      return emitConversationUpdated(conversationId, conversationTitle);
    case 'conversation_deleted':
      return discardElsewhere(conversationId);
    case 'message_deleted': {
      // What this device has deleted is gone here already.
      if (isOwn || !messageId) return undefined;
      const { deleteMessageInConversation } = useChatStore.getState();
      deleteMessageInConversation(conversationId, messageId);
      // The device that has sent it may not know the service's id yet.
      return clientMessageId && deleteMessageInConversation(conversationId, clientMessageId);
    }
    case 'message_updated': {
      const { patchMessageMetadata } = useChatStore.getState();
      const { feedback, ...others } = metadataPatch ?? {};
      const isRated = feedback !== undefined && !hasPendingFeedback(messageId, clientMessageId);
      const patch = isRated ? { ...others, feedback } : others;
      if (Object.keys(patch).length === 0) return;
      if (messageId && patchMessageMetadata(conversationId, messageId, patch)) return;
      if (clientMessageId) patchMessageMetadata(conversationId, clientMessageId, patch);
    }
  }
}

/** Another device has deleted it: what is just being written here goes on in the conversation that is shown next. */
function discardElsewhere(conversationId: string): void {
  const isShown = useConversationStore.getState().currentConversationId === conversationId;
  const draft = isShown ? getChatDraft(conversationId) : '';
  discardConversation(conversationId);
  if (draft) useChatDraftStore.getState().setDraft(LOOSE_DRAFT, draft);
}
