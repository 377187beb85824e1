import { replaceClock } from '@/platform/clock';
import { routedFetch } from './routedFetch';

const mockLines = { all: ['https://a', 'https://b', 'https://c', 'https://d', 'https://e'], current: 0 };

jest.mock('@/services/http/apiLines', () => ({
  getApiUrl: () => mockLines.all[mockLines.current],
  initApiUrl: async () => {},
  switchToNextFallback: () => !!mockLines.all[mockLines.current + 1] && ++mockLines.current > 0,
}));

const silence = () => Promise.reject(new TypeError('Network request failed'));
const silenceAfterMove = () => {
  mockLines.current++;
  return silence();
};

const answer = (status: number) => () => Response.json({}, { status });
const hotelPage = () => new Response('<h1>Wi-Fi', { headers: { 'content-type': 'text/html' } });

test.each([
  ['any status is an answer', 0, [answer(500)], 'a', 500],
  ['the next line takes over', 0, [silence, answer(200)], 'ab', 200],
  ["a page that isn't the service's is no answer", 3, [hotelPage, hotelPage], 'de', null],
  ['four attempts are enough', 0, [silence, silence, silence, silence, silence], 'abcd', null],
  ['the last line has no successor', 4, [silence], 'e', null],
  ['a line that another request has left is not left twice', 0, [silenceAfterMove, answer(200)], 'ab', 200],
])('%s', async (_, first, answers: (() => Response | Promise<Response>)[], asked, status) => {
  mockLines.current = first;
  const urls: string[] = [];
  const ids = new Set<string | null>();
  global.fetch = jest.fn(async (url: string, { headers }: { headers: Headers }) => {
    urls.push(url);
    ids.add(headers.get('x-request-id'));
    expect(headers.get('x-kept')).toBe('1');
    return answers[urls.length - 1]?.();
  }) as unknown as typeof fetch;
  const result = await routedFetch('https://built-with/api/v2/auth/x?y=1', {
    headers: { 'x-kept': '1' },
  }).catch(() => null);
  expect(urls).toEqual([...asked].map((line) => `https://${line}/api/v2/auth/x?y=1`));
  expect(result?.status ?? null).toBe(status);
  // A code counts once: the service must know an attempt that only lost its answer.
  expect([...ids]).toEqual([expect.stringMatching(/.{20}/)]);
});

test('what is tried again after no answer is the same request, and nothing else is', async () => {
  mockLines.current = 4;
  const ids: (string | null)[] = [];
  for (const [code, answered] of [
    ['111111', silence],
    ['111111', hotelPage],
    ['111111', answer(200)],
    ['111111', silence],
    ['222222', answer(200)],
  ] as const) {
    global.fetch = jest.fn(async (_, { headers }: { headers: Headers }) => {
      ids.push(headers.get('x-request-id'));
      return answered();
    }) as unknown as typeof fetch;
    await routedFetch('https://x/sign-in', { method: 'POST', body: code }).catch(() => null);
  }
  expect(ids.map((id) => ids.indexOf(id))).toEqual([0, 0, 0, 3, 4]);
});

describe('an attempt without an end', () => {
  const hang = () => {
    global.fetch = jest.fn(
      (_, init) =>
        new Promise((_resolve, reject) => {
          init.signal.addEventListener('abort', () => reject(new Error('aborted')));
        }),
    ) as unknown as typeof fetch;
  };

  test('is given up for the next line after ten seconds', async () => {
    hang();
    mockLines.current = 3;
    const waits: number[] = [];
    const restore = replaceClock({
      setTimeout(task, ms) {
        waits.push(ms);
        return setTimeout(task, 0);
      },
    });
    await expect(routedFetch('https://x/y')).rejects.toThrow();
    restore();
    expect(waits).toEqual([10_000, 10_000]);
  });

  test('ends for good when the caller cancels it', async () => {
    hang();
    mockLines.current = 0;
    const caller = new AbortController();
    const request = routedFetch('https://x/y', { signal: caller.signal });
    caller.abort();
    await expect(request).rejects.toThrow();
    expect(fetch).toHaveBeenCalledTimes(1);
  });
});
