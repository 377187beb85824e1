import {
  emitChatMessageAdded,
  emitChatMessageDeleted,
  emitConversationCreated,
  emitConversationUpdated,
} from '@/domain/chat/chatEvents';
import type { ChatUpdateEvent } from '@/domain/socket/protocol';
import { websocketService } from '@/services/socket/websocketService';
import { useChatStore } from '@/store/chat';
import { discardConversation } from '@/store/discardConversation';
import { hasPendingFeedback } from './pendingFeedback';

/** Takes in what the service pushes about conversations, until the returned function is called. */
export const followChatUpdates = (): (() => void) => websocketService.onChatUpdate(takeChatUpdate);

function takeChatUpdate({ sourceClientId, payload }: ChatUpdateEvent): unknown {
  const { conversationId, conversationTitle, messageId, clientMessageId, metadataPatch } = payload;
  const isOwn = !!sourceClientId && sourceClientId === websocketService.getClientId();
  switch (payload.event) {
    case 'message_added':
      return emitChatMessageAdded(conversationId, (isOwn && payload.source) || 'sync');
    case 'conversation_created':
      return emitConversationCreated(conversationId, conversationTitle);
    case 'conversation_updated':
      return emitConversationUpdated(conversationId, conversationTitle);
    case 'conversation_deleted':
      return discardConversation(conversationId);
    case 'message_deleted':
      // What this device has deleted is gone here already.
      if (isOwn || !messageId) return undefined;
      emitChatMessageDeleted(conversationId, messageId);
      // The device that has sent it may not know the service's id yet.
      return clientMessageId && emitChatMessageDeleted(conversationId, clientMessageId);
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
