import { type Href, router } from 'expo-router';
import { notificationRoute, type PushNotificationData } from '@/domain/messages/notificationRoute';
import { useConversationStore } from '@/store/chat/conversations';
import { whenReadBack } from '@/sync/readBack';
import { takeInNotification } from './takeInNotification';

/** Opens what the notification is about. */
export async function openNotification(data: PushNotificationData): Promise<void> {
  await whenReadBack(useConversationStore);
  takeInNotification(data);
  if (data.type === 'chat_message' && data.navigateTo !== 'fridge') selectConversation(data.conversationId);
  router.push(notificationRoute(data) as Href);
}

/** The chat opens on the notification's conversation, else on the main one. */
function selectConversation(conversationId: unknown): void {
  const { conversations, mainConversationId, setCurrentConversationId } = useConversationStore.getState();
  const meant = conversations.find(({ id }) => id === conversationId)?.id ?? mainConversationId;
  if (meant) setCurrentConversationId(meant);
}
