import { AxiosError, type AxiosResponse } from 'axios';
import type { AppUser } from '@/domain/account/appUser';
import { postDirectMessage } from '@/services/messages/directMessageApi';
import { useAuthStore } from '@/store/account/auth';
import { useDirectMessages } from '@/store/messages/directMessages';
import { openConversation, retryDirectMessage, sendDirectMessage } from './directMessages';

jest.mock('@/services/messages/directMessageApi');
const post = jest.mocked(postDirectMessage);

test('a message that the service refuses stays with its pictures, and goes out again under its name', async () => {
  useAuthStore.setState({ user: { id: 'ann' } as AppUser });
  openConversation('chat');
  const response = { status: 403 } as AxiosResponse;
  post.mockRejectedValueOnce(new AxiosError('No', 'ERR_BAD_REQUEST', undefined, undefined, response));
  const images = [{ url: 'cat.png' }];
  await sendDirectMessage('chat', 'Look', images);
  const { refused } = useDirectMessages.getState();
  expect(refused).toMatchObject([{ content: 'Look', images, _status: 'failed', _canRetry: true }]);

  post.mockResolvedValueOnce({});
  await retryDirectMessage(refused[0]?.id ?? '');
  expect(post.mock.calls[1]?.[0]).toEqual(post.mock.calls[0]?.[0]);
  const { refused: left, histories } = useDirectMessages.getState();
  expect(left).toEqual([]);
  expect(histories.chat?.messages).toMatchObject([{ id: refused[0]?.id, images, _status: 'sent' }]);
});
