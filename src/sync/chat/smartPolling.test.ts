import { checkForNewMessages, getNewMessagesSince } from '@/services/chat/chatHistoryApi';
import { useChatStore } from '@/store/chat/chat';
import { createSmartPolling } from './smartPolling';

jest.mock('@/services/chat/chatHistoryApi');
jest.mock('@/platform/appState', () => ({ isAppActive: () => true, onAppStateChange: () => () => {} }));

const checks = jest.mocked(checkForNewMessages);
const message = (id: string, minute: number) => ({
  id,
  content: id,
  isUser: false,
  timestamp: new Date(Date.UTC(2026, 0, 1, 9, minute)),
});
/** How many checks a time brings. */
const checksIn = (minutes: number) => {
  checks.mockClear();
  jest.advanceTimersByTime(minutes * 60_000);
  return checks.mock.calls.length;
};

beforeEach(() => {
  jest.useFakeTimers({ now: Date.UTC(2026, 0, 1, 10) });
  checks.mockResolvedValue({ hasUpdates: false, count: 0 });
  useChatStore.setState({ currentConversationId: 'chat', conversationCaches: {} });
  useChatStore.getState().addMessageToConversation('chat', message('a', 1));
});
afterEach(() => jest.useRealTimers());

test('checks come every 5 seconds until the reply, and ever less often while the user does nothing', () => {
  const polling = createSmartPolling();
  const end = polling.run();
  polling.onMessageSent();
  expect(checksIn(1)).toBe(12);
  polling.onUserActivity();
  polling.onAIResponseReceived();
  expect([checksIn(1), checksIn(4), checksIn(5), checksIn(10)]).toEqual([4, 8, 5, 5]);
  end();
  // A turn that outlives its screen starts nothing any more.
  polling.onAIResponseReceived();
  expect(checksIn(10)).toBe(0);
});

test('scrolling twice within 10 seconds asks once', () => {
  const polling = createSmartPolling();
  checks.mockClear();
  polling.onUserActivity();
  polling.onUserActivity();
  expect(checks).toHaveBeenCalledTimes(1);
});

test('what is new takes its place among what is there, also below what was written meanwhile', async () => {
  checks.mockResolvedValueOnce({ hasUpdates: true, count: 2 });
  jest.mocked(getNewMessagesSince).mockResolvedValueOnce([message('c', 3), message('b', 2)]);
  createSmartPolling().refreshNow();
  useChatStore.getState().addMessageToConversation('chat', message('written meanwhile', 4));
  await jest.advanceTimersByTimeAsync(0);
  expect(checks).toHaveBeenLastCalledWith('2026-01-01T09:01:00.000Z', 'chat');
  const { messages } = useChatStore.getState().getConversationCache('chat');
  expect(messages.map(({ id }) => id).join()).toBe('written meanwhile,c,b,a');
});

test('a message that is sent before the history is there brings no second one', () => {
  useChatStore.setState({ conversationCaches: {} });
  checks.mockClear();
  createSmartPolling().onMessageSent();
  expect(checks).not.toHaveBeenCalled();
});
