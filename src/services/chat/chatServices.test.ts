/*
 * Checks the chat services against a mocked `apiClient`: each test sets what the service answers,
 * then looks at the result or at the recorded request. `reply` and `message` build the answers and
 * the chat records. The mocks are reset before each test, but the state inside modules is not,
 * such as the web search setting, the registered celebration listeners and the outcome of the
 * probe. A new test that touches these has to reckon with what earlier ones left.
 */
import type { ChatMessageRecord } from '@/domain/chat/chatMessage';
import { flushPersisted } from '@/platform/persistStorage';
import { apiClient } from '@/services/http/apiClient';
import { useChatWebSearchStore } from '@/store/chat/chatWebSearch';
import { celebrateIfNeeded, onCelebration } from './celebrations';
import { isChatContractSupported, probeChatContract } from './chatContract';
import { checkForNewMessages, clearChatHistory, getChatHistory, loadAllChatHistory } from './chatHistoryApi';
import { buildStreamedTurnRequest } from './chatTurnRequest';
import {
  createConversation,
  deleteConversation,
  generateConversationTitle,
  getOrCreateOfficialDM,
  listConversations,
  searchConversations,
} from './conversationApi';
import { buildHistoryContextBlock } from './historyContext';
import { sendMessage } from './sendMessage';

// Jest lifts this call above the imports, so the services load with the mock. It has no `patch`,
// which a test of `updateConversationTitle` would have to add.
jest.mock('@/services/http/apiClient', () => ({
  apiClient: { get: jest.fn(), post: jest.fn(), delete: jest.fn() },
}));

const { get, post, delete: remove } = jest.mocked(apiClient);
const reply = (fields: object, success = true) => ({ data: { success, ...fields } }) as never;
/**
 * Months count from 0, so this is 10 May, at the given minute past 07:00 UTC.
 */
const message = (id: string, minute: number): ChatMessageRecord => ({
  id,
  content: id,
  isUser: true,
  timestamp: new Date(Date.UTC(2024, 4, 10, 7, minute)),
});

beforeEach(() => {
  // A reset also drops queued `Once` answers, which a mere clear would leave for the next test.
  for (const method of [get, post, remove]) method.mockReset();
  jest.spyOn(console, 'log').mockImplementation(() => undefined);
});
afterAll(flushPersisted);

test('a turn says what is set, and the history in both orders', async () => {
  post.mockResolvedValue(reply({ response: 'Hi', aiReaction: {} }));
  const sent = async (...args: Parameters<typeof sendMessage>) => {
    await sendMessage(...args);
    // The body is the second argument of the latest `post`.
    return post.mock.lastCall?.[1] as Record<string, unknown>;
  };
  // Empty lists and false must leave no trace in the body, and `speech` belongs to the streamed
  // request alone. Comparing the keys also catches a field that is present but undefined.
  const options = { taskMentions: [], isModeEntry: false, images: [], speech: { voice: 'a', tone: 'b' } };
  expect(Object.keys(await sent('', undefined, [], undefined, options))).toEqual([
    'message',
    'timestamp',
    'sentAt',
    'userTimezone',
    'webSearch',
  ]);
  useChatWebSearchStore.getState().setEnabled(false);
  const mentions = { taskMentions: [{ id: 3, title: 'Tea' }] };
  // The newest comes first: A at 07:09, B at 07:08, C at 07:07. `contextHistory` must turn this
  // round to C, B, A, while the text block keeps the given order.
  const context = ['A', 'B', 'C'].map((id, place) => message(id, 9 - place));
  const request = await sent('Hi', undefined, context, 'temp-1', mentions, '8');
  expect(request).toMatchObject({
    conversationId: '8',
    clientMessageId: 'temp-1',
    taskMentions: [{ id: '3', title: 'Tea' }],
    webSearch: false,
    contextHistory: [{ parts: [{ text: 'C' }] }, { parts: [{ text: 'B' }] }, { parts: [{ text: 'A' }] }],
  });
  // Berlin is two hours ahead of UTC in May, so 07:09 becomes 09:09.
  expect(buildHistoryContextBlock(context, 'Europe/Berlin')?.split('\n')).toEqual([
    '<chat_history>',
    '{"role":"user","localTimestamp":"2024-05-10 09:09","timezone":"Europe/Berlin","content":"A"}',
    expect.stringContaining('"B"'),
    expect.stringContaining('"C"'),
    '</chat_history>',
  ]);

  // A batch of one merely repeats the message and is left out; a batch of two is sent.
  const batchMessages = [{ content: 'Hi', clientMessageId: 'temp-1', timestamp: '' }];
  const streamed = (batch: typeof batchMessages) =>
    buildStreamedTurnRequest({
      message: 'Hi',
      clientMessageId: 'temp-1',
      options: { ...options, batchMessages: batch },
    });
  expect(streamed(batchMessages)).toMatchObject({ speech: options.speech });
  expect(streamed(batchMessages)).not.toHaveProperty('batchMessages');
  expect(streamed([...batchMessages, ...batchMessages]).batchMessages).toHaveLength(2);
});

