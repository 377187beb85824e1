import { screen } from '@testing-library/react-native';
import { renderInApp } from '@/components/ui/testing';
import type { ChatMessageMetadata } from '@/domain/chat/chatMetadata';
import { logClientError } from '@/services/clientErrorLog';
import { ChatMessage } from './ChatMessage';

jest.mock('@/services/clientErrorLog', () => ({ logClientError: jest.fn() }));

test('a reply whose card can’t be drawn is still read, and the row draws the next one whole', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const counts = { batchTotalProcessed: 1, batchSuccessCount: 1, batchFailureCount: 0 };
  const withTasks = (batchTasksResults: unknown[]) =>
    ({ actionType: 'MULTIPLE_TASKS_CREATED', ...counts, batchTasksResults }) as ChatMessageMetadata;
  const reply = (metadata: ChatMessageMetadata) => (
    <ChatMessage isUser={false} content="All noted." timestamp={new Date(0)} metadata={metadata} />
  );
  const { rerender } = await renderInApp(reply(withTasks([null])));
  screen.getByText('All noted.');
  expect(logClientError).toHaveBeenCalledTimes(1);
  rerender(reply(withTasks([{ taskId: '1', title: 'Paint', success: true }])));
  screen.getByText('Paint');
});
