import { act, renderHook } from '@testing-library/react-native';
import type { ChatRouteParams } from '@/services/chat/chatHandOffs';
import type { ChatContainerHandle } from '@/services/chat/screenTypes';
import { useConversationStore } from '@/store/chat/conversations';
import { focusCompletionStore, registerFocusCompletionPayload } from '@/store/focus/focusCompletion';
import { useChatRouteActions } from './useChatRouteActions';

let mockParams: ChatRouteParams = {};
jest.mock('expo-router', () => ({
  useLocalSearchParams: () => mockParams,
  useNavigation: () => ({
    setParams: (changed: ChatRouteParams) => {
      mockParams = { ...mockParams, ...changed };
    },
  }),
}));
jest.mock('@/components/shell/LocalizationProvider', () => ({
  useLocalization: () => ({ t: (key: string) => key }),
}));

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const showing = (conversationId?: string) => {
  const sendMessage = jest.fn();
  return { sendMessage, chat: { conversationId, sendMessage } as Partial<ChatContainerHandle> as never };
};

beforeEach(() => {
  jest.useFakeTimers();
  useConversationStore.setState(useConversationStore.getInitialState(), true);
});
afterEach(() => jest.useRealTimers());

test('what is handed over on a new device waits for the main conversation, however long that takes', async () => {
  const slot: { current: ChatContainerHandle | null } = { current: showing().chat };
  mockParams = { prefilledMessage: 'I am stuck' };
  const { rerender } = renderHook(() => useChatRouteActions(slot));
  await pass(60_000);
  expect(mockParams).toEqual({});
  const { sendMessage, chat } = showing('main');
  act(() => useConversationStore.getState().setMainConversationId('main'));
  await pass(200);
  slot.current = chat;
  rerender({});
  await pass(5000);
  expect(sendMessage.mock.calls).toEqual([['I am stuck', undefined]]);
  expect(useConversationStore.getState().currentConversationId).toBe('main');

  // The same words may be said again.
  mockParams = { prefilledMessage: 'I am stuck' };
  rerender({});
  await pass(0);
  expect(sendMessage).toHaveBeenCalledTimes(2);
});

test('a report goes to the main conversation and not to the one that is open, and is taken out once', async () => {
  const side = showing('side');
  const main = showing('main');
  const slot = { current: side.chat };
  useConversationStore.setState({ mainConversationId: 'main', currentConversationId: 'side' });
  const payload = { focusType: 'none', taskTitle: 'Tax', userSummary: 'Done', focusDurationInSeconds: 60 };
  const payloadId = registerFocusCompletionPayload(payload as never);
  mockParams = { action: 'showFocusCompletion', payloadId };
  renderHook(() => useChatRouteActions(slot));
  await pass(100);
  slot.current = main.chat;
  await pass(5000);
  expect(side.sendMessage).not.toHaveBeenCalled();
  expect(main.sendMessage).toHaveBeenCalledTimes(1);
  expect(focusCompletionStore.getState().payloads).toEqual({});
});
