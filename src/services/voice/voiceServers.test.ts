import type { VoiceRoom } from '@/platform/voiceRoom';

jest.mock('@/platform/voiceRoom', () => ({ openVoiceRoom: jest.fn() }));
jest.mock('@/platform/voiceSession', () => ({ hasVoiceRooms: () => true }));
jest.mock('@/services/http/apiClient', () => ({ apiClient: { post: jest.fn() } }));

const [A, B] = ['wss://a.example', 'wss://b.example/'];
const HOUR = 3_600_000;
const RECORD = 'voice_server_probe_v1';
let servers: typeof import('./voiceServers');
let storage: typeof import('@/platform/storage').appStorage;
let post: jest.Mock;
/** Milliseconds until each server answers; null: never. */
let answers: Record<string, number | null>;
const open = new Set<string>();
const fetched = jest.fn();

/** A new run of the app on a device that has kept this. */
async function restart(kept: string): Promise<void> {
  jest.resetModules();
  servers = require('./voiceServers');
  storage = require('@/platform/storage').appStorage;
  await storage.setItem(RECORD, kept);
  post = require('@/services/http/apiClient').apiClient.post;
  post.mockImplementation(async (path: string) =>
    path.endsWith('probe') ? { data: { token: 't', urls: [A, B] } } : { data: null },
  );
  require('@/platform/voiceRoom').openVoiceRoom.mockImplementation(async (): Promise<Partial<VoiceRoom>> => {
    let joined = '';
    return {
      async join(url) {
        // One after the other, or they would slow each other down.
        expect(open.size).toBe(0);
        joined = url;
        open.add(url);
        if (answers[url] === null) await new Promise(() => {});
      },
      leave: async () => void open.delete(joined),
      statistics: async () =>
        new Map([
          [
            'p',
            {
              type: 'candidate-pair',
              state: 'succeeded',
              nominated: true,
              currentRoundTripTime: (answers[joined] ?? 0) / 1000,
            },
          ],
        ]),
    };
  });
}

beforeEach(async () => {
  jest.useFakeTimers({ now: 100 * HOUR });
  fetched.mockReset();
  fetched.mockImplementation(
    (address: string, { signal }: { signal: AbortSignal }) =>
      new Promise((resolve, reject) => {
        const [url] = Object.keys(answers).filter(
          (one) => address === `${one.replace('wss', 'https').replace(/\/$/, '')}/rtc/validate`,
        );
        const ms = answers[url ?? ''];
        if (typeof ms === 'number') setTimeout(resolve, ms);
        signal.addEventListener('abort', () => reject(new Error('aborted')));
      }),
  );
  global.fetch = fetched;
  open.clear();
  answers = { [A]: 300, [B]: 100 };
  await restart('');
});
afterEach(() => jest.useRealTimers());

async function pick(...urls: unknown[]): Promise<string> {
  const picked = servers.pickLiveKitUrl('wss://default', urls.length > 0 ? urls[0] : [A, B]);
  await jest.advanceTimersByTimeAsync(2500);
  return picked;
}

async function probe(): Promise<void> {
  servers.refreshVoiceProbeLater();
  await jest.advanceTimersByTimeAsync(30_000);
}

test('with nothing to choose the service’s own server counts, unmeasured', async () => {
  for (const urls of [undefined, 'wss://a', [A], ['https://a', 'https://b']])
    expect(await pick(urls)).toBe('wss://default');
  expect(fetched).not.toHaveBeenCalled();
});

test('the first to answer is taken, for ten minutes and in whatever order they are offered', async () => {
  expect(await pick()).toBe(B);
  answers = { [A]: 10, [B]: 100 };
  expect(await pick([B, A])).toBe(B);
  await jest.advanceTimersByTimeAsync(600_000);
  expect(await pick()).toBe(A);
});

test('servers that don’t answer hold a call back for two seconds, and are asked again by the next', async () => {
  answers = { [A]: null, [B]: null };
  expect(await pick()).toBe('wss://default');
  answers = { [A]: null, [B]: 1900 };
  expect(await pick()).toBe(B);
});

test('a probe after a call decides for half an hour, also after a restart', async () => {
  answers = { [A]: 20, [B]: 100 };
  await probe();
  expect(open.size).toBe(0);
  expect(post.mock.calls.at(-1)).toMatchObject([
    '/api/voice/livekit/probe-report',
    {
      chosen: A,
      results: [
        { url: A, ok: true, rttMs: 20 },
        { url: B, ok: true, rttMs: 100 },
      ],
    },
  ]);
  await restart((await storage.getItem(RECORD)) ?? '');
  answers = { [A]: 500, [B]: 1 };
  expect([await pick(), fetched.mock.calls.length]).toEqual([A, 0]);
  await probe();
  expect(post).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(HOUR / 2);
  expect(await pick()).toBe(B);
});

test('a probe that reaches nobody is reported and changes nothing', async () => {
  answers = { [A]: null, [B]: null };
  await probe();
  expect(post.mock.calls.at(-1)).toMatchObject([expect.stringContaining('report'), { chosen: null }]);
  expect(await storage.getItem(RECORD)).toBe('');
});
