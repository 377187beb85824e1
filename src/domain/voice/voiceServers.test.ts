import { bestResult, connectionOf, type VoiceServerMeasurement, validUrls } from './voiceServers';

const reached = (url: string, rttMs: number | null, protocol: string | null = 'udp', connectMs = 300) =>
  ({ url, ok: true, connectMs, rttMs, protocol }) satisfies VoiceServerMeasurement;
const failed = { url: 'x', ok: false, error: 'timeout' } satisfies VoiceServerMeasurement;

test.each<[string, VoiceServerMeasurement[], string | null]>([
  ['the shortest way', [reached('a', 80), reached('b', 20), failed], 'b'],
  ['UDP before a shorter way', [reached('a', 80), reached('b', 20, 'tcp')], 'a'],
  ['a way that is only known by the time of joining', [reached('a', 110), reached('b', null)], 'b'],
  ['the first of equals', [reached('a', 20), reached('b', 20)], 'a'],
  ['none', [failed], null],
])('the best server is that with %s', (_, results, best) => {
  expect(bestResult(results)).toBe(best);
});

test('only addresses of rooms are offered', () => {
  const urls = ['wss://a', 'https://b', 7, 'ws://c'];
  expect([validUrls(urls), validUrls('wss://a'), validUrls(undefined)]).toEqual([
    ['wss://a', 'ws://c'],
    [],
    [],
  ]);
});

test('what is known of a connection is that of the pair in use', () => {
  const pair = { type: 'candidate-pair', state: 'succeeded', localCandidateId: 'l' };
  const parts = [
    { ...pair, state: 'failed', nominated: true, currentRoundTripTime: 9 },
    { ...pair, currentRoundTripTime: 8 },
    { ...pair, nominated: true, currentRoundTripTime: 0.0421 },
  ];
  const statistics = new Map<string, object>([
    ['l', { protocol: 'udp' }],
    ...parts.map((part, at) => [`${at}`, part] as const),
  ]);
  expect(connectionOf(statistics as never)).toEqual({ rttMs: 42, protocol: 'udp' });
});
