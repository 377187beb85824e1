/*
 * Plays whole chat turns from the sender through outbox, queue, live stream and plain requests to
 * the stores, with socket, HTTP client, speech and clock under the tests' control. A test sends
 * text, lets time pass until the hold ends and finds the started turn in `streams`; its `tell`
 * plays the service's events, while `post` gives the answers to plain requests. The outcome is
 * read from the chat store with `held` and `texts`, newest message first. Stores and queue outlive
 * a test, so each one starts from reset stores and ends with a wipe.
 */
import { AppState } from 'react-native';
import type { ChatMessageRecord } from '@/domain/chat/chatMessage';
import type { ChatMessageRuntime } from '@/domain/chat/chatMessageRuntime';
import type { ChatTurnRequest } from '@/domain/chat/chatTurn';
import type { ChatStreamEvent, VoiceSpeechSegment } from '@/domain/socket/protocol';
import { i18n } from '@/i18n';
import { flushPersisted } from '@/platform/persistStorage';
import { wipeLocalData } from '@/services/auth/wipeLocalData';
import { apiClient } from '@/services/http/apiClient';
import { websocketService } from '@/services/socket/websocketService';
import * as speech from '@/services/voice/speech';
import { useAuthStore } from '@/store/account/auth';
import { useChatStore } from '@/store/chat/chat';
import { useChatTypingStore } from '@/store/chat/chatTyping';
import { useConversationStore } from '@/store/chat/conversations';
import { discardConversation } from '@/store/chat/discardConversation';
import { useVoiceChatStore } from '@/store/voice/voiceChat';
import { requestQueue } from '@/sync/requestQueue';
import { syncIncremental } from '@/sync/syncEngine';
import { createChatSender } from './chatSender';
import { deleteMessage } from './deleteMessage';
import { rewriteTurn } from './turnRewrite';

jest.mock('@/services/voice/speech', () => ({
  getSpeechPreferences: () => ({ voice: 'marin', tone: 'warm' }),
  speakReply: jest.fn(),
  beginStreamingSpeech: jest.fn(),
  beginServerSpeech: jest.fn(),
}));
jest.mock('@/sync/syncEngine', () => ({ syncIncremental: jest.fn(async () => ({ success: true })) }));
jest.mock('@/services/http/apiClient', () => ({
  apiClient: { post: jest.fn(), get: jest.fn(), delete: jest.fn() },
}));

const post = jest.mocked(apiClient.post);
const showError = jest.fn();
let runtime: ChatMessageRuntime;
/** The turns that were streamed, each with the way back to the app. */
let streams: { request: ChatTurnRequest; tell: (event: ChatStreamEvent) => void }[];
/**
 * Read at each wait for a connection, so a test can change it between two turns.
 */
let isConnected: boolean;

const chat = () => useChatStore.getState();
const held = (id = 'c') => chat().getConversationCache(id).messages;
/**
 * A missing text or status leaves no gap: a picture under way reads 'sending', a finished reply
 * just its text.
 */
const texts = (id?: string) => held(id).map(({ content, _status }) => [content, _status].join(' ').trim());
/**
 * The sender asks for the runtime anew at each use, so assigning `runtime` in a test is like the
 * user opening another conversation.
 */
const sender = createChatSender(() => runtime);
const send = (text: string, options = {}) => sender.handleSendStreamingMessage(text, options);
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);
const complete = (response: string, more = {}): ChatStreamEvent => ({
  type: 'complete',
  response,
  aiMessageId: `id of ${response}`,
  aiClientMessageId: `ai-${response}`,
  ...more,
});
const answer = (response: string) => ({ data: { success: true, ...complete(response) } }) as never;
const refusal = (status: number, data: object) =>
  Object.assign(new Error(`status ${status}`), { isAxiosError: true, response: { status, data } });
