import type { MessageFeedback, MessageFeedbackInput } from '@/domain/chat/chatMetadata';
import { flushPersisted } from '@/platform/persistStorage';
import { apiClient } from '@/services/http/apiClient';
import { websocketService } from '@/services/socket/websocketService';
import { useChatStore } from '@/store/chat/chat';
import { requestQueue } from '@/sync/requestQueue';
import { followChatUpdates } from './chatUpdates';
import { messageFeedbackWrite, submitMessageFeedback } from './messageFeedback';
import { hasPendingFeedback } from './pendingFeedback';

const reply = { id: 'r1', clientMessageId: 'ai-1', content: 'Hi', isUser: false, timestamp: new Date(0) };
const old: MessageFeedback = { rating: 'up' };
const down = (more: Partial<MessageFeedbackInput> = {}): MessageFeedbackInput => ({
  rating: 'down',
  reasons: [],
  ...more,
});
const feedback = () => useChatStore.getState().getConversationCache('c').messages[0]?.metadata?.feedback;
const queued = () => requestQueue.getSnapshot().map(({ payload }) => payload);

beforeEach(async () => {
  await requestQueue.clearAll();
  useChatStore.setState(useChatStore.getInitialState(), true);
  useChatStore.getState().syncWithServer([{ ...reply, metadata: { feedback: old } }], false, 'c');
});
afterAll(flushPersisted);

test('the last rating counts, in its short form', () => {
  submitMessageFeedback('c', 'r1', { rating: 'up', reasons: ['helpful'] });
  const reasons = Array.from({ length: 12 }, (_, at) => `reason ${at}`);
  submitMessageFeedback('c', 'r1', down({ reasons, comment: ` ${'x'.repeat(1999)}😀` }));
  const sent = { rating: 'down', reasons: reasons.slice(0, 10), comment: 'x'.repeat(1999) };
  expect(feedback()).toEqual({ ...sent, updatedAt: expect.any(String) });
  expect(queued()).toEqual([{ messageId: 'r1', ...sent }]);
  submitMessageFeedback('c', 'r1', null);
  expect(feedback()).toBeUndefined();
  expect(queued()).toEqual([{ messageId: 'r1', rating: null }]);
  submitMessageFeedback(null, 'r2', down());
  expect(queued()).toHaveLength(1);
  expect([hasPendingFeedback('', null, 'r1'), hasPendingFeedback('', null)]).toEqual([true, false]);
});

test('a rating reaches the service whole, and one for a message that is gone is not sent again', async () => {
  const put = jest.spyOn(apiClient, 'put').mockResolvedValue({} as never);
  const options = { headers: {}, signal: undefined };
  const rating = { rating: 'down', reasons: ['too_long'], comment: 'Shorter' } as const;
  await messageFeedbackWrite.send(
    { messageId: 'a/1', ...rating, reasons: [...rating.reasons] },
    options as never,
  );
  expect(put).toHaveBeenCalledWith('/api/ai/chat/messages/a%2F1/feedback', rating, options);
  expect(messageFeedbackWrite.alreadyDone).toContain(404);
});

test('until the service has it, a rating stands over the one that the service knows', async () => {
  let push: Parameters<typeof websocketService.onChatUpdate>[0] = () => {};
  jest.spyOn(websocketService, 'onChatUpdate').mockImplementation((listener) => {
    push = listener;
    return () => {};
  });
  followChatUpdates();
  const hearOld = async () => {
    useChatStore
      .getState()
      .syncWithServer([{ ...reply, metadata: { feedback: old, note: 'new' } }], false, 'c');
    const news = {
      event: 'message_updated',
      conversationId: 'c',
      messageId: 'r1',
      clientMessageId: 'ai-1',
    } as const;
    push({ payload: { ...news, metadataPatch: { feedback: old, planModeComplete: true } } });
    await flushPersisted();
  };
  submitMessageFeedback('c', 'ai-1', down());
  await hearOld();
  expect(useChatStore.getState().getConversationCache('c').messages[0]?.metadata).toMatchObject({
    feedback: { rating: 'down' },
    note: 'new',
    planModeComplete: true,
  });
  await requestQueue.clearAll();
  await hearOld();
  expect(feedback()).toEqual(old);
});
