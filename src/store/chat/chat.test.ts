import { type ChatMessageRecord, messageTime } from '@/domain/chat/chatMessage';
import { flushPersisted } from '@/platform/persistStorage';
import { appStorage } from '@/platform/storage';
import { applyAiReaction } from './aiReaction';
import { useChatStore } from './chat';
import { getChatDraft, useChatDraftStore } from './chatDrafts';
import { useConversationStore } from './conversations';
import { discardConversation, leaveConversation } from './discardConversation';

const store = () => useChatStore.getState();
const conversations = () => useConversationStore.getState();
const held = (id = 'c') => store().getConversationCache(id).messages;
const ids = (id?: string) => held(id).map((message) => message.id);
const at = (minute: number) => new Date(Date.UTC(2024, 4, 10, 10, minute));
const message = (id: string, minute = 0, fields: Partial<ChatMessageRecord> = {}): ChatMessageRecord => ({
  id,
  content: `text of ${id}`,
  isUser: false,
  timestamp: at(minute),
  ...fields,
});
const mine = (id: string, minute = 0, fields: Partial<ChatMessageRecord> = {}) =>
  message(id, minute, { isUser: true, ...fields });

beforeEach(() => {
  useChatStore.setState(useChatStore.getInitialState(), true);
  conversations().clearAllData();
  store().setCurrentConversationId('c');
});
afterAll(flushPersisted);

test('an answer that was on its way brings back no message that was deleted meanwhile, unless it was restored', () => {
  const answer = [message('gone-2', 2), message('gone-1', 1, { clientMessageId: 'ai-1' })];
  store().syncWithServer(answer);
  const taken = held();
  for (const id of ['gone-1', 'gone-2']) store().deleteMessageInConversation('c', id);
  store().syncWithServer([...answer, message('kept')]);
  store().addMessageToConversation('c', message('named by the service', 1, { clientMessageId: 'ai-1' }));
  expect(ids()).toEqual(['kept']);
  store().restoreMessages('c', taken.slice(0, 1));
  store().clearMessages();
  store().syncWithServer(answer);
  expect(ids()).toEqual(['gone-2']);
});

describe('a message that was sent', () => {
  const picture = { url: 'https://pictures/1' };
  beforeEach(() =>
    store().addOptimisticMessage(
      mine('temp-1', 5, { images: [picture], metadata: { taskMentions: [{ id: 1, title: 'Taxes' }] } }),
    ),
  );

  test('becomes one with the copy of the service, which leaves out much', () => {
    store().syncWithServer([mine('55', 6, { clientMessageId: 'temp-1', metadata: {} })]);
    expect(held()).toEqual([
      expect.objectContaining({
        id: '55',
        timestamp: at(6),
        images: [picture],
        metadata: { taskMentions: [{ id: 1, title: 'Taxes' }] },
        _status: 'sent',
      }),
    ]);
    // The send itself is still on its way, and both of its ends find the message.
    store().markMessageAsFailed('temp-1', 'No answer');
    store().syncWithServer([mine('55', 6, { clientMessageId: 'temp-1' })]);
    expect(held()[0]).toMatchObject({ _status: 'failed', _canRetry: true });
    store().replaceOptimisticMessage('temp-1', { content: 'sent' });
    expect(held()).toEqual([expect.objectContaining({ id: '55', _status: 'sent', content: 'sent' })]);
    expect(held()[0]).not.toHaveProperty('_error');
  });

  test('counts its retries until it is confirmed, and keeps its id', () => {
    store().markMessageAsFailed('temp-1', 'No answer');
    store().markMessageAsRetrying('temp-1');
    store().markMessageAsFailed('temp-1', 'No answer');
    expect(held()[0]).toMatchObject({ _retryCount: 1, _error: 'No answer', _canRetry: true });
    store().replaceOptimisticMessage('temp-1', { metadata: { chatMode: 'plan' } });
    expect(held()[0]).toMatchObject({
      id: 'temp-1',
      clientMessageId: 'temp-1',
      metadata: { chatMode: 'plan', taskMentions: [{ id: 1 }] },
    });
    const confirmed = held()[0];
    store().replaceOptimisticMessage('temp-1', { content: 'again' });
    expect(held()[0]).toBe(confirmed);
  });

  test('stays failed when the service has it and could not answer', () => {
    store().markMessageAsFailed('temp-1', 'No answer');
    store().updateMessageInConversation('c', 'temp-1', { _isUnanswered: true });
    const copy = mine('55', 6, { clientMessageId: 'temp-1' });
    store().syncWithServer([copy]);
    expect(held()).toEqual([expect.objectContaining({ id: '55', _status: 'failed' })]);
    store().markMessageAsRetrying('temp-1');
    store().syncWithServer([copy]);
    expect(held()[0]).toMatchObject({ _status: 'sent' });
  });

  test('failed here, is sent once the service shows its reply, with what went along with it', () => {
    const reply = message('9', 9, { clientMessageId: 'ai-9' });
    const names = ['temp-0', 'temp-1', 'temp-2', 'temp-3'];
    for (const name of ['temp-0', 'temp-2', 'temp-3']) store().addOptimisticMessage(mine(name, 5));
    const copies = names.map((name, place) => mine(`${place}`, place, { clientMessageId: name }));
    store().syncWithServer(copies);
    for (const name of names) store().markMessageAsFailed(name, 'No answer');
    // The service had said that it could not answer this one.
    store().updateMessageInConversation('c', '1', { _isUnanswered: true });
    store().syncWithServer([message('notice', 8)]);
    expect(held().filter(({ _status }) => _status === 'sent')).toEqual([]);
    store().deleteMessageInConversation('c', 'notice');
    store().syncWithServer([reply]);
    expect(held().map(({ id, _status }) => [id, _status])).toEqual([
      ['9', undefined],
      ['3', 'sent'],
      ['2', 'sent'],
      ['1', 'failed'],
      ['0', 'failed'],
    ]);
  });

  test('failed without the service having it, is sent once its copy comes', () => {
    store().markMessageAsFailed('temp-1', 'No answer');
    store().addMessage(mine('55', 6, { clientMessageId: 'temp-1' }));
    expect(held()).toEqual([expect.objectContaining({ id: '55', _status: 'sent', _canRetry: false })]);
  });
});

