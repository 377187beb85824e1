import { emitSaidUnasked } from '@/domain/chat/chatEvents';
import { previewText } from '@/domain/chat/previewText';
import { type ChatUpdateEvent, UNASKED } from '@/domain/socket/protocol';
import { getChatHistory } from '@/services/chat/chatHistoryApi';
import { isViewingConversation } from '@/services/messages/viewedConversations';
import { websocketService } from '@/services/socket/websocketService';
import { useAuthStore } from '@/store/account/auth';
import { useConversationStore } from '@/store/chat/conversations';

/** More may have been said within the same minute. */
const NEWEST = 5;

/**
 * Lets people who look at something else notice what the assistant says by itself, such as a reminder. Where a device of
 * theirs gets notifications, that one rings.
 */
export const followUnaskedMessages = (): (() => void) =>
  websocketService.onChatUpdate(({ payload }) => {
    if (payload.source !== UNASKED || isViewingConversation(payload.conversationId)) return;
    if (useAuthStore.getState().user?.pushToken) return;
    useConversationStore.getState().incrementUnreadQuickThought();
    show(payload).catch(() => undefined);
  });

async function show({ conversationId, messageId }: ChatUpdateEvent['payload']): Promise<void> {
  const { messages } = await getChatHistory(1, NEWEST, conversationId);
  const said = messages.find(({ id }) => id === messageId);
  if (said) emitSaidUnasked(previewText(said.content));
}
