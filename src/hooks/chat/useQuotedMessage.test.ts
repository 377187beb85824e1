import { act, renderHook } from '@testing-library/react-native';
import { useChatPendingQuoteStore } from '@/store/chat/chatPendingQuote';
import { useQuotedMessage } from './useQuotedMessage';

test('a quote that was chosen on another screen is for one message only', () => {
  const quote = { messageId: '1', text: 'Which one?', isUser: false };
  const { result, unmount } = renderHook(() => useQuotedMessage(true));
  act(() => useChatPendingQuoteStore.getState().setQuote(quote));
  expect(result.current[0]).toEqual(quote);
  unmount();
  expect(renderHook(() => useQuotedMessage(true)).result.current[0]).toBeNull();
});
