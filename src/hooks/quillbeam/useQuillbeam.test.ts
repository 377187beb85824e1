import { act, renderHook } from '@testing-library/react-native';
import type { QuillbeamQueueItem } from '@/domain/quillbeam/queueItem';
import { replaceClock } from '@/platform/clock';
import { quillbeamApi } from '@/services/quillbeam/quillbeamApi';
import { useQuillbeam } from './useQuillbeam';

jest.mock('@/services/quillbeam/quillbeamApi', () => ({
  quillbeamApi: { getHistory: jest.fn(), sendMessage: jest.fn(), getMessageStatus: jest.fn() },
}));
const api = jest.mocked(quillbeamApi);

const item = (id: number, fields: Partial<QuillbeamQueueItem> = {}): QuillbeamQueueItem => ({
  id,
  conversationId: 'a',
  prompt: `Prompt ${id}`,
  status: 'processing',
  createdAt: `2026-05-10T08:00:0${id}Z`,
  ...fields,
});

test('a prompt stands at the end whatever the clock says, and those that it overtook are answered too', async () => {
  let tick = () => {};
  const putBack = replaceClock({
    now: () => Date.parse('2026-05-10T07:00:00Z'),
    setTimeout: (task) => {
      tick = task;
      return 0 as never;
    },
    clearTimeout() {},
  });
  api.getHistory.mockResolvedValue({
    items: [item(2), item(1)],
    pagination: { hasMore: false, nextCursor: null },
  });
  api.sendMessage.mockResolvedValue(3);
  api.getMessageStatus.mockImplementation(async (id) =>
    item(Number(id), { status: 'completed', response: `Reply ${id}` }),
  );
  const { result } = renderHook(() => useQuillbeam('a'));
  await act(async () => {});
  await act(() => result.current.sendMessage('Prompt 3', null));
  expect(result.current.messages.at(-2)?.content).toBe('Prompt 3');
  for (let second = 0; second < 3; second++) await act(async () => tick());
  const replies = result.current.messages.filter(({ isUser }) => !isUser);
  expect(replies.map(({ content }) => content)).toEqual(['Reply 1', 'Reply 2', 'Reply 3']);
  expect(result.current.isSending).toBe(false);
  putBack();
});
