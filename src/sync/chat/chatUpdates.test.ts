import type { ChatUpdateEvent } from '@/domain/socket/protocol';
import { websocketService } from '@/services/socket/websocketService';
import { useChatStore } from '@/store/chat/chat';
import { getChatDraft, LOOSE_DRAFT, useChatDraftStore } from '@/store/chat/chatDrafts';
import { tempConversation, useConversationStore } from '@/store/chat/conversations';
import { requestQueue } from '@/sync/requestQueue';
import { followChatUpdates } from './chatUpdates';
import { renameConversation } from './conversationOperations';

const message = (id: string) => ({ id, content: id, isUser: true, timestamp: new Date(0) });
const chat = () => useChatStore.getState();
const held = (id: string) =>
  chat()
    .getConversationCache(id)
    .messages.map(({ content }) => content);
const titles = () => useConversationStore.getState().conversations.map(({ title }) => title);

afterAll(() => requestQueue.clearAll());

test('what other devices delete and rename changes here too, whichever conversation is open', async () => {
  let push: (news: ChatUpdateEvent) => void = () => {};
  jest.spyOn(websocketService, 'onChatUpdate').mockImplementation((listener) => {
    push = listener;
    return () => {};
  });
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
