/*
 * Checks how the hook ties a call to its screen, with the call itself mocked so that the test
 * holds the callbacks it was given.
 */
import { renderHook } from '@testing-library/react-native';
import { useChatStore } from '@/store/chat/chat';
import { createSocketCall } from '@/sync/voice/socketCall';
import { useSocketCall } from './useSocketCall';

jest.mock('@/sync/voice/socketCall');

test('what is said belongs to the call, and the reply that is being written ends with it', () => {
  const [end, cancelStreaming, onSay] = [jest.fn(), jest.fn(), jest.fn()];
  useChatStore.setState({ cancelStreaming });
  jest.mocked(createSocketCall).mockReturnValue({ begin: () => end, setAiResponding() {} } as never);
  const { result, unmount } = renderHook(() =>
    useSocketCall({ conversationId: 'c', voice: 'v', isAiResponding: false, onSay }),
  );
  // The first two arguments are the session id and the callback for what was said; calling `say`
  // stands for the user speaking.
  const [id, say] = jest.mocked(createSocketCall).mock.calls[0] ?? [];
  say?.('Hello');
  expect([onSay.mock.calls, id]).toEqual([[['Hello', id]], result.current.sessionId]);
  expect(cancelStreaming).not.toHaveBeenCalled();
  unmount();
  // The unmount ends the call once and cancels the reply of conversation 'c'.
  expect([end.mock.calls.length, cancelStreaming.mock.calls]).toEqual([1, [['c']]]);
});
