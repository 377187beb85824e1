import { act, renderHook, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { getDirectHistory, markDirectRead } from '@/services/messages/directMessageApi';
import { onServiceRecovered } from '@/services/reachability';
import { useDMChat } from './useDMChat';

jest.mock('@/services/messages/directMessageApi');
jest.mock('@/services/reachability', () => ({ onServiceRecovered: jest.fn(() => () => {}) }));

test('the service hears that a message was read also when it was away at first', async () => {
  AppState.currentState = 'active';
  const message = { id: 'a', conversationId: 'chat', content: 'Hi', isUser: false, timestamp: new Date() };
  jest
    .mocked(getDirectHistory)
    .mockResolvedValue({ messages: [{ ...message, _status: 'sent' }], hasMore: false });
  renderHook(() => useDMChat('chat', true));
  await waitFor(() => expect(markDirectRead).toHaveBeenCalledTimes(1));
  act(() => {
    for (const [tell] of jest.mocked(onServiceRecovered).mock.calls) tell();
  });
  await waitFor(() => expect(markDirectRead).toHaveBeenCalledTimes(2));
});
