import { AxiosError, type AxiosResponse } from 'axios';
import type { AppUser } from '@/domain/account/appUser';
import type { DMMessage } from '@/domain/messages/directMessage';
import { getDirectHistory, postDirectMessage, readMessage } from '@/services/messages/directMessageApi';
import { useAuthStore } from '@/store/account/auth';
import { useDirectMessages } from '@/store/messages/directMessages';
import { queuedWrites } from '@/sync/queuedWrites';
import { sendQueuedWith } from '@/sync/writeHandlers';
import {
  closeConversation,
  loadNewestMessages,
  openConversation,
  removeRefusedMessage,
  retryDirectMessage,
  sendDirectMessage,
  takeInDirectMessage,
} from './directMessages';

jest.mock('@/services/messages/directMessageApi');
const post = jest.mocked(postDirectMessage);
const refusal = (status: number) =>
  new AxiosError('No', 'ERR_BAD_REQUEST', undefined, undefined, { status } as AxiosResponse);

beforeEach(() => {
  post.mockReset();
  useAuthStore.setState({ user: { id: 'ann' } as AppUser });
  openConversation('chat');
});

test('a message that the service refuses stays with its pictures, and goes out again under its name', async () => {
  post.mockRejectedValueOnce(refusal(403));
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

test('a message that the service fails to take again and again is given up, not lost', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
  sendQueuedWith(queuedWrites);
  post.mockRejectedValue(refusal(500));
  void sendDirectMessage('chat', 'Hello').catch(() => undefined);
  await jest.advanceTimersByTimeAsync(180_000);
  const { refused, waiting } = useDirectMessages.getState();
  expect([refused, waiting]).toMatchObject([[{ content: 'Hello', _status: 'failed' }], []]);
  jest.useRealTimers();

  // What the service refuses itself is gone once the user has left the conversation.
  post.mockRejectedValue(refusal(403));
  await sendDirectMessage('chat', 'Are you there?');
  closeConversation('chat');
  expect(useDirectMessages.getState().refused).toEqual(refused);
  removeRefusedMessage(refused[0]?.id ?? '');
  expect(useDirectMessages.getState().refused).toEqual([]);
});

test('what comes while the history is on its way stands there too', async () => {
  const message = (id: string, minute: number): DMMessage => ({
    id,
    conversationId: 'chat',
    content: id,
    isUser: false,
    timestamp: new Date(Date.UTC(2030, 0, 1, 9, minute)),
    _status: 'sent',
  });
  let answer = (_: Awaited<ReturnType<typeof getDirectHistory>>) => {};
  jest.mocked(getDirectHistory).mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  jest.mocked(readMessage).mockReturnValueOnce(message('news', 2));
  const load = loadNewestMessages('chat');
  takeInDirectMessage({ payload: { conversationId: 'chat', message: {} as never } });
  answer({ messages: [message('old', 1)], hasMore: false });
  await load;
  const { messages = [] } = useDirectMessages.getState().histories.chat ?? {};
  expect(messages.slice(0, 2).map(({ id }) => id)).toEqual(['news', 'old']);
});
