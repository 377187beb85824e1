import { convertMessage } from '@/domain/chat/convertMessage';
import type { PushedChatMessage, PushNotificationData } from '@/domain/messages/notificationRoute';
import { useAuthStore } from '@/store/account/auth';
import { useChatStore } from '@/store/chat/chat';
import { useConversationStore } from '@/store/chat/conversations';

/** Takes in what a notification brings. It may be meant for somebody who has left this phone. */
export function takeInNotification(data: PushNotificationData): void {
  const { user, setUser } = useAuthStore.getState();
  if (!user) return;
  if (data.type === 'chat_message' && data.chatMessage)
    addPushedMessage(data.chatMessage, data.conversationId);
  if (data.type === 'EMAIL_VERIFIED' && data.emailVerified === true && user.emailVerified === false) {
    setUser({ ...user, emailVerified: true });
  }
}

function addPushedMessage(message: PushedChatMessage, pushedTo: unknown): void {
  const text = message.parts?.[0]?.text || message.content;
  const conversationId = message.conversationId ?? message.metadata?.conversationId ?? pushedTo;
  if (!message.id || !text) return;
  const { conversations, currentConversationId } = useConversationStore.getState();
  const meant = conversationId ? String(conversationId) : currentConversationId;
  if (!meant || !conversations.some(({ id }) => id === meant)) return;
  const time = new Date(message.timestamp ?? Number.NaN);
  const record = convertMessage({
    id: String(message.id),
    role: String(message.role),
    parts: [{ text: String(text) }],
    metadata: message.metadata ?? {},
    clientMessageId: message.clientMessageId ? String(message.clientMessageId) : null,
    timestamp: Number.isNaN(time.getTime()) ? undefined : time.toISOString(),
  });
  useChatStore.getState().addMessageToConversation(meant, record);
}