const offline = () => Object.assign(new Error('Network Error'), { isAxiosError: true });
const turnsSent = () => post.mock.calls.filter(([path]) => path === '/api/ai/chat').map(([, body]) => body);
const setAppState = (state: string) => {
  // Set before the listeners hear of it, so that one that looks at `currentState` finds the new
  // state. `remove` does nothing in these tests, so listeners that were given up are called as
  // well.
  (AppState as { currentState: string }).currentState = state;
  for (const [, tell] of jest.mocked(AppState.addEventListener).mock.calls) tell(state as never);
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => undefined);
  jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove: () => undefined });
  (AppState as { currentState: string }).currentState = 'active';
  post.mockReset();
  showError.mockReset();
  streams = [];
  isConnected = true;
  jest.spyOn(websocketService, 'ensureConnected').mockImplementation(() => undefined);
  jest.spyOn(websocketService, 'waitForConnection').mockImplementation(async () => isConnected);
  // Accepts the turn and says nothing more: it stays open, and holds up the conversation's next
  // one, until the test tells an ending event or the time runs out.
  jest.spyOn(websocketService, 'sendStreamingChat').mockImplementation(async (request, tell) => {
    streams.push({ request: request as ChatTurnRequest, tell });
    return { success: true };
  });
  useAuthStore.setState({ user: { id: 1, nickname: 'Ada' } as never });
  useConversationStore.getState().clearAllData();
  useChatStore.setState(useChatStore.getInitialState(), true);
  runtime = {
    conversationId: 'c',
    isMainConversation: true,
    user: null,
    dayStartMinute: 0,
    locale: 'en',
    t: i18n.t,
    showError,
    onActionComplete: jest.fn(),
    onUserActivity: jest.fn(),
    onMessageSent: jest.fn(),
    onAIResponseReceived: jest.fn(),
  };
});
afterEach(async () => {
  // Empties the outbox and the queue and settles what still waits; a turn left open would
  // otherwise hold up the next test's messages in conversation 'c'.
  await wipeLocalData();
  jest.useRealTimers();
});
afterAll(flushPersisted);

