import { i18n } from '@/i18n';
import { flushPersisted } from '@/platform/persistStorage';
import { useChatStore } from '@/store/chat/chat';
import { createStreamingProgress, type StreamingProgress } from './streamingProgress';

let progress: StreamingProgress;
const shown = () => useChatStore.getState().getConversationCache('c').messages[0];
const hear = (text: string) => progress.onChunk('', text);
/** How long the text is after each of the steps. */
const lengthsAfter = (steps: number) =>
  Array.from({ length: steps }, () => {
    jest.advanceTimersByTime(50);
    return shown()?.content.length;
  });

beforeEach(() => {
  jest.useFakeTimers();
  useChatStore.setState(useChatStore.getInitialState(), true);
  useChatStore.getState().startStreamingMessage('c', 'ai-stream-1');
  progress = createStreamingProgress({ t: i18n.t, conversationId: 'c' });
});
afterEach(() => jest.useRealTimers());
afterAll(flushPersisted);

test('a burst unrolls fast at first, and never stops half-way', () => {
  hear('x'.repeat(700));
  expect(shown()?.content).toHaveLength(100);
  expect(lengthsAfter(6)).toEqual([186, 260, 323, 377, 424, 464]);
  expect(lengthsAfter(24).at(-1)).toBe(700);
  expect(jest.getTimerCount()).toBe(0);
});

test.each<[string, string, string[]]>([
  ['a mark in brackets at once', 'ab[note]cd', ['ab', 'ab[note]', 'ab[note]cd']],
  ['an open bracket not yet', 'ab[no', ['ab', 'ab', 'ab']],
  ['one that is no mark as text', `[${'x'.repeat(45)}`, [`[${'x'.repeat(6)}`, `[${'x'.repeat(12)}`]],
  ['an emoji whole', 'a😀b', ['a😀', 'a😀b']],
])('shows %s', (_name, text, steps) => {
  hear(text);
  const seen = steps.map(() => {
    const { content } = shown() ?? {};
    jest.advanceTimersByTime(50);
    return content;
  });
  expect(seen).toEqual(steps);
});

test('a text that the service takes back goes on from what is left of it', () => {
  hear('abcdef');
  jest.advanceTimersByTime(500);
  hear('abXYZ');
  expect(shown()?.content).toBe('abXY');
});

test('the steps of the assistant stand once each, as they went', () => {
  const status = (stage: string, toolName?: string, key?: string) =>
    progress.onStatus(stage, '', toolName, undefined, undefined, key);
  status('thinking', undefined, 'a key without a text');
  status('tool_start', 'queryTasks', 'thinking_plan');
  status('tool_start', 'queryTasks');
  progress.onFunctionResult('queryTasks', { success: false });
  status('tool_done', 'getWeather');
  progress.onFunctionCall('getWeather');
  expect(shown()?.metadata?.liveProcess).toEqual({
    thinking: 'Understanding your request...',
    steps: [
      { name: 'queryTasks', status: 'error' },
      { name: 'getWeather', status: 'done' },
      { name: 'getWeather', status: 'running' },
    ],
  });
});