test('a reply fills, stands above its question whatever the clock says, and is there once', () => {
  conversations().setMainConversationId('c');
  const ahead = new Date(Date.now() + 3_600_000);
  store().addMessage(mine('1', 0, { timestamp: ahead }));
  store().startStreamingMessage('c', 'ai-stream-1');
  store().updateStreamingContent('c', 'Good');
  store().updateStreamingMetadata('c', { liveProcess: { steps: [] } });
  expect(held()[0]).toMatchObject({ content: 'Good', metadata: { liveProcess: { steps: [] } } });

  const later = new Date(ahead.getTime() + 60_000);
  store().syncWithServer([mine('1', 0, { timestamp: later }), message('9', 0, { clientMessageId: 'ai-9' })]);
  expect(ids()).toEqual(['ai-stream-1', '1', '9']);

  store().finalizeStreamingMessage('c', message('ai-9', 5, { clientMessageId: 'ai-9', content: 'Good day' }));
  expect(held().filter(({ isUser }) => !isUser)).toEqual([
    expect.objectContaining({ id: '9', content: 'Good day', timestamp: at(0) }),
  ]);
  store().updateStreamingContent('c', 'late');
  store().cancelStreaming('c');
  expect(ids()).toHaveLength(2);
  store().finalizeStreamingMessage('another', message('10'));
  expect(conversations().unreadQuickThoughtCount).toBe(1);
});

test('a reply is later than its question, also on a device whose clock is ahead', () => {
  store().addOptimisticMessage(mine('temp-1', 30));
  store().startStreamingMessage('c', 'ai-stream-1');
  store().finalizeStreamingMessage('c', message('9', 1));
  const [reply, question] = held().map(messageTime);
  expect(reply).toBeGreaterThan(question ?? 0);
});

test('what the user writes while a reply comes stays above it, whatever else comes', () => {
  store().syncWithServer([mine('1', 5)]);
  store().startStreamingMessage('c', 'ai-stream-1');
  store().addOptimisticMessage(mine('temp-2', 0));
  store().syncWithServer([message('other', 6, { isUser: true })]);
  expect(ids()).toEqual(['temp-2', 'ai-stream-1', 'other', '1']);
  const later = new Date(Date.now() + 60_000);
  store().finalizeStreamingMessage('c', message('ai-1', 0, { timestamp: later }));
  store().syncWithServer([mine('older', 1)]);
  expect(ids()).toEqual(['temp-2', 'ai-1', 'other', '1', 'older']);
});

