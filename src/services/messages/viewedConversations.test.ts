import { AppState } from 'react-native';
import { isViewingConversation, viewConversation } from './viewedConversations';

const presented = [
  { identifier: 'a', conversationId: 'chat-1' },
  { identifier: 'b', conversationId: 'chat-2' },
];
const mockDismiss = jest.fn(async () => {});
jest.mock('expo-notifications', () => ({
  getPresentedNotificationsAsync: async () =>
    presented.map(({ identifier, conversationId }) => ({
      request: { identifier, content: { data: { conversationId } } },
    })),
  dismissNotificationAsync: (...args: []) => mockDismiss(...args),
}));

test('a conversation counts as seen until its last screen has gone, and only its notifications are dismissed', async () => {
  AppState.currentState = 'active';
  const leaveFirst = viewConversation('chat-1');
  const leaveSecond = viewConversation('chat-1');
  await new Promise(setImmediate);
  expect(mockDismiss.mock.calls).toEqual([['a'], ['a']]);
  leaveFirst();
  expect(isViewingConversation('chat-1')).toBe(true);
  AppState.currentState = 'background';
  expect(isViewingConversation('chat-1')).toBe(false);
  AppState.currentState = 'active';
  leaveSecond();
  expect(isViewingConversation('chat-1')).toBe(false);
});
