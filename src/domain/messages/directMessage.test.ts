/*
 * Checks how lists of messages are merged, with each result written as a row of ids so that order
 * and duplicates show in one comparison.
 */
import { type DMMessage, shownMessages, withMessages } from './directMessage';

/**
 * The minute decides the order, since sorting goes by timestamp alone.
 */
const message = (id: string, minute: number, more: Partial<DMMessage> = {}): DMMessage => ({
  id,
  conversationId: 'chat',
  content: id,
  isUser: false,
  timestamp: new Date(Date.UTC(2026, 0, 1, 9, minute)),
  _status: 'sent',
  ...more,
});
const ids = (messages: DMMessage[]) => messages.map(({ id }) => id).join(' ');

test.each([
  [
    'an older page that news have shifted',
    [message('c', 3), message('b', 2)],
    [message('b', 2), message('a', 1)],
    'c b a',
  ],
  ['news', [message('a', 1)], [message('c', 3), message('b', 2)], 'c b a'],
  ['nothing', [message('a', 1)], [], 'a'],
])('%s leaves each message once, the newest first', (_, held, incoming, shown) => {
  expect(ids(withMessages(held, incoming))).toBe(shown);
});

test('a copy of the service takes the place of the own one, with its time', () => {
  // The incoming copy replaces the held one together with its time: "mine" moves from minute 9 to
  // 4 and so falls behind "other" at 5.
  const held = [message('mine', 9), message('other', 5)];
  expect(ids(withMessages(held, [message('mine', 4)]))).toBe('other mine');
});

test('what waits lies on top in its order, a refused message at its time, and neither beside its sent copy', () => {
  const history = [message('d', 40), message('a', 10)];
  const refused = [message('b', 20, { _status: 'failed' })];
  // "d" is already in the history and drops out. "x" and "y" are older than "d" by their minutes,
  // yet stay on top, the last one first.
  const waiting = [message('d', 41), message('x', 5), message('y', 6)];
  expect(ids(shownMessages(history, refused, waiting))).toBe('y x d b a');
});