test('a reply that the service has before it is written out here comes only with its end', () => {
  store().syncWithServer([mine('1', 5)]);
  const { lastSyncTimestamp } = store().getConversationCache('c');
  store().startStreamingMessage('c', 'ai-stream-1');
  store().syncWithServer([message('3', 7), mine('2', 6), message('0', 4)]);
  expect(ids()).toEqual(['ai-stream-1', '2', '1', '0']);
  expect(store().getConversationCache('c').lastSyncTimestamp).toBe(lastSyncTimestamp);
  store().cancelStreaming('c');
  store().syncWithServer([message('3', 7)]);
  expect(ids()).toEqual(['3', '2', '1', '0']);
});

test('a piece of a reply touches nothing but the reply', () => {
  store().addMessageToConversation('other', message('2'));
  store().addMessage(message('1'));
  store().startStreamingMessage('c', 'ai-stream-1');
  const before = store().conversationCaches;
  const [, first] = held();
  store().updateStreamingContent('c', 'Good');
  expect(store().conversationCaches.other).toBe(before.other);
  expect(held()[1]).toBe(first);
});

test.each<[string, ChatMessageRecord[], boolean, string[]]>([
  ['news find their place by time', [message('2', 2)], false, ['3', '2', '1']],
  ['an older page goes behind the rest', [message('0', 0)], true, ['3', '1', '0']],
  ['an empty page of older ones changes nothing', [], true, ['3', '1']],
  ['an empty first page empties the chat', [], false, []],
])('%s', (_name, served, isPaginated, expected) => {
  store().setMessages([message('3', 3), message('1', 1)]);
  store().syncWithServer(served, isPaginated);
  expect(ids()).toEqual(expected);
});

test('what is known already is no news', () => {
  store().setMessages([message('3', 3)]);
  const { conversationCaches } = store();
  store().syncWithServer([message('3', 3)]);
  expect(store().conversationCaches).toBe(conversationCaches);
});

test('a copy that names both ids joins what came apart', () => {
  store().setMessages([message('ai-1', 3, { clientMessageId: 'ai-1' }), message('7', 3)]);
  store().syncWithServer([message('7', 3, { clientMessageId: 'ai-1' })]);
  expect(ids()).toEqual(['7']);
});

test('a reaction goes to the first message that is found, and stays as it is', () => {
  store().addMessage(mine('1'));
  applyAiReaction('c', { emoji: '🎉', userClientMessageId: 'unknown', userMessageId: '1' });
  const stored = held()[0]?.metadata?.aiReaction;
  expect(stored).toMatchObject({ emoji: '🎉' });
  applyAiReaction('c', { emoji: '🎉' }, '1');
  expect(held()[0]?.metadata?.aiReaction).toBe(stored);
  expect(store().patchMessageMetadata('c', '1', { aiReaction: null })).toBe(true);
  expect(held()[0]?.metadata).toEqual({});
});

test('of more conversations than the device keeps, one with an unsent message stays', () => {
  store().addOptimisticMessageToConversation('unsent', mine('temp-1'));
  for (let at = 1; at <= 50; at++) store().syncWithServer([message(String(at), at)], false, `chat ${at}`);
  const kept = Object.keys(store().conversationCaches);
  expect([kept.length, kept.includes('unsent'), kept.includes('chat 1')]).toEqual([50, true, false]);
});