test('a reply has an id and a text, or the turn fails', async () => {
  // The empty text is replaced by the default for the action, and a reaction without an emoji is
  // dropped.
  post.mockResolvedValueOnce(reply({ response: '', action: { type: 'TASK_CREATED' }, aiReaction: {} }));
  const { message: answer, ...rest } = await sendMessage('Hi');
  expect(answer).toMatchObject({
    id: expect.stringMatching(/^ai-\d+-\w{9}$/),
    content: "I've created this task for you!",
  });
  // Without any served id, one made id serves as both.
  expect(answer.clientMessageId).toBe(answer.id);
  expect(rest).not.toHaveProperty('aiReaction');
  // With neither text nor action there is nothing to show, so the turn fails instead of giving an
  // empty message.
  post.mockResolvedValueOnce(reply({}));
  await expect(sendMessage('Hi')).rejects.toThrow('The server returned nothing. Please try again.');
  post.mockResolvedValueOnce(reply({ error: 'Not now' }, false));
  await expect(sendMessage('Hi')).rejects.toThrow('Chat API call failed: Not now');
});

// Each row holds a name, a call, the fields of the reply, and either the expected value or the
// text of the expected error.
test.each<[string, () => Promise<unknown>, object, unknown]>([
  ['no list', () => listConversations(), {}, { conversations: [], mainConversationId: null }],
  ['no title', () => generateConversationTitle('5'), { title: '' }, "Couldn't update. Please try again."],
  [
    'no official user',
    getOrCreateOfficialDM,
    { conversation: { id: '5' } },
    "Couldn't load. Please try again.",
  ],
  [
    'an unreadable search',
    () => searchConversations('tea'),
    { results: null, nextOffset: '20' },
    { results: [], titleMatches: [], hasMore: false, nextOffset: null },
  ],
])('conversations: %s', async (_name, ask, answer, expected) => {
  // The rows differ in their HTTP method, so both give the same answer.
  for (const method of [get, post]) method.mockResolvedValue(reply(answer));
  // Turning a failure into its text lets one expectation serve successes and failures alike.
  expect(await ask().catch((error: Error) => error.message)).toEqual(expected);
});

test('an id never leads a request elsewhere, and a refused deletion says why', async () => {
  remove.mockResolvedValue(reply({ error: 'This is your main chat' }, false));
  await expect(deleteConversation('../tasks/1')).rejects.toThrow('This is your main chat');
  await expect(deleteConversation('..')).rejects.toThrow();
  // The slashes are encoded, so the id stays one segment of the path. Encoding would leave `..` as
  // it is, hence the `-` in its place.
  expect(remove.mock.calls).toEqual([['/api/conversations/..%2Ftasks%2F1'], ['/api/conversations/-']]);
  post.mockResolvedValue(reply({ conversation: { id: '5' } }));
  await createConversation(undefined, undefined, { isTemporary: true });
  // Serialising shows what is really sent: `title` and `source` are undefined and vanish.
  expect(JSON.stringify(post.mock.lastCall?.[1])).toBe('{"isTemporary":true}');
});

