/*
 * Checks how a line is chosen and ranked from finished measurements; no request is made.
 */
import { chooseEndpoint, type EndpointProbeResult, portOf, rankEndpoints } from './endpointChoice';

/**
 * "busy" is the one error that still counts as healthy.
 */
const probe = (url: string, elapsed: number, error: string | null = null): EndpointProbeResult => ({
  url,
  ok: error === null || error === 'busy',
  status: error ? null : 200,
  elapsed,
  error,
});

describe('chooseEndpoint', () => {
  const current = 'https://now';

  // A rival has to pass both limits. 210 against 300 is within 70 % but saves only 90 ms; 750
  // against 1000 saves 250 ms but is above 700; 200 against 300 passes both.
  it.each([
    ['keeps the fastest', [probe(current, 100), probe('https://b', 90_000)], current],
    ['stays when a rival saves less than 100 ms', [probe(current, 300), probe('https://b', 210)], current],
    ['stays when a rival saves less than a third', [probe(current, 1000), probe('https://b', 750)], current],
    ['moves to a clearly faster rival', [probe(current, 300), probe('https://b', 200)], 'https://b'],
    ['stays on a line that was busy', [probe(current, 3000, 'busy'), probe('https://b', 20)], current],
    [
      'leaves a dead line for any other',
      [probe(current, 5, 'refused'), probe('https://b', 2900)],
      'https://b',
    ],
    ['takes the first of equals', [probe('https://b', 50), probe('https://c', 50)], 'https://b'],
    ['finds none when all are dead', [probe(current, 3000, 'timeout')], undefined],
  ])('%s', (_, results, url) => {
    expect(chooseEndpoint(results, current)?.url).toBe(url);
  });
});

it('ranks the pinned line, then the healthy ones by speed, then the rest as preferred', () => {
  // Speed counts only among healthy lines: "dead-2" failed after 1 ms, yet comes behind "dead-1",
  // which is preferred. The pinned line leads although "fast" and "slow" are both quicker.
  const results = [
    probe('dead-2', 1, 'refused'),
    probe('slow', 900),
    probe('dead-1', 3000, 'timeout'),
    probe('pinned', 950),
    probe('fast', 100),
  ];
  const preferred = ['dead-1', 'dead-2', 'fast', 'pinned', 'slow'];
  expect(rankEndpoints(results, preferred, 'pinned')).toEqual(['pinned', 'fast', 'slow', 'dead-1', 'dead-2']);
});

// A parsed URL leaves its port empty when it is the protocol's default, so the protocol has to
// supply it.
it.each([
  ['https://a.example', '443'],
  ['http://a.example/x', '80'],
  ['http://a.example:4000', '4000'],
  ['nonsense', 'unknown'],
])('reads the port of %s', (url, port) => {
  expect(portOf(url)).toBe(port);
});
