import { act, renderHook } from '@testing-library/react-native';
import { useChatStore } from '@/store/chat/chat';
import { useConversationStore } from '@/store/chat/conversations';
import { useOpenConversation } from './useOpenConversation';

test('a private chat stays when the service names it, and goes when another one is opened', () => {
  const store = useConversationStore.getState();
  const tempId = store.addTempConversation({ isTemporary: true });
  const { result } = renderHook(() => useOpenConversation());
  const privateChat = { ...store.getCurrentConversation(), id: 'private' };
  const write = () =>
    useChatStore.getState().addMessageToConversation('private', {
      id: 'a',
      content: 'secret',
      isUser: true,
      timestamp: new Date(),
    });
  act(() => store.replaceTempConversation(tempId, privateChat as never));
  act(write);
  expect(result.current).toBe('private');
  expect(useChatStore.getState().getConversationCache('private').messages).toHaveLength(1);
  act(() => store.setCurrentConversationId('main'));
  // A reply that comes late finds it closed.
  act(write);
  expect(useChatStore.getState().getConversationCache('private').messages).toEqual([]);
});