test('the history comes in pages without the notes on tools', async () => {
  // The `function` row disappears in conversion, so two rows give one message, while `total` stays
  // at the 2 that the service named.
  const rows = [
    { id: 2, role: 'function' },
    { id: 1, role: 'user', parts: [{ text: 'Hi' }] },
  ];
  get.mockResolvedValueOnce(reply({ history: rows, hasMore: true, total: 2 }));
  const page = await getChatHistory(1, 20, { category: 'all', search: '' });
  expect(page).toMatchObject({ messages: [{ id: '1' }], hasMore: true, total: 2 });
  expect(JSON.stringify(get.mock.lastCall?.[1]?.params)).toBe('{"page":1,"pageSize":20}');

  get.mockResolvedValueOnce(reply({ history: rows, hasMore: true }));
  get.mockResolvedValueOnce(reply({ history: rows, hasMore: false }));
  const onProgress = jest.fn();
  // Both pages bring the same row, and it counts twice: the loader does not merge messages with
  // equal ids.
  expect((await loadAllChatHistory('8', onProgress)).totalLoaded).toBe(2);
  expect(onProgress.mock.calls).toEqual([
    [1, true],
    [2, false],
  ]);

  get.mockRejectedValueOnce(new Error('Network Error'));
  expect(await checkForNewMessages()).toMatchObject({ hasUpdates: false, count: 0 });
});

test('clearing the history is tried three times', async () => {
  jest.useFakeTimers();
  post.mockRejectedValue(new Error('Network Error'));
  // The expectation is attached before the clock moves, so the rejection has a handler when it
  // comes.
  const failing = expect(clearChatHistory('8')).rejects.toThrow('Network Error');
  // After 2999 ms there have been two attempts; the next millisecond brings the third and last, so
  // the waits add up to 3000 ms.
  await jest.advanceTimersByTimeAsync(2999);
  expect(post).toHaveBeenCalledTimes(2);
  await jest.advanceTimersByTimeAsync(1);
  await failing;
  expect(post).toHaveBeenCalledTimes(3);
  jest.useRealTimers();
});

test('a celebration waits until somebody shows it, and comes once', () => {
  const answer = { ...message('7', 0), clientMessageId: 'ai-7', metadata: { celebration: { kind: 'done' } } };
  // The first call answers that nothing was shown, so the celebration stays open; the second shows
  // it, and the third round no longer asks.
  const show = jest.fn().mockReturnValueOnce(false).mockReturnValue(true);
  // A listener that throws must not keep the next one from being asked.
  onCelebration(() => {
    throw new Error('Broken');
  });
  onCelebration(show);
  for (let time = 0; time < 3; time++) celebrateIfNeeded('8', answer);
  // The same message under another `id` is still known by its `clientMessageId`, so `show` stays
  // at two calls.
  celebrateIfNeeded('8', { ...answer, id: 'ai-7' });
  expect(show).toHaveBeenCalledTimes(2);
});

test('a failed probe is repeated, unless the service does not know the search', async () => {
  const refusal = (status: number) => ({ isAxiosError: true, response: { status } });
  for (const failure of [new Error('Network Error'), refusal(500), refusal(404)]) {
    get.mockRejectedValueOnce(failure);
  }
  // The network error and the 500 leave the question open, the 404 settles it, and so the fourth
  // and fifth probes send nothing.
  for (let time = 0; time < 5; time++) await probeChatContract();
  expect(get).toHaveBeenCalledTimes(3);
  expect(isChatContractSupported()).toBe(false);
});
