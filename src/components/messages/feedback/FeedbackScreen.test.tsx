import { act, fireEvent, screen } from '@testing-library/react-native';
import type { AxiosResponse } from 'axios';
import { router } from 'expo-router';
import { renderInApp } from '@/components/ui/testing';
import { apiClient } from '@/services/http/apiClient';
import { FeedbackScreen } from './FeedbackScreen';

jest.mock('expo-router', () => ({
  Stack: { Screen: () => null },
  useNavigation: () => ({ isFocused: () => true }),
  router: { canGoBack: () => true, back: jest.fn() },
}));
jest.mock('@/components/shell/NetworkProvider', () => ({
  useNetworkContext: () => ({ isConnected: true, connectionType: 'wifi' }),
}));

const reply = (success: boolean) => ({ data: { success } }) as AxiosResponse;

test('nobody is thanked for a report that was refused, and it stays to be sent again', async () => {
  const post = jest.spyOn(apiClient, 'post').mockResolvedValueOnce(reply(false));
  await renderInApp(<FeedbackScreen messageId="reply" messageContent="Hello" />);
  fireEvent.press(screen.getByText('Bug Report'));
  fireEvent.changeText(screen.getByPlaceholderText(/Describe/), 'It is slow');
  await act(async () => fireEvent.press(screen.getByText('Submit')));
  expect(router.back).not.toHaveBeenCalled();
  screen.getByDisplayValue('It is slow');

  post.mockResolvedValueOnce(reply(true));
  await act(async () => fireEvent.press(screen.getByText('Submit')));
  expect(post.mock.lastCall?.[1]).toMatchObject({
    messageId: 'reply',
    messageContent: 'Hello',
    category: 'bug',
    description: 'It is slow',
  });
  expect(router.back).toHaveBeenCalledTimes(1);
});

test('a report whose answer was lost is known again, also after another one was sent', async () => {
  const post = jest.spyOn(apiClient, 'post').mockRejectedValueOnce(new Error('Network Error'));
  post.mockClear().mockResolvedValue(reply(true));
  for (const messageId of ['first', 'second', 'first']) {
    const { unmount } = await renderInApp(<FeedbackScreen messageId={messageId} messageContent="Hello" />);
    fireEvent.press(screen.getByText('Bug Report'));
    await act(async () => fireEvent.press(screen.getByText('Submit')));
    unmount();
  }
  const [first, second, again] = post.mock.calls;
  expect(again).toEqual(first);
  expect(second).not.toEqual(first);
});