test('several messages are one turn, whose reply grows until it is whole', async () => {
  send('a');
  send('b');
  send('', { messageKind: 'image', images: [{ url: 'https://pictures/1' }] });
  expect(texts()).toEqual(['sending', 'b sending', 'a sending']);
  await pass(1000);
  const [{ request, tell }] = streams as [(typeof streams)[0]];
  // The newest message is now the reply under way, so `slice(1)` leaves the user's: `ids[0]` is
  // the picture's and `ids[2]` that of 'a'. The turn goes by the id of its last message.
  const ids = held()
    .slice(1)
    .map(({ id }) => id);
  expect(request).toMatchObject({
    message: expect.stringMatching(/^\[The user sent 3 messages.*\n1\. a\n2\. b\n3\. \[1 image attached\]$/),
    clientMessageId: ids[0],
    batchMessages: [{ content: 'a', clientMessageId: ids[2] }, {}, { messageKind: 'image' }],
  });
  expect(request).not.toHaveProperty('messageKind');
  // What is asked now is no history yet.
  expect(request).not.toHaveProperty('contextHistory');

  tell({ type: 'status', toolName: 'queryTasks', stage: 'tool_start', statusKey: 'thinking_read' });
  tell({ type: 'chunk', accumulated: 'Hello there' });
  // The text is let out bit by bit: with no time gone by since the chunk, two of its eleven
  // characters show.
  expect(held()[0]).toMatchObject({
    content: 'He',
    metadata: {
      liveProcess: {
        thinking: 'Okay, let me check that for you...',
        steps: [{ name: 'queryTasks', status: 'running' }],
      },
    },
  });
  // Closes 'Hello' as a message of its own, so 'And' begins another reply. The reaction belongs to
  // neither: it lands on the user's newest message, the picture, at index 2 in the end.
  tell({ type: 'intermediate_message', response: 'Hello', aiClientMessageId: 'ai-0' });
  tell({ type: 'chunk', accumulated: 'And' });
  tell({ type: 'reaction', emoji: '👍' });
  tell(complete('And bye', { action: { type: 'TASKS_QUERIED' } }));
  tell({ type: 'chunk', accumulated: 'late' });
  await pass(1000);
  expect(texts()).toEqual(['And bye', 'Hello', 'sent', 'b sent', 'a sent']);
  // A text keeps no trace of the picture beside it.
  expect(held().map(({ metadata }) => metadata?.messageKind)).toEqual([
    undefined,
    undefined,
    'image',
    undefined,
    undefined,
  ]);
  expect(held()[2]?.metadata?.aiReaction).toMatchObject({ emoji: '👍' });
  expect(runtime.onActionComplete).toHaveBeenCalledWith({ type: 'TASKS_QUERIED' });
  expect(runtime.onAIResponseReceived).toHaveBeenCalled();
});

// The third column has one entry per pull: `[undefined]` is one pull without a list of types,
// `[['tasks']]` one for tasks, `[]` none. A written change pulls without a list even though the
// action names habits.
test.each([
  ['HABIT_CREATED', true, [undefined]],
  ['TASKS_QUERIED', false, [['tasks']]],
  ['HABITS_QUERIED', false, []],
])('after %s (written: %s) these types are pulled: %j', async (type, hasSideEffects, pulled) => {
  jest.mocked(syncIncremental).mockClear();
  send('a');
  await pass(1000);
  // The step is of kind 'write' in each row, so the pulls differ by the action's type and
  // `hasSideEffects` alone.
  const process = { steps: [{ name: 'tool', kind: 'write', status: 'done' }], durationMs: 1, hasSideEffects };
  streams[0]?.tell(complete('Done', { action: { type }, process }));
  await pass(1000);
  expect(jest.mocked(syncIncremental).mock.calls.map(([types]) => types)).toEqual(pulled);
});

test('what was deleted while it waited is not sent, nor is anything of a chat that was left for good', async () => {
  send('a');
  send('b');
  const { id = '' } = held()[1] ?? {};
  jest.mocked(apiClient.delete).mockRejectedValue(offline());
  await deleteMessage('c', id);
  // The service may have it from an earlier try, and hears of it once it can be reached.
  expect(requestQueue.getSnapshot()).toMatchObject([
    { type: 'chat_message_delete', payload: { messageId: id } },
  ]);
  const conversationId = useConversationStore.getState().addTempConversation({ isTemporary: true });
  runtime = { ...runtime, conversationId };
  send('secret');
  // Comes before the hold has ended: neither the message nor the request that would create the
  // conversation on the service may go out.
  discardConversation(conversationId);
  await pass(1000);
  expect(streams.map(({ request }) => request.message)).toEqual(['b']);
  expect(post).not.toHaveBeenCalled();
});

describe('a turn that is not answered live', () => {
  const begin = async () => {
    for (const text of ['a', 'b']) send(text);
    await pass(1000);
  };
  const fail = async (event: object) => {
    await begin();
    // Half a reply is there when the error comes, so the tests also show that it doesn't remain
    // beside the messages.
    streams[0]?.tell({ type: 'chunk', accumulated: 'Half a' });
    streams[0]?.tell({ type: 'error', ...event });
    await pass(0);
  };
  const dropped = { code: 'SOCKET_DISCONNECTED' };

  test('goes out message by message without a connection, and when the service refuses the start', async () => {
    post.mockImplementation(async (_path, body) => answer(`re ${(body as ChatTurnRequest).message}`));
    isConnected = false;
    await begin();
    expect(texts()).toEqual(['re b', 're a', 'b sent', 'a sent']);
    isConnected = true;
    jest.mocked(websocketService.sendStreamingChat).mockResolvedValueOnce({ success: false });
    send('c', { images: [{ url: 'https://pictures/1' }] });
    send('d');
    await pass(1000);
    expect(texts().slice(0, 4)).toEqual(['re d', 're c', 'd sent', 'c sent']);
    // The four requests are those of 'a', 'b', 'c' and 'd'; the picture goes with 'c' alone.
    const pictures = turnsSent().map((body) => (body as ChatTurnRequest).images?.length);
    expect(pictures).toEqual([undefined, undefined, 1, undefined]);
  });

  test('fails with the reason of the service, and is sent again alone', async () => {
    await fail({ error: 'Too much' });
    expect(texts()).toEqual(['b failed', 'a failed']);
    expect(showError).toHaveBeenCalledWith('Too much');
    // The newest is 'b'. Sent again, it keeps its id as `clientMessageId`, and it isn't held for
    // others, so `pass(0)` is enough to start its turn.
    const [{ id } = { id: '' }] = held();
    sender.handleRetryStreamingMessage(id, 'b');
    await pass(0);
    expect(streams[1]?.request).toMatchObject({ message: 'b', clientMessageId: id });
    streams[1]?.tell(complete('B'));
    expect(texts()).toEqual(['B', 'b sent', 'a failed']);
  });

  test('takes along what belongs to it when it is sent again', async () => {
    const quotedMessage = { messageId: '1', text: 'Which one?', isUser: false };
    const picture = { url: 'https://pictures/1' };
    const taskMentions = [{ id: 1, title: 'Taxes' }];
    const answeredMessageId = 'ai-1';
    send('@Taxes', {
      quotedMessage,
      answeredMessageId,
      taskMentions,
      images: [picture, { url: 'file:///cache/2' }],
    });
    await pass(0);
    streams[0]?.tell({ type: 'error', error: 'Too much' });
    // An hour, so that a timestamp taken at the moment of the retry would differ from the first
    // one.
    await pass(3_600_000);
    sender.handleRetryStreamingMessage(held()[0]?.id ?? '', '@Taxes');
    await pass(0);
    // The second picture has a file address, not one of the web, so the retry leaves it out.
    expect(streams[1]?.request).toMatchObject({ quotedMessage, answeredMessageId, images: [picture] });
    expect(streams[1]?.request.taskMentions).toEqual(streams[0]?.request.taskMentions);
    // "In 10 minutes" counts from when it was written.
    expect(streams[1]?.request.timestamp).toBe(streams[0]?.request.timestamp);
  });

  test('is finished by its last message once the app is in front, with one more try', async () => {
    post.mockRejectedValueOnce(offline()).mockResolvedValueOnce(answer('whole'));
    // In the background the outbox doesn't hold messages, but both sends come before the queue
    // starts to empty it, so 'a' and 'b' still share a turn.
    setAppState('background');
    await fail(dropped);
    await pass(60_000);
    expect(turnsSent()).toEqual([]);
    expect(useChatTypingStore.getState().typing).toEqual({ c: true });
    setAppState('active');
    await pass(2000);
    // Asks by 'b', the last message, with its id and without the batch; 'a' counts as sent along
    // with it. The first try finds no network, the second brings the reply.
    expect(turnsSent()).toMatchObject([{ message: 'b' }, { message: 'b', clientMessageId: held()[1]?.id }]);
    expect(turnsSent()[1]).not.toHaveProperty('batchMessages');
    expect(texts()).toEqual(['whole', 'b sent', 'a sent']);
    expect(useChatTypingStore.getState().typing).toEqual({});
  });

  // Each row gives the live error, the answers to the plain requests that follow and the state in
  // which both messages end. A request that the service is still working on counts as sent though
  // no reply is there; another conflict fails at once, and a lost network after the second try.
  test.each<[string, object, unknown[], string]>([
    ['the service is still at it', dropped, [refusal(409, { error: 'DUPLICATE_REQUEST_IN_FLIGHT' })], 'sent'],
    ['another conflict', dropped, [refusal(409, { error: 'Locked' })], 'failed'],
    [
      'two failures of the network',
      { code: 'DUPLICATE_REQUEST_IN_FLIGHT' },
      [offline(), offline()],
      'failed',
    ],
  ])('ends when a plain request meets %s', async (_name, event, failures, status) => {
    for (const failure of failures) post.mockRejectedValueOnce(failure);
    await fail(event);
    await pass(5000);
    expect(turnsSent()).toHaveLength(failures.length);
    expect(texts()).toEqual([`b ${status}`, `a ${status}`]);
    // The conversation goes on.
    send('c');
    await pass(1000);
    expect(streams).toHaveLength(2);
  });

  test('is asked for in a call until it can be spoken', async () => {
    useVoiceChatStore.getState().setEnabled(true);
    const isUnderWay = refusal(409, { error: 'DUPLICATE_REQUEST_IN_FLIGHT' });
    // Outside a call the first such conflict ends the turn, as in the table above. In a call it
    // asks on, here three times in vain and a fourth time with success, within six seconds.
    for (let times = 0; times < 3; times++) post.mockRejectedValueOnce(isUnderWay);
    post.mockResolvedValueOnce(answer('whole'));
    await fail(dropped);
    await pass(6000);
    expect(jest.mocked(speech.speakReply).mock.calls).toEqual([['whole']]);
    expect(texts()).toEqual(['whole', 'b sent', 'a sent']);
  });

  test('is given up by the live connection after three minutes', async () => {
    post.mockResolvedValueOnce(answer('whole'));
    await begin();
    // The stream has said nothing since it began, so after 180 seconds a plain request takes over;
    // the live answer that comes afterwards must not add a second reply.
    await pass(180_000);
    streams[0]?.tell(complete('late'));
    expect(texts()).toEqual(['whole', 'b sent', 'a sent']);
  });
});

test('in a voice chat a reply is spoken once: by the app, by the service or as a whole', async () => {
  const said: string[] = [];
  const say = (who: string) => (text: string) => void said.push(`${who}: ${text}`);
  const silent = () => undefined;
  jest.mocked(speech.speakReply).mockImplementation(say('whole'));
  jest
    .mocked(speech.beginStreamingSpeech)
    .mockReturnValue({ push: say('app'), finish: say('app ends'), abort: silent });
  jest
    .mocked(speech.beginServerSpeech)
    .mockReturnValue({ handle: ({ text }) => say('service')(text), abort: silent });
  useVoiceChatStore.getState().setEnabled(true);
  const listeners = new Set<(segment: VoiceSpeechSegment) => void>();
  // Keeps the listeners in a set, so the test can play segments to them and see by its size
  // whether a turn has let go of its own.
  jest.spyOn(websocketService, 'onVoiceSpeech').mockImplementation((listener) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  });
  const turn = async () => {
    send('a', { voiceSessionId: 'v' });
    await pass(0);
    return streams.at(-1) as (typeof streams)[0];
  };

  const first = await turn();
  expect(first.request).toMatchObject({ voiceMode: true, speech: { voice: 'marin' } });
  // Without `serverSpeech` the app speaks the text itself: the chunk's piece at once and, on
  // `complete`, the whole text to finish with.
  first.tell({ type: 'chunk', content: 'Hi.', accumulated: 'Hi.' });
  first.tell(complete('Hi. You'));
  await pass(0);
  expect(listeners.size).toBe(0);

  const second = await turn();
  const clientMessageId = second.request.clientMessageId ?? '';
  second.tell({ type: 'chunk', content: 'Hm', accumulated: 'Hm', serverSpeech: true });
  for (const id of ['another', clientMessageId]) {
    for (const hear of listeners)
      hear({ clientMessageId: id, text: `for ${id}`, audioUrl: '', final: false });
  }
  // No segment was marked final, so the end of the listening has to come from a time limit, here
  // within 15 seconds.
  second.tell(complete('Hm', { serverSpeech: true }));
  // The last piece never comes.
  await pass(15_000);
  expect(listeners.size).toBe(0);

  post.mockResolvedValueOnce(answer('whole reply'));
  (await turn()).tell({ type: 'error', code: 'SOCKET_DISCONNECTED' });
  await pass(0);
  expect(said).toEqual([
    'app: Hi.',
    'app ends: Hi. You',
    `service: for ${clientMessageId}`,
    'whole: whole reply',
  ]);
  expect(listeners.size).toBe(0);
});

