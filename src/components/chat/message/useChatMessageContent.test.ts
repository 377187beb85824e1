import { act, renderHook } from '@testing-library/react-native';
import type { ChatMessageMetadata } from '@/domain/chat/chatMetadata';
import { useChatMessageContent } from './useChatMessageContent';

jest.useFakeTimers();

const packed = (...texts: string[]) => texts.map((text) => `[message]${text}[/message]`).join('\n');

function row(first: string, metadata?: ChatMessageMetadata) {
  const of = (content: string, rowKey = 'a') => ({ content, rowKey, metadata, isUser: false });
  const { result, rerender } = renderHook(useChatMessageContent, { initialProps: of(first) });
  return {
    answers: () => result.current.quickReplies.map(({ value }) => value),
    shown: () => result.current.stackedBlocks?.map(({ text }) => text).join(' '),
    show: (content: string, rowKey?: string) => rerender(of(content, rowKey)),
  };
}
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test('bubbles come one after the other, and wait while the text still grows', () => {
  const { shown, show } = row(packed('one', 'two', 'three'));
  expect(shown()).toBe('one');
  pass(499);
  show(packed('one', 'two', 'three', 'four'));
  pass(499);
  expect(shown()).toBe('one');
  pass(1);
  expect(shown()).toBe('one two');
  pass(500);
  pass(500);
  expect(shown()).toBe('one two three four');
  show(packed('other', 'words'), 'b');
  expect(shown()).toBe('other');
});

test('the answers that a reply offers wait for its last bubble', () => {
  const { answers } = row(`${packed('one', 'two')}\n[quick-replies]\n1|Yes\n[/quick-replies]`);
  expect(answers()).toEqual([]);
  pass(500);
  expect(answers()).toEqual(['Yes']);
});

test('what could be read as one text does not vanish when it parts into bubbles', () => {
  const { shown, show } = row('');
  show('[message]one[/message]\n[message]tw');
  expect(shown()).toBeUndefined();
  show(packed('one', 'two'));
  expect(shown()).toBe('one two');
  show(packed('one', 'two', 'three'));
  expect(shown()).toBe('one two');
  pass(500);
  expect(shown()).toBe('one two three');
});

test('a reply that the service has cut shows at once', () => {
  const blocks = ['one', 'two'].map((text) => ({ id: text, type: 'text' as const, text }));
  expect(row('one two', { blockLayout: 'stacked', blocks }).shown()).toBe('one two');
});

test('the sheet for selecting has neither marks nor answers', () => {
  const content = `${packed('one', 'two')}\n[quick-replies]\n1|Yes\n[/quick-replies]`;
  const { result } = renderHook(() => useChatMessageContent({ content, isUser: false }));
  expect(result.current.previewPlainContent).toBe('one\ntwo');
});

test.each([
  ['the user', { isUser: true }],
  ['somebody else', { isUser: false, isDMMode: true }],
])('what %s writes is never taken for the marks of a reply', (_, author) => {
  const content = `[urgent] Call me\n${packed('one', 'two')}\n[quick-replies]\n1|Yes\n[/quick-replies]`;
  const { current } = renderHook(() => useChatMessageContent({ content, ...author })).result;
  expect(current).toMatchObject({
    contentWithoutReplies: content,
    previewPlainContent: content,
    isQuillbeamMessage: false,
    quickReplies: [],
  });
  expect(current.stackedBlocks).toBeUndefined();
});
