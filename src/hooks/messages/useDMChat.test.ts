import { act, renderHook, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import type { DMMessage } from '@/domain/messages/directMessage';
import { getDirectHistory, markDirectRead } from '@/services/messages/directMessageApi';
import { onServiceRecovered } from '@/services/reachability';
import { useDirectMessages } from '@/store/messages/directMessages';
import { useDMChat } from './useDMChat';

jest.mock('@/services/messages/directMessageApi');
jest.mock('@/services/reachability', () => ({ onServiceRecovered: jest.fn(() => () => {}) }));

const message = (id: string, conversationId: string, isUser: boolean): DMMessage => ({
  id,
  conversationId,
  content: id,
  isUser,
  timestamp: new Date('2026-01-01T09:00:00Z'),
  _status: 'sent',
});

beforeEach(() => {
  AppState.currentState = 'active';
  jest.mocked(markDirectRead).mockClear();
  jest
    .mocked(getDirectHistory)
    .mockResolvedValue({ messages: [message('hello', 'bob', false)], hasMore: false });
});

test('the service hears that a message was read also when it was away at first', async () => {
  renderHook(() => useDMChat('bob', true));
  await waitFor(() => expect(markDirectRead).toHaveBeenCalledTimes(1));
  act(() => {
    for (const [tell] of jest.mocked(onServiceRecovered).mock.calls) tell();
  });
  await waitFor(() => expect(markDirectRead).toHaveBeenCalledTimes(2));
});

test('a conversation shows only what was written in it, and counts as read once it is in front', async () => {
  useDirectMessages.setState({ refused: [message('to bob', 'bob', true), message('to eve', 'eve', true)] });
  const { result, rerender } = renderHook((isInFront: boolean) => useDMChat('bob', isInFront), {
    initialProps: false,
  });
  await act(async () => {});
  expect(result.current.messages.map(({ id }) => id).sort()).toEqual(['hello', 'to bob']);
  expect(markDirectRead).not.toHaveBeenCalled();
  rerender(true);
  expect(jest.mocked(markDirectRead).mock.calls).toEqual([['bob']]);
});