test('a new chat gets its service id once, and its first turn goes on without the screen that began it', async () => {
  const { addTempConversation } = useConversationStore.getState();
  const id = addTempConversation({ chatMode: 'plan', isTemporary: true });
  const conversation = { id: '8', title: null, isMain: false };
  // The one answer for creating the conversation; its id '8' takes the place of the temporary one,
  // under which the screen sends both messages.
  post.mockResolvedValueOnce({ data: { success: true, conversation } } as never);
  runtime = { ...runtime, conversationId: id, isMainConversation: false };
  send('a');
  await pass(1000);
  send('b');
  await pass(1000);
  // 'b' waits in the queue behind the open turn of 'a', however long ago it was written; a second
  // stream here would mean two turns at once.
  expect(streams).toHaveLength(1);
  // The screen now shows another conversation, so the turn of 'b' keeps the runtime it was sent
  // with; the new one's linked task must not get into its request.
  runtime = { ...runtime, conversationId: 'another', linkedTaskContext: { taskId: 5 } as never };
  streams[0]?.tell(complete('A', { generatedTitle: 'About a', conversationId: '8' }));
  await pass(1000);
  // The finished plan clears the conversation's `chatMode`, which was still 'plan' in this turn's
  // request.
  streams[1]?.tell(complete('B', { metadata: { planModeComplete: true }, conversationId: '8' }));
  expect(texts('8')).toEqual(['B', 'b sent', 'A', 'a sent']);
  expect(post.mock.calls).toEqual([
    ['/api/conversations', { isTemporary: true }, { headers: { 'x-request-id': id } }],
  ]);
  expect(streams[1]?.request).toMatchObject({ conversationId: '8', chatMode: 'plan' });
  expect(streams[1]?.request).not.toHaveProperty('linkedTaskContext');
  expect(useConversationStore.getState().conversations).toMatchObject([
    { id: '8', title: 'About a', chatMode: null },
  ]);
});

