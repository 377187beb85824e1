import { AxiosError, type AxiosResponse } from 'axios';
import type { AppUser } from '@/domain/account/appUser';
import { appStorage } from '@/platform/storage';
import { settleSession } from '@/services/auth/session';
import { useAuthStore } from '@/store/account/auth';
import { useDebugStore } from '@/store/shell/debug';
import { isNetworkError, NotReadyError } from './networkErrors';
import type { QueuedRequest } from './queuedRequest';
import { onWriteRefused } from './refusedWrites';
import { RequestQueue } from './requestQueue';
import { sendQueuedWith, type WriteHandler } from './writeHandlers';

let mockRecover = () => {};
jest.mock('@/services/reachability', () => ({
  onServiceRecovered: (listener: () => void) => (mockRecover = listener),
  suspectOutage: () => {},
}));

jest.mock('@/platform/otherTabs', () => {
  let last: Promise<unknown> = Promise.resolve();
  const inOneTab = (_: string, work: () => Promise<unknown>) => (last = last.then(work, work));
  return { ...jest.requireActual('@/platform/otherTabs'), inOneTab };
});

const KEY = 'pending_requests_queue';

const refusal = (status: number) =>
  new AxiosError('Request failed', 'ERR_BAD_REQUEST', undefined, null, { status } as AxiosResponse);
const lostConnection = () => new AxiosError('Network Error', 'ERR_NETWORK');
const signIn = (id: string | null) =>
  useAuthStore.setState({ user: id ? ({ id } as AppUser) : null, isLoggingOut: false });

const stored = async (): Promise<QueuedRequest[]> => JSON.parse((await appStorage.getItem(KEY)) ?? '[]');
const storedTypes = async () => (await stored()).map(({ type }) => type);

/** A queue for kinds of writes that only exist here. */
const newQueue = () =>
  new RequestQueue() as Omit<RequestQueue, 'enqueue' | 'clearByType'> & {
    enqueue(type: string, payload: object, options?: object): Promise<string>;
    clearByType(types: string[]): Promise<void>;
  };

let handlers: Record<string, () => Promise<WriteHandler<never>>>;
const handle = (type: string, handler: WriteHandler<never>) => {
  handlers[type] = async () => handler;
};

const running: ReturnType<typeof newQueue>[] = [];

/** A queue of the app's next run; what it sends is noted with the second at which it was sent. */
async function startQueue(types: string[], answer: (payload: object) => unknown = () => 'ok') {
  const queue = newQueue();
  running.push(queue);
  const begun = Date.now();
  const sent: [string, number][] = [];
  const send = async (payload: { name?: string }) => {
    sent.push([payload.name ?? '', (Date.now() - begun) / 1000]);
    return answer(payload);
  };
  for (const type of types) handle(type, { send });
  await queue.initialize();
  return { queue, sent, names: () => sent.map(([name]) => name) };
}

const pass = (ms = 0) => jest.advanceTimersByTimeAsync(ms);

beforeEach(async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
  await appStorage.removeItem(KEY);
  settleSession(null);
  signIn('u1');
  handlers = {};
  sendQueuedWith(handlers as unknown as Parameters<typeof sendQueuedWith>[0]);
});
afterEach(() => Promise.all(running.splice(0).map((queue) => queue.clearAll())));

test('a refused write is tried again at growing intervals and dropped after the fifth refusal', async () => {
  const { queue, sent } = await startQueue(['water_add'], () => Promise.reject(refusal(500)));
  const onGivenUp = jest.fn();
  const onRefused = jest.fn();
  const stop = onWriteRefused(onRefused);
  handle('med_check', { send: () => Promise.reject(refusal(400)), onGivenUp });
  await queue.enqueue('water_add', { name: 'a' });
  await queue.enqueue('med_check', { name: 'b' });
  await pass(90_000);

  const times = sent.map(([, second]) => second);
  const waits = times.slice(1).map((time, index) => time - (times[index] ?? 0));
  expect(waits).toHaveLength(4);
  [4, 8, 16, 32].forEach((wait, index) => {
    expect(waits[index]).toBeGreaterThanOrEqual(wait);
    expect(waits[index]).toBeLessThan(wait + 3);
  });
  expect(onGivenUp).toHaveBeenCalledWith({ name: 'b' });
  expect(onRefused).toHaveBeenCalledTimes(2);
  stop();
  expect([queue.length, await stored()]).toEqual([0, []]);
});

test.each([
  ['a lost connection', lostConnection(), 0],
  ['a service out of breath', refusal(503), 0],
  ['too many requests', refusal(429), 0],
  ['a session that could not be renewed just then', refusal(401), 0],
  ['a write that waits for another', new NotReadyError(), 0],
  ['a refusal', refusal(422), 1],
  ['an error of our own', new TypeError('x'), 1],
])('%s', async (_name, error, retryCount) => {
  let answer = () => Promise.reject(error);
  const { queue } = await startQueue(['water_add'], () => answer());
  await queue.enqueue('water_add', {});
  await pass();
  expect(await stored()).toMatchObject([{ retryCount }]);

  answer = () => Promise.resolve() as never;
  await pass(8000);
  expect(queue.length).toBe(0);
});

