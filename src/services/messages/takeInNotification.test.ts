import type { AppUser } from '@/domain/account/appUser';
import type { Conversation } from '@/domain/chat/conversation';
import { useAuthStore } from '@/store/account/auth';
import { useChatStore } from '@/store/chat/chat';
import { useConversationStore } from '@/store/chat/conversations';
import { takeInNotification } from './takeInNotification';

const ANN = { id: 'ann' } as AppUser;

test.each([
  ['for the user is kept', ANN, 'own', ['Hello']],
  ['for who was here before the user is not', ANN, 'of another', []],
  ['for nobody who is signed in is not', null, 'own', []],
])('a pushed message %s', (_, user, conversationId, kept) => {
  useAuthStore.setState({ user });
  useConversationStore.setState({ conversations: [{ id: 'own' } as Conversation] });
  useChatStore.getState().clearAllUserData();
  takeInNotification({
    type: 'chat_message',
    conversationId,
    chatMessage: { id: 7, role: 'assistant', parts: [{ text: 'Hello' }] },
  });
  const { messages } = useChatStore.getState().getConversationCache(conversationId);
  expect(messages.map(({ content }) => content)).toEqual(kept);
});

test('the news that the address is confirmed reaches the user’s record', () => {
  useAuthStore.setState({ user: { ...ANN, emailVerified: false } });
  takeInNotification({ type: 'EMAIL_VERIFIED', emailVerified: true });
  expect(useAuthStore.getState().user?.emailVerified).toBe(true);
});
