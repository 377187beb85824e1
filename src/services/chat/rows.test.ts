/*
 * Checks how messages become rows, which rows outlive a change, which turn can be done again and
 * how messages are named. The row builder takes and returns the newest first, whereas `shown`
 * takes and returns the oldest first, so that the tables read like the screen. Each case of the
 * first table is also built one message at a time, and both ways must give equal rows.
 */
import type { ChatMessageRecord } from '@/domain/chat/chatMessage';
import { buildChatRows, getRewriteTargets, getStableMessageKey } from './rows';

const DAY = 24 * 60 * 60_000;
/**
 * Noon leaves room on both sides: offsets of minutes stay within the day, and adding `DAY` lands
 * in the next one.
 */
const NOON = new Date(2026, 0, 5, 12).getTime();

/** "u" or "a" for whose it is, its id, when it was written, and its voice call. */
const message = (
  name: string,
  afterNoon = 0,
  voiceSessionId?: string,
  more: Partial<ChatMessageRecord> = {},
): ChatMessageRecord => ({
  id: name,
  content: name,
  isUser: name.startsWith('u'),
  timestamp: new Date(NOON + afterNoon),
  ...(voiceSessionId && { metadata: { voiceSessionId } }),
  ...more,
});

/** The rows oldest first, as they are read on the screen. */
const shown = (oldestFirst: ChatMessageRecord[], waiting = {}) =>
  buildChatRows([...oldestFirst].reverse(), waiting)
    .reverse()
    .map((row) => {
      // A key looks like "unknown-conversation:u1", so the part after the colon is the id given to
      // `message`.
      if (row.type === 'message') return row.messageKey.split(':')[1];
      if (row.type === 'voice-session') return `call of ${row.voiceSessionKeys.length}`;
      return row.type;
    })
    .join(', ');

// The first two cases sit on either side of the limit of 300,000 ms. In the call across midnight,
// "a2" comes exactly 300,000 ms after the call's last message, but the day is still the one in
// which the call began, so a divider appears and no time row.
test.each([
  ['a pause just too short', [message('u1'), message('a1', 299_999)], 'divider, u1, a1'],
  ['a pause', [message('u1'), message('a1', 300_000)], 'divider, u1, time, a1'],
  ['a new day', [message('u1'), message('a1', DAY)], 'divider, u1, divider, a1'],
  [
    'a call across midnight, and a pause after its end',
    [
      message('u1', 0, 'x'),
      message('a1', DAY, 'x'),
      message('u2', DAY + 1, 'x'),
      message('a2', DAY + 300_001),
    ],
    'divider, call of 3, divider, a2',
  ],
  [
    'a call with a text in between',
    [message('u1', 0, 'x'), message('u2', 1), message('a1', 2, 'x')],
    'divider, call of 1, u2, call of 1',
  ],
  ['two calls in a row', [message('u1', 0, 'x'), message('u2', 1, 'y')], 'divider, call of 1, call of 1'],
])('%s', (_, messages, rows) => {
  expect(shown(messages)).toBe(rows);
  // A call that was interrupted has two rows with one session id; their keys must differ all the
  // same.
  const keys = buildChatRows([...messages].reverse()).map(({ key }) => key);
  expect(new Set(keys).size).toBe(keys.length);
  // Each step hands the previous messages and rows back in, as a growing chat does, so reused rows
  // are compared with freshly built ones.
  const oneByOne = messages.reduce<Parameters<typeof buildChatRows>[2]>((last, next) => {
    const grown = [next, ...(last?.messages ?? [])];
    return { messages: grown, rows: buildChatRows(grown, {}, last) };
  }, undefined);
  expect(oneByOne?.rows).toEqual(buildChatRows([...messages].reverse()));
});

test('only what a change may concern gets new rows', () => {
  const messages = [message('a2', 4), message('u2', 3), message('a1', 2), message('u1', 1)];
  const rows = buildChatRows(messages);
  const kept = (changed: ChatMessageRecord[]) => {
    const now = buildChatRows(changed, {}, { messages, rows });
    // `includes` compares by identity, so "old" means the very same object and not merely an equal
    // one.
    return now.map((row) => (rows.includes(row) ? 'old' : 'new')).join(' ');
  };
  // Five rows exist before: four messages and the divider. A newer message adds one, a renamed
  // newest message replaces only its own, and removing the two newest leaves three untouched.
  expect(kept([message('u3', 5), ...messages])).toBe('new old old old old old');
  expect(kept([message('a-named', 4), ...messages.slice(1)])).toBe('new old old old old');
  expect(kept(messages.slice(2))).toBe('old old old');
});

test('a reply is awaited below the user’s message, until it comes itself', () => {
  // Typing alone isn't enough for the row: it also goes away once the newest message is a reply,
  // or when the reply is already streaming.
  const waiting = { isTyping: true };
  expect(shown([message('u1')], waiting)).toBe('divider, u1, typing');
  expect(shown([message('u1'), message('a1')], waiting)).toBe('divider, u1, a1');
  expect(shown([message('u1')], { isTyping: true, isStreaming: true })).toBe('divider, u1');
});

// The expected pair is the question to edit, then the reply to regenerate. Messages are listed
// newest first, so "ai-0" below "u1" is older and answers nothing. An empty voice id adds no
// metadata.
test.each<[string, ChatMessageRecord[], (string | undefined)[] | undefined]>([
  ['an answered question', [message('ai-1'), message('u1')], ['u1', 'ai-1']],
  ['a notice on top', [message('a-notice'), message('ai-1'), message('u1')], ['u1', undefined]],
  ['an unanswered question', [message('u1'), message('ai-0')], ['u1', undefined]],
  ['one that is on its way', [message('u1', 0, '', { _status: 'sending' })], undefined],
  ['a spoken one', [message('ai-1'), message('u1', 0, 'x')], undefined],
  ['a reply that is coming', [message('ai-1', 0, '', { _isStreaming: true }), message('u1')], undefined],
  [
    'a reply that has changed something',
    [message('ai-1', 0, '', { metadata: { actionType: 'TASK_CREATED' } }), message('u1')],
    undefined,
  ],
  ['no question', [message('ai-1')], undefined],
])('what can be done again: %s', (_, messages, expected) => {
  const targets = getRewriteTargets(messages);
  const idOf = (key?: string) => key?.split(':')[1];
  expect(targets && [idOf(targets.editKey), idOf(targets.regenerateKey)]).toEqual(expected);
  expect(getRewriteTargets(messages, { isTyping: true })).toBeUndefined();
});

test('a message is named by what it has', () => {
  const named = { ...message('7'), _tempId: 'temp-1', metadata: { conversationId: 'chat' } };
  expect(getStableMessageKey(named)).toBe('chat:temp-1');
  const unnamed = { ...message('u'), id: '', content: 'Write to the landlord today' };
  // The name takes the first 24 characters of the content, which ends the text after "to" in
  // "today".
  expect(getStableMessageKey(unnamed)).toBe(`unknown-conversation:legacy-${NOON}-u-Write to the landlord to`);
});
