import { act, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { renderInApp } from '@/components/ui/testing';
import type { ChatMessageRecord } from '@/domain/chat/chatMessage';
import { replaceClock } from '@/platform/clock';
import { getStableMessageKey } from '@/services/chat/rows';
import { DateDivider } from './dividers';
import { TypingIndicator } from './TypingIndicator';
import { useChatMessageRowRenderer } from './useChatMessageRowRenderer';

jest.mock('expo-router', () => ({ useIsFocused: () => true, router: {} }));

let now = new Date(2026, 0, 1, 12).getTime();
let ticks: (() => void)[] = [];
let restoreClock = () => {};
beforeEach(() => {
  ticks = [];
  restoreClock = replaceClock({
    now: () => now,
    setInterval: (task) => ticks.push(task) as never,
    clearInterval: () => {},
  });
});
afterEach(() => restoreClock());

const pass = (seconds: number) =>
  act(async () => {
    now += 1000 * seconds;
    for (const tick of ticks) tick();
  });

test('a wait is counted on when another row takes it over, and anew for the next reply', async () => {
  const indicator = <TypingIndicator showAvatar={false} showText />;
  const first = await renderInApp(indicator);
  screen.getByText('Thinking');
  await pass(1);
  screen.getByText('Thinking · 1s');
  await pass(9);
  screen.getByText('Still thinking it through · 10s');
  await pass(24);
  screen.getByText('Still thinking it through · 34s');

  first.unmount();
  await pass(1);
  const second = await renderInApp(indicator);
  screen.getByText('Still thinking it through · 35s');
  second.unmount();
  await pass(2);
  await renderInApp(indicator);
  screen.getByText('Thinking');
});

function Row({ message, isStreaming }: { message: ChatMessageRecord; isStreaming: boolean }): ReactElement {
  const messageKey = getStableMessageKey(message);
  const renderRow = useChatMessageRowRenderer({
    messageLookup: new Map([[messageKey, message]]),
    isStreaming,
    showTypingText: false,
    onOpenCall: () => {},
  });
  return <>{renderRow({ key: messageKey, type: 'message', messageKey, recycleType: 'msg-ai' })}</>;
}

const liveProcess = { steps: [], thinking: 'Let me see', startedAt: 0 };

test.each([
  ['nothing yet', '', undefined, true, 'AI is thinking'],
  ['nothing, and the stream is over', '', undefined, false, null],
  ['its steps', '', liveProcess, true, 'Let me see'],
  ['steps that nobody ended', 'Here', liveProcess, false, 'AI: Here'],
])('a reply that is coming shows %s', async (_, content, process, isStreaming, label) => {
  const metadata = process && { liveProcess: process as never };
  const message = {
    id: 'a',
    content,
    isUser: false,
    timestamp: new Date(now),
    _isStreaming: true,
    metadata,
  };
  await renderInApp(<Row message={message} isStreaming={isStreaming} />);
  const seen = [...screen.queryAllByLabelText(/./), ...screen.queryAllByText(/Let me see/)];
  const labels = seen.map(({ props }) => props['aria-label'] ?? props.accessibilityLabel ?? 'Let me see');
  if (label) expect(labels).toContain(label);
  else expect(labels).toEqual([]);
  expect(labels.includes('Let me see')).toBe(label === 'Let me see');
});

test('the last day of a year is yesterday on the first of the next, and no longer once that is over', async () => {
  const minutes: (() => void)[] = [];
  replaceClock({ setTimeout: (task) => minutes.push(task) as never, clearTimeout: () => {} });
  await renderInApp(<DateDivider date={new Date(2025, 11, 31)} time={new Date(2025, 11, 31, 9, 5)} />);
  screen.getByText('Yesterday 09:05');
  now += 24 * 3_600_000;
  await act(async () => {
    for (const tick of minutes.splice(0)) tick();
  });
  screen.getByText(/31.* 09:05$/);
});
