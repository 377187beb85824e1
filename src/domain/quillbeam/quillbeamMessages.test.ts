import type { QuillbeamQueueItem } from './queueItem';
import {
  contextRemaining,
  mergeUniqueMessages,
  type QuillbeamMessage,
  replyOf,
  toHistoryMessages,
} from './quillbeamMessages';

const item = (fields: Partial<QuillbeamQueueItem>): QuillbeamQueueItem => ({
  id: 7,
  conversationId: 'c1',
  prompt: 'Plan the week',
  status: 'completed',
  createdAt: '2026-05-10T08:00:00Z',
  ...fields,
});

test.each<[string, Partial<QuillbeamQueueItem>, string, string]>([
  ['steps and reply', { progressSteps: ['[tool:read] a'], response: 'Done' }, '[tool:read] a\nDone', 'sent'],
  [
    'a reply that the last steps have begun',
    { progressSteps: ['[init]', '[text] I have', '[text] I have done...'], response: 'I have done it' },
    '[init]\nI have done it',
    'sent',
  ],
  [
    'a step that says something else',
    { progressSteps: ['[text] Let me look...'], response: 'Done' },
    '[text] Let me look...\nDone',
    'sent',
  ],
  ['steps alone', { progressSteps: ['[init]'], response: null }, '[init]', 'sent'],
  ['a running one', { status: 'queued' }, '[status:processing]', 'sending'],
  ['a failure', { status: 'failed', errorMessage: 'Out of space' }, 'Out of space', 'failed'],
  ['a failure without words', { status: 'failed', errorMessage: null }, 'Request failed.', 'failed'],
])('%s', (_, fields, content, _status) => {
  expect(replyOf(item(fields))).toEqual({ content, _status });
});

test('messages stand once each in the order of their times, and the oldest of too many go', () => {
  const held = Array.from({ length: 999 }, (_, id) => message(`${id}`, id + 10));
  const merged = mergeUniqueMessages([
    message('late', 2000),
    ...held,
    message('unreadable', Number.NaN),
    message('5', 15, 'new'),
  ]);
  expect(merged).toHaveLength(1000);
  expect([merged[0]?.id, merged[5]?.content, merged.at(-1)?.id]).toEqual(['0', 'new', 'late']);
});

test('what is left of the bot’s memory is what its newest reply says', () => {
  const [, reply] = toHistoryMessages(item({ response: '[context] 40% remaining' }));
  const messages = [
    reply as QuillbeamMessage,
    message('next', 1),
    { ...message('mine', 2, '[context] 3% remaining'), isUser: true },
  ];
  expect(contextRemaining(messages)).toBe(40);
  expect(contextRemaining(messages.slice(1))).toBeNull();
});

const message = (id: string, time: number, content = ''): QuillbeamMessage => ({
  id,
  content,
  isUser: false,
  timestamp: Number.isNaN(time) ? 'some day' : new Date(time).toISOString(),
});