test('a refusal that means "already done" ends the write', async () => {
  const { queue } = await startQueue([]);
  handle('med_check', { send: () => Promise.reject(refusal(404)), alreadyDone: [404] });
  await queue.enqueue('med_check', {});
  await pass();
  expect(queue.length).toBe(0);
});

test('a write that was sent into a dead line is sent again as soon as the service is back', async () => {
  const { queue } = await startQueue([]);
  const ids: string[] = [];
  handle('water_add', {
    send: (_payload, { headers, signal }) => {
      ids.push(Object.values(headers).join());
      if (ids.length > 1) return Promise.resolve();
      return new Promise((_, reject) => signal?.addEventListener('abort', () => reject(lostConnection())));
    },
  });
  await queue.enqueue('water_add', {});
  await pass(20_000);
  mockRecover();
  await pass(5000);
  expect([queue.length, ids.length, new Set(ids).size]).toEqual([0, 2, 1]);
});

test('writes of one line wait for each other, and for no others', async () => {
  let isDown = true;
  const { queue, names } = await startQueue(
    ['start', 'pause', 'edit'],
    ({ isHeld }: { isHeld?: boolean }) => isDown && isHeld && Promise.reject(lostConnection()),
  );
  const writes: [type: string, payload: object, line?: string][] = [
    ['start', { name: 'start', isHeld: true }, 'focus'],
    ['pause', { name: 'pause' }, 'focus'],
    ['edit', { name: 'note' }],
    ['edit', { name: 'p1', isHeld: true }, 'page 1'],
    ['edit', { name: 'p2' }, 'page 2'],
    ['edit', { name: 'p1 again' }, 'page 1'],
  ];
  await Promise.all(writes.map(([type, payload, line]) => queue.enqueue(type, payload, { line })));
  await pass(100);
  expect(names()).toEqual(['start', 'note', 'p1', 'p2']);

  isDown = false;
  await pass(2000);
  expect(names().slice(4)).toEqual(['start', 'pause', 'p1', 'p1 again']);
  expect(queue.length).toBe(0);
});

test('no bad item holds up the others, and the debug log says what waits', async () => {
  const whole = { retryCount: 0, createdAt: '2024-05-10T00:00:00Z' };
  await appStorage.setItem(
    KEY,
    JSON.stringify([
      null,
      { ...whole, id: 'damaged', type: 'water_add' },
      { ...whole, id: 'a', type: 'habit_log', payload: { name: 'unknown' } },
      { ...whole, id: 'b', type: 'med_check', payload: { name: 'endless' } },
      { ...whole, id: 'c', type: 'water_add', payload: { name: 'good', text: 'private' } },
    ]),
  );
  useDebugStore.setState({ isEnabled: true, logs: [] });
  let end = () => {};
  const { queue, names } = await startQueue(['med_check', 'water_add'], ({ name }: { name?: string }) =>
    name === 'endless' ? new Promise<void>((resolve) => (end = resolve)) : null,
  );
  await pass(80_000);
  expect(names()).toEqual(['endless', 'good']);
  const { logs } = useDebugStore.getState();
  expect(logs[0]?.data).toMatchObject([
    { type: 'habit_log', why: 'nothing handles it' },
    { type: 'med_check', why: 'its last attempt has not ended' },
  ]);
  expect(JSON.stringify(logs)).not.toContain('private');

  end();
  await pass();
  expect(queue.getSnapshot().map(({ id }) => id)).toEqual(['a']);
  useDebugStore.setState({ isEnabled: false, logs: [] });
});

test('a write counts once it is enqueued: the next run of the app sends it, in its place', async () => {
  const first = await startQueue(['water_add'], () => Promise.reject(lostConnection()));
  const id = await first.queue.enqueue('water_add', { name: 'a' });
  // The app dies while a feature sends this one itself.
  await first.queue.enqueue('med_check', { name: 'b' }, { isBeingSent: true });
  await pass(20_000);
  expect(first.names()).not.toContain('b');
  const left = (await appStorage.getItem(KEY)) ?? '';
  await first.queue.clearAll();
  await appStorage.setItem(KEY, left);
  await pass(3000);

  const second = newQueue();
  const sent: unknown[] = [];
  const requests: unknown[] = [];
  for (const type of ['water_add', 'med_check'])
    handle(type, { send: async (payload, options) => requests.push(options) && sent.push(payload) });
  // Written before a slow disk has given the stored items: it must neither replace them nor overtake them.
  const read = appStorage.getItem;
  const slowRead = jest.spyOn(appStorage, 'getItem').mockImplementationOnce(async (key) => {
    await new Promise((resolve) => setTimeout(resolve, 1000));
    return read(key);
  });
  const early = second.enqueue('water_add', { name: 'c' });
  await pass(5000);
  await early;
  slowRead.mockRestore();
  expect(sent).toEqual([{ name: 'a' }, { name: 'b' }, { name: 'c' }]);
  // The service may have taken it from the first run already.
  expect(requests[0]).toHaveProperty(['headers', 'x-request-id'], id);
  expect(await stored()).toEqual([]);
});

