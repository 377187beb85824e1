import { AppState } from 'react-native';
import { type ChatUpdateEvent, UNASKED } from '@/domain/socket/protocol';
import { viewConversation } from '@/services/messages/viewedConversations';
import { websocketService } from '@/services/socket/websocketService';
import { useAuthStore } from '@/store/account/auth';
import { useChatStore } from '@/store/chat/chat';
import { getChatDraft, LOOSE_DRAFT, useChatDraftStore } from '@/store/chat/chatDrafts';
import { tempConversation, useConversationStore } from '@/store/chat/conversations';
import { requestQueue } from '@/sync/requestQueue';
import { followChatUpdates } from './chatUpdates';
import { renameConversation } from './conversationOperations';
import { followUnaskedMessages } from './unaskedMessages';

jest.mock('expo-notifications', () => ({ getPresentedNotificationsAsync: async () => [] }));

const message = (id: string) => ({ id, content: id, isUser: true, timestamp: new Date(0) });
const chat = () => useChatStore.getState();
const held = (id: string) =>
  chat()
    .getConversationCache(id)
    .messages.map(({ content }) => content);
const titles = () => useConversationStore.getState().conversations.map(({ title }) => title);

let push: (news: ChatUpdateEvent) => void = () => {};
jest.spyOn(websocketService, 'onChatUpdate').mockImplementation((listener) => {
  push = listener;
  return () => {};
});

afterAll(() => requestQueue.clearAll());

test('what other devices delete and rename changes here too, whichever conversation is open', async () => {
  followChatUpdates();
  const hear = (payload: Partial<ChatUpdateEvent['payload']>, sourceClientId = 'other') => {
    push({ sourceClientId, payload: { conversationId: 'side', ...payload } as never });
    return new Promise((resolve) => setTimeout(resolve));
  };
  chat().syncWithServer([message('a'), message('b')], false, 'side');
  // The service has it, but its answer was lost.
  chat().addOptimisticMessageToConversation('side', message('temp-1'));
  await hear({ event: 'message_deleted', messageId: 'a' });
  await hear({ event: 'message_deleted', messageId: 'c', clientMessageId: 'temp-1' });
  await hear({ event: 'message_deleted', messageId: 'b' }, websocketService.getClientId());
  expect(held('side')).toEqual(['b']);

  useConversationStore.getState().addConversation(tempConversation({ id: 'side' }));
  await hear({ event: 'conversation_updated', conversationTitle: 'Garden' });
  await hear({ event: 'conversation_updated' });
  expect(titles()).toEqual(['Garden']);
  renameConversation('side', 'Roses');
  await hear({ event: 'conversation_updated', conversationTitle: 'Garden' });
  expect(titles()).toEqual(['Roses']);
  useConversationStore.getState().setCurrentConversationId('side');
  useChatDraftStore.getState().setDraft('side', 'Half a sentence');
  await hear({ event: 'conversation_deleted' });
  expect([titles(), held('side'), getChatDraft('side')]).toEqual([[], [], '']);
  // Whoever is just writing goes on in the conversation that is shown next.
  expect(getChatDraft(LOOSE_DRAFT)).toBe('Half a sentence');
});

test('what the assistant says by itself is new to whoever looks at something else and has no device that rings', () => {
  followUnaskedMessages();
  const unreadAfter = (source?: string) => {
    push({ payload: { event: 'message_added', conversationId: 'main', source } as never });
    return useConversationStore.getState().unreadQuickThoughtCount;
  };
  expect([unreadAfter(), unreadAfter(UNASKED)]).toEqual([0, 1]);
  AppState.currentState = 'active';
  const leave = viewConversation('main');
  expect(unreadAfter(UNASKED)).toBe(1);
  leave();
  useAuthStore.setState({ user: { pushToken: 'phone' } as never });
  expect(unreadAfter(UNASKED)).toBe(1);
});
