import { AxiosError } from 'axios';
import type { QuillbeamQueueItem } from '@/domain/quillbeam/queueItem';
import { replaceClock } from '@/platform/clock';
import { quillbeamApi } from '@/services/quillbeam/quillbeamApi';
import { useQuillbeamStore } from '@/store/quillbeam/quillbeam';
import { followReply, loadNewestPrompts, loadOlderPrompts, sendPrompt } from './desktopChat';

jest.mock('@/services/quillbeam/quillbeamApi', () => ({
  quillbeamApi: { getHistory: jest.fn(), sendMessage: jest.fn(), getMessageStatus: jest.fn() },
}));
const api = jest.mocked(quillbeamApi);

const item = (id: number, fields: Partial<QuillbeamQueueItem> = {}): QuillbeamQueueItem => ({
  id,
  conversationId: 'a',
  prompt: `Prompt ${id}`,
  status: 'processing',
  createdAt: '2026-05-10T08:00:00Z',
  ...fields,
});
const page = (...items: QuillbeamQueueItem[]) => ({
  items,
  pagination: { hasMore: false, nextCursor: null },
});
const shown = () => useQuillbeamStore.getState().messages.map(({ content }) => content);

/** An answer that comes when the test says so. */
function late<T>() {
  let answer: (value: T) => void = () => {};
  const promise = new Promise<T>((resolve) => {
    answer = resolve;
  });
  return { promise, answer };
}

beforeEach(() => {
  jest.resetAllMocks();
  useQuillbeamStore.setState(useQuillbeamStore.getInitialState(), true);
});

test('a history that comes late stays out of the conversation that was opened meanwhile', async () => {
  const slow = late<ReturnType<typeof page>>();
  api.getHistory.mockReturnValueOnce(slow.promise).mockReturnValueOnce(slow.promise);
  const first = loadNewestPrompts('a');
  const older = loadOlderPrompts('a', '1');
  api.getHistory.mockResolvedValueOnce(page(item(2)));
  await loadNewestPrompts('b');
  slow.answer(page(item(1)));
  expect(await Promise.all([first, older])).toEqual([null, null]);
  expect(shown()).toEqual(['Prompt 2', '[status:processing]']);
});

test('a conversation whose messages can’t be fetched does not show those of the last one', async () => {
  api.getHistory.mockResolvedValueOnce(page(item(1))).mockRejectedValueOnce(new Error());
  await loadNewestPrompts('a');
  await expect(loadNewestPrompts('b')).rejects.toThrow();
  expect(shown()).toEqual([]);
});

test('a prompt that the history brings before its own answer stands there once', async () => {
  const slow = late<number>();
  api.sendMessage.mockReturnValueOnce(slow.promise);
  api.getHistory.mockResolvedValue(page(item(1)));
  await loadNewestPrompts('a');
  const sending = sendPrompt('Prompt 2', 'a', null);
  api.getHistory.mockResolvedValue(page(item(2), item(1)));
  await loadNewestPrompts('a');
  slow.answer(2);
  await sending;
  expect(shown().filter((content) => content === 'Prompt 2')).toHaveLength(1);
});

test('a prompt whose sending ended with the app does not look as if it were worked on', async () => {
  useQuillbeamStore.getState().openConversation('a');
  const broken = { id: 'temp_ai_1', isUser: false, timestamp: '2026-05-10T09:00:00Z' };
  useQuillbeamStore.getState().addMessage({ ...broken, content: '[status:processing]', _status: 'sending' });
  api.getHistory.mockResolvedValue(page());
  await loadNewestPrompts('a');
  expect(useQuillbeamStore.getState().messages).toMatchObject([
    { content: 'Failed to send message', _status: 'failed' },
  ]);
});

test('a prompt that was not taken says why, also after the history has come', async () => {
  api.getHistory.mockResolvedValue(page());
  await loadNewestPrompts('a');
  api.sendMessage.mockRejectedValueOnce(new Error('Connect the desktop bot first'));
  expect(await sendPrompt('Prompt', 'a', null)).toBeNull();
  await loadNewestPrompts('a');
  expect(useQuillbeamStore.getState().messages).toMatchObject([
    { content: 'Prompt' },
    { content: 'Connect the desktop bot first', _status: 'failed' },
  ]);
});

test('a prompt that is sent again after its answer was lost keeps its name, and later ones have their own', async () => {
  api.sendMessage.mockRejectedValueOnce(new AxiosError('Network Error', AxiosError.ERR_NETWORK));
  api.sendMessage.mockResolvedValue(1);
  for (let time = 0; time < 3; time++) await sendPrompt('Sow the beans', 'a', null);
  const [lost, again, later] = api.sendMessage.mock.calls.map(([, , , options]) => options.headers);
  expect(again).toEqual(lost);
  expect(later).not.toEqual(lost);
});

test('a reply only ever grows, also when the answers overtake each other, and ends once', async () => {
  const ticks: (() => void)[] = [];
  const putBack = replaceClock({ setTimeout: (task) => ticks.push(task) as never, clearTimeout() {} });
  api.getHistory.mockResolvedValue(page(item(1)));
  await loadNewestPrompts('a');
  const slow = late<QuillbeamQueueItem>();
  const onEnd = jest.fn();
  followReply(1, onEnd);
  const next = async (answer: Promise<QuillbeamQueueItem>) => {
    api.getMessageStatus.mockReturnValueOnce(answer);
    ticks.at(-1)?.();
    await Promise.resolve().then(() => {});
  };
  await next(slow.promise);
  await next(Promise.resolve(item(1, { progressSteps: ['[init]', '[tool:read] a'] })));
  slow.answer(item(1, { progressSteps: ['[init]'] }));
  await slow.promise.then(() => {});
  expect(shown()[1]).toBe('[init]\n[tool:read] a');
  await next(Promise.reject(new AxiosError('Network Error', AxiosError.ERR_NETWORK)));
  expect(shown()[1]).toBe('[init]\n[tool:read] a');
  const end = item(1, { status: 'completed', progressSteps: ['[init]'], response: 'Done' });
  await next(Promise.resolve(end));
  await next(Promise.resolve(end));
  expect(shown()[1]).toBe('[init]\nDone');
  expect(onEnd).toHaveBeenCalledTimes(1);
  putBack();
});