test('two tabs of a browser leave each other’s writes in the stored queue', async () => {
  const lost = () => Promise.reject(lostConnection());
  const [one, other] = [await startQueue(['water_add'], lost), await startQueue(['water_add'], lost)];
  // At the same time: either may be closed right after that.
  await Promise.all([
    one.queue.enqueue('water_add', { name: 'a' }),
    other.queue.enqueue('water_add', { name: 'b' }),
  ]);
  expect(await stored()).toHaveLength(2);
  const id = await one.queue.enqueue('water_add', { name: 'c' });
  await one.queue.remove(id);
  expect((await stored()).map(({ payload }) => payload.name).sort()).toEqual(['a', 'b']);
  await one.queue.clearAll();
  expect(await stored()).toEqual([]);
});

test('a device clock that is set back does not put off what waits', async () => {
  let isDown = true;
  const { queue } = await startQueue(['water_add'], () => isDown && Promise.reject(lostConnection()));
  await queue.enqueue('water_add', {});
  await pass();
  isDown = false;
  jest.setSystemTime(Date.now() - 86_400_000);
  await pass(5000);
  expect(queue.length).toBe(0);
});

test('what its feature could not send itself goes through the queue', async () => {
  const { queue, names } = await startQueue(['task_create']);
  const id = await queue.enqueue('task_create', { name: 'a' }, { isBeingSent: true });
  await pass(10_000);
  expect(names()).toEqual([]);
  await queue.putBack(id);
  await pass();
  expect(names()).toEqual(['a']);
});

test('a store that can not be read at first keeps what it holds', async () => {
  await appStorage.setItem(KEY, JSON.stringify([]));
  const old = { id: 'old', type: 'habit_log', payload: {}, retryCount: 0, createdAt: '' };
  await appStorage.setItem(KEY, JSON.stringify([old]));
  jest.spyOn(appStorage, 'getItem').mockRejectedValueOnce(new Error('locked'));
  const { queue } = await startQueue([]);
  expect(queue.length).toBe(0);
  await queue.enqueue('habit_decrement', {});
  expect(await storedTypes()).toEqual(['habit_log', 'habit_decrement']);

  await appStorage.setItem(KEY, '{damaged');
  const next = await startQueue(['water_add']);
  await next.queue.enqueue('water_add', { name: 'a' });
  await pass();
  expect(next.names()).toEqual(['a']);
});

test('what comes is sent also where the store can never be read', async () => {
  const reading = jest.spyOn(appStorage, 'getItem').mockRejectedValue(new Error('not opened'));
  const { queue, names } = await startQueue(['water_add']);
  await queue.enqueue('water_add', { name: 'a' });
  await pass();
  expect([queue.isRead, names(), queue.length]).toEqual([true, ['a'], 0]);
  reading.mockRestore();
});

test("nobody's writes go out in another one's session", async () => {
  const { queue, names } = await startQueue(['water_add']);
  signIn(null);
  signIn('u1');
  settleSession({ id: 'u2' });
  await queue.enqueue('water_add', { name: 'while accounts change' });
  await pass(10_000);
  expect(names()).toEqual([]);

  settleSession({ id: 'u1' });
  await pass();
  expect(names()).toEqual(['while accounts change']);

  handle('med_check', { send: () => Promise.reject(lostConnection()) });
  await queue.enqueue('med_check', { name: 'of u1' });
  await pass();
  signIn(null);
  await pass(10_000);
  expect(queue.length).toBe(1);
  settleSession({ id: 'u2' });
  signIn('u2');
  await pass(10_000);
  expect([queue.length, names()]).toEqual([0, ['while accounts change']]);
});

test('a flush waits for the writes to leave, but not for ever', async () => {
  const { queue } = await startQueue(
    ['water_add'],
    () => new Promise((resolve) => setTimeout(resolve, 1000)),
  );
  void queue.enqueue('water_add', {});
  let isDone = false;
  void queue.flush().then(() => (isDone = true));
  await pass(900);
  expect(isDone).toBe(false);
  await pass(400);
  expect([isDone, queue.length]).toEqual([true, 0]);

  handle('med_check', { send: () => new Promise(() => {}) });
  void queue.enqueue('med_check', {});
  isDone = false;
  void queue.flush({ timeoutMs: 3000 }).then(() => (isDone = true));
  await pass(3300);
  expect(isDone).toBe(true);
  await queue.clearByType(['med_check', 'water_add']);
  expect(await stored()).toEqual([]);
});

test.each([
  ['no answer', lostConnection(), true],
  ['an answer that took too long', new AxiosError('too slow', 'ECONNABORTED'), true],
  ['a request held back while the network is paused', new Error('网络请求被暂停'), true],
  ['an error status', refusal(503), false],
  ['an error of our own', new Error('refused'), false],
  ['no error', null, false],
])('%s as a transport failure', (_name, error, expected) => {
  expect(isNetworkError(error)).toBe(expected);
});
