import { useChatStore } from './chat';
import { useChatDraftStore } from './chatDrafts';
import { useComposerAttachmentStore } from './composerAttachments';
import { closeConversation, resolveConversationAlias } from './conversationIds';
import { hasContent, useConversationStore } from './conversations';

/**
 * Removes a conversation for good: a private chat that was left, or one that was deleted. What is still on its way to
 * it, such as a reply or the service's id, finds it closed.
 */
export function discardConversation(conversationId: string): void {
  const { cancelStreaming, clearConversationCache } = useChatStore.getState();
  for (const id of new Set([conversationId, resolveConversationAlias(conversationId)])) {
    cancelStreaming(id);
    clearConversationCache(id);
    closeConversation(id);
    useChatDraftStore.getState().clearDraft(id);
    useComposerAttachmentStore.getState().clear(id);
    useConversationStore.getState().removeConversation(id);
  }
}

/** To be called when another conversation takes the place of this one: what was written stays, unless it is private. */
export function leaveConversation(conversationId: string): void {
  const id = resolveConversationAlias(conversationId);
  const left = useConversationStore.getState().conversations.find((conversation) => conversation.id === id);
  const isEmpty =
    left && !hasContent(left) && !useChatStore.getState().getConversationCache(id).messages.length;
  if (left?.isTemporary || (left?._isTemp && isEmpty)) discardConversation(conversationId);
}
