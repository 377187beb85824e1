import type { NetworkEvent } from '@/platform/networkEvents';

const primary = 'https://primary.test';
const a = 'https://a.test';
const b = 'https://b.test';
const mainland = 'https://mainland.test';
const proxy = 'https://proxy.test';
const KEY = 'api_endpoint_cache_v1';

let mockNetworkListener: (event: NetworkEvent) => void;
jest.mock('@/platform/networkEvents', () => ({
  onNetworkEvent: (listener: typeof mockNetworkListener) => {
    mockNetworkListener = listener;
  },
}));

/** Milliseconds until a host answers; one that isn't named never does. */
let latency: Record<string, number>;
let country: string;
const asked: string[] = [];

function fakeFetch(url: string, { signal }: RequestInit): Promise<Response> {
  asked.push(url);
  const ms = latency[new URL(url).origin];
  return new Promise((resolve, reject) => {
    const reply = { ok: true, status: 200, json: async () => ({ country }) } as Response;
    if (ms !== undefined) setTimeout(() => resolve(reply), ms);
    signal?.addEventListener('abort', () =>
      reject(Object.assign(new Error('Aborted'), { name: 'AbortError' })),
    );
  });
}

/** The app as it starts, with the line that an earlier run stored. */
async function start(stored?: unknown, apiUrl = '') {
  jest.resetModules();
  const { config } = require('@/platform/config') as typeof import('@/platform/config');
  Object.assign(config, {
    apiUrl,
    geoUrl: 'https://geo.test/country',
    lines: { primary, alternativeA: a, alternativeB: b, mainlandApi: mainland, mainlandProxy: proxy },
  });
  const { appStorage } = require('@/platform/storage') as typeof import('@/platform/storage');
  if (stored) await appStorage.setItem(KEY, JSON.stringify(stored));
  const lines = require('./apiLines') as typeof import('./apiLines');
  await lines.bootstrapApiUrl();
  return { ...lines, stored: async () => JSON.parse((await appStorage.getItem(KEY)) ?? 'null') };
}

const healthChecks = () => asked.filter((url) => url.endsWith('/health')).length;

beforeEach(() => {
  jest.useFakeTimers();
  globalThis.fetch = fakeFetch as typeof fetch;
  latency = { [primary]: 300, [a]: 300, [b]: 300, [mainland]: 300, [proxy]: 300, 'https://geo.test': 50 };
  country = 'DE';
  asked.length = 0;
});

afterEach(() => {
  jest.clearAllTimers();
  jest.useRealTimers();
});

it.each([
  ['nothing is stored', undefined, b],
  ['a line is stored', { url: proxy, country: 'DE', savedAt: 1 }, proxy],
  ['the stored line is none of ours', { url: 'https://elsewhere.test', country: null, savedAt: 1 }, b],
  ['the stored record is damaged', [7], b],
])('starts without asking the network when %s', async (_, stored, url) => {
  const lines = await start(stored);
  expect(lines.getApiUrl()).toBe(url);
  expect(asked).toEqual([]);
});

it('measures the lines once idle, moves to a clearly faster one and remembers it', async () => {
  latency[a] = 100;
  const lines = await start({ url: b, country: 'DE', savedAt: 1 });
  await jest.advanceTimersByTimeAsync(8000);
  expect(lines.getApiUrl()).toBe(b);
  await jest.advanceTimersByTimeAsync(5000);
  expect(lines.getApiUrl()).toBe(a);
  expect(await lines.stored()).toMatchObject({ url: a, country: 'DE' });
  expect(lines.getLastDetectionInfo()).toMatchObject({
    country: 'DE',
    apiUrl: a,
    port: '443',
    route: 'hk',
    chain: [a, primary, b, mainland, proxy],
    chainIndex: 0,
  });
});

it('waits for quiet, and excuses a line that is busy with the app itself', async () => {
  const lines = await start({ url: b, country: 'DE', savedAt: 1 });
  lines.trackRequestStart();
  const reprobe = lines.initApiUrl(true);
  await jest.advanceTimersByTimeAsync(5000);
  expect(healthChecks()).toBe(0);
  lines.trackRequestEnd();
  await jest.advanceTimersByTimeAsync(750);
  expect(healthChecks()).toBe(5);

  delete latency[b];
  lines.markEndpointResponded(b);
  await jest.advanceTimersByTimeAsync(10_000);
  await reprobe;
  expect(lines.getApiUrl()).toBe(b);
});

it('falls back on the usual line of the country when none answers, without remembering it', async () => {
  latency = { 'https://geo.test': 50 };
  const lines = await start({ url: proxy, country: 'CN', savedAt: 1 });
  void lines.initApiUrl(true);
  await jest.advanceTimersByTimeAsync(20_000);
  expect(lines.getApiUrl()).toBe(primary);
  expect(await lines.stored()).toMatchObject({ url: proxy });
});

it('measures again when the connection returns or changes its type, but not at its first report', async () => {
  await start();
  const after = async (event: NetworkEvent) => {
    asked.length = 0;
    mockNetworkListener(event);
    await jest.advanceTimersByTimeAsync(1500);
    return healthChecks() > 0;
  };
  expect(await after({ type: 'wifi', isConnected: true })).toBe(false);
  expect(await after({ type: 'cellular', isConnected: true })).toBe(true);
  expect(await after({ type: 'none', isConnected: false })).toBe(false);
  expect(await after({ type: 'cellular', isConnected: true })).toBe(true);
});

it('stops measuring for a minute after too many requests for it', async () => {
  const lines = await start();
  const measures = async () => {
    asked.length = 0;
    void lines.initApiUrl(true);
    await jest.advanceTimersByTimeAsync(2000);
    return healthChecks() > 0;
  };
  // The first one begins the selection and isn't counted.
  for (let i = 0; i < 4; i++) expect(await measures()).toBe(true);
  expect(await measures()).toBe(false);
  await jest.advanceTimersByTimeAsync(55_000);
  expect(await measures()).toBe(false);
  await jest.advanceTimersByTimeAsync(5000);
  expect(await measures()).toBe(true);
});

it('has no choice in a build for one address', async () => {
  const lines = await start(undefined, 'http://localhost:4000');
  await lines.initApiUrl(true);
  expect([lines.getApiUrl(), lines.getApiRoute()]).toEqual(['http://localhost:4000', 'direct']);
  expect(lines.switchToNextFallback()).toBe(false);
  expect(asked).toEqual([]);
});

it('gives up a health check in time', async () => {
  const lines = await start();
  delete latency[a];
  const probe = lines.probeHealth(`${a}/`, 3000, '[1/5]');
  await jest.advanceTimersByTimeAsync(3000);
  expect(await probe).toEqual({ url: `${a}/`, ok: false, status: null, elapsed: 3000, error: 'timeout' });
  expect(asked).toEqual([`${a}/health`]);
});
