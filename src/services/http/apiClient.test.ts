import { createServer, type IncomingHttpHeaders, type Server, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { AppUser } from '@/domain/account/appUser';
import * as appState from '@/platform/appState';
import { replaceClock } from '@/platform/clock';
import { config } from '@/platform/config';
import { useSession } from '@/services/auth/session';
import { useAuthStore } from '@/store/account/auth';
import { isNetworkError, statusOf } from '@/sync/networkErrors';
import { adoptChain, getApiUrl } from './activeLine';
import { apiClient } from './apiClient';
import { initApiUrl } from './apiLines';
import { requestsInFlight } from './appTraffic';
import { payloadOf } from './payloadOf';
import { isSessionExpiredError } from './sessionErrors';

jest.mock('axios', () => jest.requireActual('axios/dist/node/axios.cjs'));
jest.mock('./loadTransport', () => ({ loadTransport: async () => jest.requireActual('./transport') }));
jest.mock('./apiLines', () => ({
  ...jest.requireActual('./apiLines'),
  initApiUrl: jest.fn(async () => {}),
}));
const mockSession = { cookie: 'session=1', read: jest.fn() };
jest.mock('@/services/auth/authCookie', () => ({ getAuthCookie: () => mockSession.cookie }));
jest.mock('@/services/auth/authClient', () => ({ authClient: { getSession: () => mockSession.read() } }));

interface Seen {
  url?: string;
  headers: IncomingHttpHeaders;
}

/** Null drops the connection, "never" leaves it waiting. */
type Answer = { status: number; body?: unknown; page?: string } | null | 'never';

/** A line of the service. */
class Line {
  readonly seen: Seen[] = [];
  answer: (request: Seen) => Answer = () => ({ status: 200 });
  url = '';
  private readonly server: Server = createServer((request, response) => {
    const seen = { url: request.url, headers: request.headers };
    this.seen.push(seen);
    request.resume().on('end', () => this.reply(response, this.answer(seen)));
  });

  private reply(response: ServerResponse, answer: Answer) {
    if (answer === 'never') return;
    if (!answer) return response.destroy();
    if (answer.status === 204) return response.writeHead(204).end();
    if (answer.page)
      return response.writeHead(answer.status, { 'content-type': 'text/html' }).end(answer.page);
    const body = answer.body ?? { success: answer.status === 200, data: { line: this.url } };
    response.writeHead(answer.status, { 'content-type': 'application/json' }).end(JSON.stringify(body));
  }

  async open() {
    await new Promise<void>((resolve) => this.server.listen(0, '127.0.0.1', resolve));
    this.url = `http://127.0.0.1:${(this.server.address() as AddressInfo).port}`;
  }

  close() {
    this.server.closeAllConnections();
    this.server.close();
  }
}

let first: Line;
let second: Line;
const endSession = jest.spyOn(useAuthStore.getState(), 'clearUser');
const timers: (() => void)[] = [];
const letTimePass = () => {
  for (const task of timers.splice(0)) task();
};
const user = { id: 1 } as unknown as AppUser;

beforeAll(() => {
  replaceClock({ setTimeout: (task) => timers.push(task) as never });
});

beforeEach(async () => {
  first = new Line();
  second = new Line();
  await Promise.all([first.open(), second.open()]);
  config.apiUrl = '';
  adoptChain([first.url, second.url]);
  mockSession.cookie = 'session=1';
  mockSession.read.mockReset().mockResolvedValue({ data: { user }, error: null });
  endSession.mockClear();
  useSession.setState({ isMissed: false });
  for (const level of ['info', 'warn'] as const) jest.spyOn(console, level).mockImplementation();
  jest.spyOn(appState, 'isAppActive').mockReturnValue(true);
  useAuthStore.setState({ user, isLoggingOut: false });
});

afterEach(() => {
  expect(requestsInFlight()).toBe(0);
  letTimePass();
  first.close();
  second.close();
  jest.restoreAllMocks();
});

const refusal = { success: false, data: null, error: 'UNAUTHORIZED' };
const unauthorized = () => ({ status: 401, body: refusal });

/** The session's answer comes once all requests that are out have been refused. */
const afterAllRefusals = (answer: unknown) => async () => {
  while (requestsInFlight() > 0) await new Promise((resolve) => setImmediate(resolve));
  return answer;
};

describe('lines', () => {
  it('sends a request that got no answer again on the next line, under the same id', async () => {
    first.answer = () => null;
    const { data } = await apiClient.post('/api/water', { glasses: 1 });
    expect(data.line).toBe(second.url);
    const [lost, repeated] = [first.seen[0], second.seen[0]];
    expect(repeated?.headers['x-request-id']).toMatch(/.{20}/);
    expect(repeated?.headers['x-request-id']).toBe(lost?.headers['x-request-id']);
    expect(lost?.headers).toMatchObject({ cookie: 'session=1', 'x-client-id': expect.any(String) });
  });

  it('follows a line that changed meanwhile without moving the chain', async () => {
    first.answer = () => {
      adoptChain([second.url, first.url]);
      return null;
    };
    const { data } = await apiClient.get('/api/tasks');
    expect(data.line).toBe(second.url);
    expect(getApiUrl()).toBe(second.url);
  });

  it('fails at the end of the chain, and has the lines measured again', async () => {
    first.answer = () => null;
    second.answer = () => null;
    const failure = await apiClient.get('/api/tasks').catch((error) => error);
    expect(failure.response).toBeUndefined();
    expect([first.seen.length, second.seen.length]).toEqual([1, 1]);
    expect(initApiUrl).toHaveBeenCalledWith(true);
  });

  it.each([200, 401, 404, 521])(
    'takes a page with status %i for no answer of the service',
    async (status) => {
      first.answer = () => ({ status, page: '<h1>Welcome to our hotel</h1>' });
      const { data } = await apiClient.post('/api/goals', {});
      expect(data.line).toBe(second.url);
      second.answer = first.answer;
      const failure = await apiClient.post('/api/goals', {}).catch((error) => error);
      expect([isNetworkError(failure), statusOf(failure)]).toEqual([true, undefined]);
      expect(endSession).not.toHaveBeenCalled();
    },
  );

  it('takes a success without content for an answer', async () => {
    first.answer = () => ({ status: 204 });
    expect(await payloadOf('errors.api.save_failed', apiClient.delete('/api/goals/1'))).toBeNull();
    expect(getApiUrl()).toBe(first.url);
  });

  it('counts a time-out as no answer and a refusal as one', async () => {
    first.answer = () => ({ status: 409, body: { success: false, data: null, error: 'IN_USE' } });
    const refused = await apiClient.put('/api/x').catch((error) => error);
    expect(refused.response).toMatchObject({ status: 409, data: { error: 'IN_USE' } });
    expect(getApiUrl()).toBe(first.url);

    adoptChain([second.url]);
    second.answer = () => 'never';
    const late = await apiClient.get('/api/x', { timeout: 30 }).catch((error) => error);
    expect(late.code).toBe('ECONNABORTED');
  });

  it('leaves a cancelled request and the line alone', async () => {
    const abort = new AbortController();
    first.answer = () => {
      abort.abort();
      return null;
    };
    await expect(apiClient.get('/api/x', { signal: abort.signal })).rejects.toMatchObject({
      code: 'ERR_CANCELED',
    });
    expect(getApiUrl()).toBe(first.url);
    expect(second.seen).toHaveLength(0);
  });
});

describe('session', () => {
  it('is read once for all requests that were refused together, which then succeed', async () => {
    first.answer = () => (first.seen.length <= 2 ? unauthorized() : { status: 200 });
    mockSession.read.mockImplementation(afterAllRefusals({ data: { user }, error: null }));
    const replies = await Promise.all([apiClient.get('/api/a'), apiClient.get('/api/b')]);
    expect(replies.map(({ data }) => data.success)).toEqual([true, true]);
    expect(mockSession.read).toHaveBeenCalledTimes(1);
  });

  it('is not read again for a request that is refused twice', async () => {
    first.answer = unauthorized;
    await expect(apiClient.get('/api/a')).rejects.toMatchObject({ response: { status: 401 } });
    expect(first.seen).toHaveLength(2);
    expect(mockSession.read).toHaveBeenCalledTimes(1);
  });

  it.each([
    ['the read failed', { data: null, error: { status: 500 } }, true],
    ['the app is in the background', { data: null, error: null }, false],
  ])('stays when %s', async (_, answer, isActive) => {
    jest.spyOn(appState, 'isAppActive').mockReturnValue(isActive);
    first.answer = unauthorized;
    mockSession.read.mockResolvedValue(answer);
    await expect(apiClient.get('/api/a')).rejects.toMatchObject({ response: { status: 401 } });
    expect(useAuthStore.getState().user).toBe(user);
  });

  it('ends once for all requests when the service knows no user any more', async () => {
    const expire = async () => {
      useAuthStore.setState({ user });
      const results = await Promise.allSettled([apiClient.get('/api/a'), apiClient.get('/api/b')]);
      for (const result of results) {
        expect(isSessionExpiredError((result as PromiseRejectedResult).reason)).toBe(true);
      }
    };
    first.answer = unauthorized;
    mockSession.read.mockImplementation(afterAllRefusals({ data: null, error: null }));
    await expire();
    expect(useAuthStore.getState().user).toBeNull();
    await expire();
    expect(endSession).toHaveBeenCalledTimes(1);
    letTimePass();
    await expire();
    expect(endSession).toHaveBeenCalledTimes(2);
  });

  it('ends without asking the service when the cookie is gone', async () => {
    mockSession.cookie = '';
    expect(isSessionExpiredError(await apiClient.get('/api/a').catch((error) => error))).toBe(true);
    expect(first.seen).toHaveLength(0);
    expect(useAuthStore.getState().user).toBeNull();
  });

  it.each([
    ['is missed by whoever began without one', null, true],
    ['is not missed by what is left from before a sign-out', user, false],
  ])('%s', async (_, asker, isMissed) => {
    useAuthStore.setState({ user: asker });
    mockSession.cookie = asker ? 'session=1' : '';
    first.answer = () => {
      useAuthStore.setState({ user: null });
      return unauthorized();
    };
    mockSession.read.mockResolvedValue({ data: null, error: null });
    expect(isSessionExpiredError(await apiClient.get('/api/a').catch((error) => error))).toBe(true);
    expect(useSession.getState().isMissed).toBe(isMissed);
  });
});

describe('a change of user', () => {
  const other = { id: 2 } as unknown as AppUser;

  it('cancels what is asked during a sign-out', async () => {
    useAuthStore.setState({ isLoggingOut: true });
    await expect(apiClient.get('/api/a')).rejects.toMatchObject({ code: 'ERR_CANCELED' });
    expect(first.seen).toHaveLength(0);
  });

  it.each([
    ['the answer', () => 'never' as const, () => first.seen.length > 0],
    ['the session', unauthorized, () => mockSession.read.mock.calls.length > 0],
  ])('ends at once what the last user asked, also while it waits for %s', async (_, answer, isWaiting) => {
    first.answer = answer;
    let endRead = (_: unknown) => {};
    const read = new Promise((resolve) => {
      endRead = resolve;
    });
    mockSession.read.mockReturnValue(read);
    let failure: unknown;
    apiClient.get('/api/a').catch((error) => {
      failure = error;
    });
    while (!isWaiting()) await new Promise((resolve) => setImmediate(resolve));
    useAuthStore.setState({ user: null });
    // The device is cleared right after.
    await new Promise((resolve) => setImmediate(resolve));
    expect(isSessionExpiredError(failure)).toBe(true);
    endRead({ data: null, error: null });
  });

  it.each([
    ['keeps a late answer from the next user', { status: 200 }],
    ["does not repeat a write in the next user's name", null],
  ])('%s', async (_, answer) => {
    first.answer = () => {
      useAuthStore.setState({ user: other });
      return answer;
    };
    await expect(apiClient.post('/api/a')).rejects.toMatchObject({ code: 'ERR_CANCELED' });
    expect(second.seen).toHaveLength(0);
  });
});
