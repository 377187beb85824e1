import { act, renderHook } from '@testing-library/react-native';
import type { ChatMessageRecord } from '@/domain/chat/chatMessage';
import { useChatStore } from '@/store/chat/chat';
import { deleteMessage } from '@/sync/chat/deleteMessage';
import { useAwaitsReply } from './useAwaitsReply';

const chat = () => useChatStore.getState();
const message = (id: string, fields: Partial<ChatMessageRecord> = {}): ChatMessageRecord => ({
  id,
  content: id,
  isUser: true,
  timestamp: new Date(Date.now() + (Number(id) || 0)),
  ...fields,
});

beforeEach(() => {
  jest.useFakeTimers();
  useChatStore.setState(useChatStore.getInitialState(), true);
});
afterEach(() => jest.useRealTimers());

test('a reply is awaited from the press on, until it is there, has failed or is long overdue', async () => {
  const { result } = renderHook(() => useAwaitsReply('c'));
  expect(result.current).toBe(false);
  act(() => chat().addOptimisticMessageToConversation('c', message('temp-1')));
  expect(result.current).toBe(true);
  act(() => chat().markMessageAsFailedInConversation('c', 'temp-1', 'Offline'));
  expect(result.current).toBe(false);

  // Written on another device, or before the app was opened anew.
  act(() => chat().syncWithServer([message('2')], false, 'c'));
  expect(result.current).toBe(true);
  act(() => chat().syncWithServer([message('3', { isUser: false, clientMessageId: 'ai-3' })], false, 'c'));
  expect(result.current).toBe(false);
  // Nobody answers again because its reply was deleted.
  await act(() => deleteMessage('c', '3'));
  expect(chat().getConversationCache('c').messages[0]?.id).toBe('2');
  expect(result.current).toBe(false);

  act(() => chat().syncWithServer([message('4')], false, 'c'));
  expect(result.current).toBe(true);
  act(() => jest.advanceTimersByTime(130_000));
  expect(result.current).toBe(false);
});