describe('a new conversation', () => {
  const served = (id: string) => ({
    id,
    userId: 'u',
    title: null,
    isMain: false,
    createdAt: '',
    updatedAt: '',
    deletedAt: null,
    messageCount: 0,
    lastMessage: null,
  });
  const listed = () => conversations().conversations.map(({ id }) => id);

  test('goes on under the id that the service gives it', () => {
    const id = conversations().addTempConversation({ chatMode: 'plan' });
    store().initializeEmptyConversation(id);
    store().addOptimisticMessage(mine('temp-1'));
    // An earlier run of the app has made it, and the list has brought it since.
    store().addMessageToConversation('8', mine('1', 1));
    store().migrateConversationCache(id, '8');
    conversations().replaceTempConversation(id, served('8'));
    store().markMessageAsFailedInConversation(id, 'temp-1', 'No answer');
    expect(store().conversationCaches).toEqual({
      8: expect.objectContaining({
        messages: [expect.objectContaining({ id: '1' }), expect.objectContaining({ _status: 'failed' })],
      }),
    });
    expect(conversations().getCurrentConversation()).toMatchObject({
      id: '8',
      chatMode: 'plan',
      _isTemp: false,
    });
    conversations().setConversations([served('8')]);
    expect(conversations().getCurrentConversation()?.chatMode).toBe('plan');
    conversations().setConversations([{ ...served('8'), chatMode: null }]);
    expect(conversations().getCurrentConversation()?.chatMode).toBeNull();
  });

  test('stays when it is left with a message, and goes when it is empty or private', () => {
    const [written, empty, secret, begun] = [{}, {}, { isTemporary: true }, {}].map((options) =>
      conversations().addTempConversation(options),
    ) as [string, string, string, string];
    for (const id of [begun, secret]) useChatDraftStore.getState().setDraft(id, 'Half a sent');
    for (const id of [written, secret]) store().addOptimisticMessageToConversation(id, mine(`temp-${id}`));
    conversations().setCurrentConversationId('8');
    for (const id of [written, empty, secret, begun]) leaveConversation(id);
    expect(listed()).toEqual([begun, written]);
    expect(getChatDraft(secret)).toBe('');
    conversations().setConversations([served('8')]);
    expect(listed()).toEqual([begun, written, '8']);
    expect(Object.keys(store().conversationCaches)).toEqual([written]);
  });

  test('leaves nothing when it was private, whatever still comes for it', () => {
    const id = conversations().addTempConversation({ isTemporary: true });
    store().startStreamingMessage(id, 'ai-stream-1');
    discardConversation(id);
    // Its composer closes last.
    useChatDraftStore.getState().setDraft(id, 'Half a sent');
    expect(getChatDraft(id)).toBe('');
    store().finalizeStreamingMessage(id, message('ai-1'));
    store().migrateConversationCache(id, '9');
    conversations().replaceTempConversation(id, served('9'));
    store().addMessageToConversation('9', message('1'));
    conversations().setConversations([served('9'), served('8')]);
    expect([store().conversationCaches, store().streamingMessageIds, listed()]).toEqual([{}, {}, ['8']]);
  });
});

test('a private chat that an earlier run has left stays marked until it has gone', async () => {
  const cache = { ...store().getConversationCache('p'), messages: [message('1')], isPrivate: true };
  useChatStore.setState({ conversationCaches: { p: cache } });
  await flushPersisted();
  expect(await appStorage.getItem('chat-storage-v2')).toMatch('"isPrivate":true');
});

test('the next start has the newest page and what was not sent, and no half reply', async () => {
  const many = Array.from({ length: 40 }, (_, index) => message(String(100 - index), 40 - index));
  store().setMessages(many);
  store().addOptimisticMessage(mine('temp-1', 41));
  store().addMessage(message('101', 42));
  store().startStreamingMessage('c', 'ai-stream-1');
  store().updateStreamingContent('c', 'Half');
  await flushPersisted();
  const record = (await appStorage.getItem('chat-storage-v2')) as string;

  await jest.isolateModulesAsync(async () => {
    const storage = require('@/platform/storage').appStorage as typeof appStorage;
    await storage.setItem('chat-storage-v2', record);
    const next = (require('./chat') as typeof import('./chat')).useChatStore;
    const cache = next.getState().getConversationCache('c');
    expect(cache).toMatchObject({ currentPage: 1, hasMoreMessages: true });
    expect(cache.messages.map(({ id }) => id).slice(0, 3)).toEqual(['101', 'temp-1', '100']);
    expect(cache.messages.filter(({ _status }) => !_status)).toHaveLength(20);
    next.getState().addOptimisticMessage(mine('temp-2', 50));
    next.getState().failLeftOverSends('c', 'Not sent');
    expect(cache.messages.some(({ _isStreaming }) => _isStreaming)).toBe(false);
    const states = next.getState().getConversationCache('c').messages.slice(0, 3);
    expect(states.map(({ _status }) => _status)).toEqual(['sending', undefined, 'failed']);
    await require('@/platform/persistStorage').flushPersisted();

    // In a browser the record is read only after somebody may have written.
    await storage.setItem('chat-storage-v2', record);
    await next.persist.rehydrate();
    expect(next.getState().getConversationCache('c').messages[0]?.id).toBe('temp-2');
    await require('@/platform/persistStorage').flushPersisted();
  });
});
