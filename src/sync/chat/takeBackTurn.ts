import type { RewriteMode, TurnRewrite } from '@/domain/chat/chatTurn';
import { isTurnReply } from '@/domain/chat/turnReplies';
import { useChatStore } from '@/store/chat';

export interface TakenBackTurn {
  /** The user's message that is answered anew, by the id under which it travelled. */
  messageId: string;
  /** Puts everything back as it was. */
  restore(): void;
}

/**
 * Takes the replies to the latest message of the user off the screen, and gives an edited one its new text. Answers
 * nothing when there is nothing to change.
 */
export function takeBackTurn(
  conversationId: string,
  mode: RewriteMode,
  text: string,
): TakenBackTurn | undefined {
  const chat = useChatStore.getState();
  const { messages } = chat.getConversationCache(conversationId);
  const place = messages.findIndex(({ isUser }) => isUser);
  const asked = messages[place];
  if (!asked || (mode === 'edit' && (!text || text === asked.content.trim()))) return undefined;
  const replies = messages.slice(0, place).filter(isTurnReply);
  const messageId = asked.clientMessageId ?? asked.id;

  for (const { _tempId, id } of replies) chat.deleteMessageInConversation(conversationId, _tempId ?? id);
  chat.patchMessageMetadata(conversationId, messageId, { aiReaction: null });
  if (mode === 'edit') chat.updateMessageInConversation(conversationId, messageId, { content: text });
  return {
    messageId,
    restore() {
      const { content, metadata } = asked;
      chat.updateMessageInConversation(conversationId, messageId, { content, metadata });
      for (const reply of [...replies].reverse()) chat.addMessageToConversation(conversationId, reply);
    },
  };
}

/** Does the same as the service says that it did. */
export function applyRewrite(
  conversationId: string,
  { mode, removedMessageIds, content, userClientMessageId }: TurnRewrite,
): void {
  const { deleteMessageInConversation, updateMessageInConversation } = useChatStore.getState();
  for (const id of removedMessageIds) deleteMessageInConversation(conversationId, id);
  if (mode === 'edit' && content) {
    updateMessageInConversation(conversationId, userClientMessageId, { content });
  }
}
