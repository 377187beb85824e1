/*
 * Collects two overlapping conversations once, then counts and filters that one list. The messages
 * lie at the edges of their days, where a wrong date bound would lose them.
 */
import type { ChatMessageRecord } from './chatMessage';
import { type ChatHistoryView, collectHistory, countHistory, viewHistory } from './messageHistory';

/**
 * Without a zone the string is read as local time, as the day bounds in `viewHistory` are. A "Z"
 * would make the results depend on the machine's zone.
 */
const day = (date: number, time = '12:00:00.000') => `2026-03-0${date}T${time}`;
const message = (id: string, timestamp: string, more: Partial<ChatMessageRecord> = {}) => ({
  id,
  content: `Text of ${id}`,
  isUser: true,
  timestamp,
  ...more,
});
const cache = (...messages: ChatMessageRecord[]) => ({ messages, currentPage: 1, hasMoreMessages: false });

const items = collectHistory([
  cache(message('late', day(5, '23:59:59.999')), message('shared', day(4), { isUser: false })),
  cache(
    message('streams', day(9), { _isStreaming: true }),
    message('blank', day(9), { content: ' ' }),
    message('shared', day(4)),
    message('early', day(3, '00:00:00.000')),
    message('same time', day(3, '00:00:00.000')),
  ),
]);

test('each message that says something is listed once', () => {
  expect(items.map(({ id }) => id)).toEqual(['late', 'shared', 'early', 'same time']);
  // The first copy of `shared` is the assistant's and wins, hence one `aiMessages`. The 3 is
  // merely handed through; two conversations were collected.
  expect(countHistory(items, 3)).toEqual({
    totalMessages: 4,
    userMessages: 3,
    aiMessages: 1,
    conversationCount: 3,
  });
});

// Range dates are at noon, yet `early` at midnight and `late` in the last millisecond are found:
// whole days count. `early` stays before `same time` in both orders, because equal times keep
// their places.
test.each<[Partial<ChatHistoryView>, string, string[]]>([
  [{}, '', ['late', 'shared', 'early', 'same time']],
  [{ messageType: 'ai' }, '', ['shared']],
  [{ sortOrder: 'oldest' }, '', ['early', 'same time', 'shared', 'late']],
  [{ messageType: 'user' }, ' OF LA', ['late']],
  [
    { dateRange: { startDate: new Date(day(3)), endDate: new Date(day(4)) } },
    '',
    ['shared', 'early', 'same time'],
  ],
  [{ dateRange: { startDate: new Date(day(4)), endDate: new Date(day(5)) } }, '', ['late', 'shared']],
])('with %j and "%s" it shows %j', (view, words, ids) => {
  const whole = {
    messageType: 'all',
    sortOrder: 'newest',
    dateRange: { startDate: null, endDate: null },
  } as const;
  expect(viewHistory(items, { ...whole, ...view }, words).map(({ id }) => id)).toEqual(ids);
});
