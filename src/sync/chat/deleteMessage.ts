import { deleteChatMessage } from '@/services/chat/chatHistoryApi';
import { useChatStore } from '@/store/chat/chat';
import { hasAnyId } from '@/store/chat/chatState';
import { withdrawOutboxSend } from './chatOutbox';
import { resolveTargetConversationId } from './turnContext';

/** Removes a message here, and at the service when that can be reached. */
export async function deleteMessage(
  conversationId: string | null | undefined,
  messageId: string,
): Promise<void> {
  const target = resolveTargetConversationId(conversationId);
  if (!target) return;
  const { getConversationCache, deleteMessageInConversation } = useChatStore.getState();
  const sentAs = getConversationCache(target).messages.find(hasAnyId(messageId))?._tempId;
  if (sentAs) withdrawOutboxSend(sentAs);
  deleteMessageInConversation(target, messageId);
  // What fails is noted there.
  await deleteChatMessage(messageId).catch(() => undefined);
}
