/*
 * Checks that errors are stored on the device at once, sent in batches later and removed only
 * after the service took them. The store is used directly while the HTTP client is mocked, so
 * `queued` shows what is waiting and `sentBatches` what was posted. Fake timers drive both the
 * delayed sending and the time after which a repeat counts again.
 */
import type { ClientErrorLogEntry } from '@/domain/shell/errorLogQueue';
import { keyValueStore } from '@/platform/storage';
import { flushClientErrorLogs, installFatalErrorLogger, logClientError } from './clientErrorLog';
import { apiClient } from './http/apiClient';

// Jest lifts this above the imports, so the logger gets the mocked client too.
jest.mock('./http/apiClient', () => ({ apiClient: { post: jest.fn() } }));
const post = jest.mocked(apiClient.post);

const KEY = '@corvanta/client_error_log_queue';
const queued = (): ClientErrorLogEntry[] => JSON.parse(keyValueStore.getString(KEY) ?? '[]');
const messages = (entries: ClientErrorLogEntry[]) => entries.map(({ message }) => message);
const sentBatches = () =>
  post.mock.calls.map(([, body]) => messages((body as { entries: ClientErrorLogEntry[] }).entries));
/**
 * Both ends are included: 21 to 23 gives three messages.
 */
const numbered = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, index) => `error ${from + index}`);

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation();
  keyValueStore.delete(KEY);
  // The reset also drops one-time answers left by an earlier test; from then on each post succeeds
  // unless a test says otherwise.
  post.mockReset().mockResolvedValue({ data: {} } as never);
});

afterEach(async () => {
  // Sending that a test has left scheduled runs now, so it can't post during the next one.
  await jest.runOnlyPendingTimersAsync();
  // A new day: what earlier tests reported no longer counts as a repeat.
  jest.setSystemTime(Date.now() + 86_400_000);
});

test('an error is on the device at once, and again only after a while', () => {
  logClientError('device_calendar', Object.assign(new Error('refused'), { code: 'E_CAL' }), { op: 'pull' });
  // The same source and message count as a repeat, even though the context differs.
  logClientError('device_calendar', Object.assign(new Error('refused'), { code: 'E_CAL' }));
  logClientError('js_fatal', { odd: true });
  expect(queued()).toMatchObject([
    { source: 'device_calendar', message: '[E_CAL] refused', context: { op: 'pull' } },
    { source: 'js_fatal', message: '{"odd":true}' },
  ]);
  // Setting the time runs no timers, so the two stored errors are still there and the repeat makes
  // three.
  jest.setSystemTime(Date.now() + 600_000);
  logClientError('js_fatal', { odd: true });
  expect(queued()).toHaveLength(3);
});

test('the last 100 errors are kept and sent in batches, oldest first', async () => {
  for (const message of numbered(1, 120)) logClientError('test', message);
  // Of 120 errors the first 20 are pushed out; the other 100 leave in two batches of 50, five
  // seconds apart.
  expect(messages(queued())).toEqual(numbered(21, 120));
  await jest.advanceTimersByTimeAsync(5000);
  expect(queued()).toHaveLength(50);
  await jest.advanceTimersByTimeAsync(5000);
  expect(sentBatches()).toEqual([numbered(21, 70), numbered(71, 120)]);
  expect(queued()).toEqual([]);
});

test('errors that come while a batch is on its way are neither lost nor sent twice', async () => {
  for (const message of numbered(201, 300)) logClientError('test', message);
  // While 201 to 250 are being sent, 30 more arrive and the limit of 100 leaves 231 to 330. Only
  // 231 to 250 may then go; removing the first 50 entries by count would lose 251 to 280.
  post.mockImplementationOnce(async () => {
    for (const message of numbered(301, 330)) logClientError('test', message);
    return { data: {} } as never;
  });
  await flushClientErrorLogs();
  expect(messages(queued())).toEqual(numbered(251, 330));
});

test('a batch that the service did not take stays', async () => {
  logClientError('test', 'stays');
  post.mockRejectedValueOnce(new Error('offline'));
  await flushClientErrorLogs();
  expect(messages(queued())).toEqual(['stays']);
  // The rejection was for one call, so this second attempt succeeds and empties the queue.
  await flushClientErrorLogs();
  expect(queued()).toEqual([]);
});

test('a damaged queue counts as empty', () => {
  keyValueStore.set(KEY, '{"half":');
  logClientError('test', 'after the damage');
  expect(messages(queued())).toEqual(['after the damage']);
});

test('an uncaught error is stored before the app ends', () => {
  const errorUtils = (globalThis as unknown as { ErrorUtils: { getGlobalHandler(): ErrorHandler } })
    .ErrorUtils;
  type ErrorHandler = (error: unknown, isFatal: boolean) => void;
  // The check sits inside the previous handler, so it looks at the store at the very moment the
  // app would end.
  const end = jest.fn(() => expect(queued()).toHaveLength(1));
  (errorUtils as unknown as { setGlobalHandler(handler: ErrorHandler): void }).setGlobalHandler(end);
  installFatalErrorLogger();
  // Installing twice must still lead to one stored error and one call of the previous handler.
  installFatalErrorLogger();
  const error = Object.assign(new Error('crash'), { stack: 'x'.repeat(5000) });
  errorUtils.getGlobalHandler()(error, true);
  expect(end).toHaveBeenCalledTimes(1);
  // The stack of 5000 characters is stored with its first 3000.
  expect(queued()[0]).toMatchObject({
    source: 'js_fatal',
    context: { isFatal: true, stack: 'x'.repeat(3000) },
  });
});