test('nothing of a user who has left is shown or sent under the next one', async () => {
  send('mine');
  await pass(1000);
  send('waiting');
  // The user goes first and the wipe follows: in between, the lost connection must neither start a
  // plain request nor show an error.
  useAuthStore.setState({ user: null });
  // The connection ends with the session, before the device is cleared.
  streams[0]?.tell({ type: 'error', code: 'SOCKET_DISCONNECTED' });
  await pass(0);
  await wipeLocalData();
  useAuthStore.setState({ user: { id: 2 } as never });
  // Longer than the three minutes after which a live turn is given up, so a leftover of the old
  // turn would show itself.
  await pass(200_000);
  expect(post).not.toHaveBeenCalled();
  expect(streams).toHaveLength(1);
  expect(held()).toEqual([]);
  expect(showError).not.toHaveBeenCalled();
  send('theirs');
  await pass(1000);
  expect(streams[1]?.request).toMatchObject({ message: 'theirs' });
});

describe('another answer', () => {
  // The reaction belongs to the old answers: an edit drops it, and a failed regeneration must
  // leave it in place.
  const question = (): ChatMessageRecord => ({
    id: '1',
    clientMessageId: 'temp-1',
    content: 'question',
    isUser: true,
    timestamp: new Date(0),
    metadata: { aiReaction: { emoji: '👍', createdAt: '' } },
  });
  // The id is also the time in milliseconds, which puts 2 before 3 and both after the question at
  // 0.
  const reply = (id: string): ChatMessageRecord => ({
    id,
    clientMessageId: `ai-${id}`,
    content: `reply ${id}`,
    isUser: false,
    timestamp: new Date(Number(id)),
  });
  const before = ['reply 3', 'reply 2', 'question'];
  beforeEach(() => {
    for (const message of [question(), reply('2'), reply('3')]) chat().addMessageToConversation('c', message);
  });

  test('takes the place of the old ones', async () => {
    // Trimmed, the text is the old one, so there is nothing to ask and no promise.
    expect(rewriteTurn(runtime, 'edit', ' question ')).toBeUndefined();
    void rewriteTurn(runtime, 'edit', 'other question');
    expect(texts()).toEqual(['other question']);
    expect(held()[0]?.metadata).toEqual({});
    await pass(0);
    const [stream] = streams;
    expect(stream?.request).toMatchObject({
      message: 'other question',
      rewrite: { mode: 'edit', targetMessageId: 'temp-1' },
    });
    // A look at the history had brought one back.
    chat().addMessageToConversation('c', reply('2'));
    // The other one came late, and answers an earlier message.
    const rewrite = { mode: 'edit', userClientMessageId: 'temp-1', removedMessageIds: ['2'] };
    // The service has the last word on what was removed: it names '2', so that goes again, while
    // reply 3, taken away here at the start, comes back. The question takes its wording from the
    // event as well.
    stream?.tell({ type: 'turn_rewrite', ...rewrite, content: 'Other question' });
    stream?.tell(complete('better'));
    expect(texts()).toEqual(['better', 'reply 3', 'Other question']);
  });

  // Each row gives the error, the messages left and a part of what the user is told. After the
  // unknown code the old replies stay away and the user hears something general; the other three
  // bring the replies back.
  test.each<[string, object, string[], string]>([
    ['a refusal', { code: 'TURN_HAS_SIDE_EFFECTS' }, before, 'changed your data'],
    ['a failure without a code', { error: 'Not now' }, before, 'Not now'],
    ['an unknown code', { code: 'BUSY', error: 'x' }, ['question'], "Couldn't regenerate"],
    ['a lost connection', { code: 'SOCKET_DISCONNECTED' }, before, 'Connection dropped'],
  ])('does not come after %s', async (_name, event, expected, told) => {
    void rewriteTurn(runtime, 'regenerate');
    await pass(0);
    streams[0]?.tell({ type: 'error', ...event });
    expect(texts()).toEqual(expected);
    expect(showError).toHaveBeenCalledWith(expect.stringContaining(told));
    // Identity picks the rows that share the `before` array; there the question must be as it was,
    // its reaction included.
    if (expected === before) expect(held()[2]).toEqual(question());
  });

  test('leaves only what the service still has when the connection broke off meanwhile', async () => {
    const served = {
      id: '3',
      role: 'model',
      parts: [{ text: 'reply 3' }],
      timestamp: new Date(3).toISOString(),
    };
    jest.mocked(apiClient.get).mockResolvedValue({ data: { success: true, history: [served] } } as never);
    void rewriteTurn(runtime, 'regenerate');
    await pass(0);
    streams[0]?.tell({ type: 'error', code: 'SOCKET_DISCONNECTED' });
    // Time for a look at the history after the loss: reply 2, restored at first, goes because the
    // service no longer lists it. The question stays although the history lacks it too.
    await pass(3000);
    expect(texts()).toEqual(['reply 3', 'question']);
  });

  test('is asked for by a plain request without a connection', async () => {
    isConnected = false;
    post
      .mockRejectedValueOnce(refusal(409, { code: 'TURN_NOT_LATEST' }))
      .mockResolvedValueOnce(answer('new'));
    const refused = rewriteTurn(runtime, 'regenerate');
    // Comes while the refused request is under way: putting the old replies back must add to the
    // messages held now, not overwrite them, or the news would be lost.
    const news = { id: '9', content: 'news', isUser: false, timestamp: new Date(9) };
    chat().addMessageToConversation('c', news);
    await refused;
    expect(texts()).toEqual(['news', ...before]);
    // Brings back the three messages of the beginning, from which the second try, the one that is
    // answered, starts.
    chat().deleteMessageInConversation('c', '9');
    await rewriteTurn(runtime, 'regenerate');
    expect(texts()).toEqual(['new', 'question']);
  });
});
