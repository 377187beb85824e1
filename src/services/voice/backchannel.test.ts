import { loadCue } from '@/platform/cuePlayer';
import { apiClient } from '@/services/http/apiClient';
import { playBackchannel, prepareBackchannel, releaseBackchannel } from './backchannel';

jest.mock('@/platform/cuePlayer', () => ({ loadCue: jest.fn() }));
jest.mock('@/services/http/apiClient', () => ({ apiClient: { get: jest.fn() } }));

const get = jest.mocked(apiClient.get);
let played: string[];
let open: Set<string>;
const answers = new Map<string, (urls: string[]) => void>();

beforeEach(() => {
  jest.clearAllMocks();
  releaseBackchannel();
  [played, open] = [[], new Set()];
  jest.mocked(loadCue).mockImplementation((url) => {
    open.add(url);
    return {
      isReady: () => !url.startsWith('late'),
      play: () => void played.push(url),
      release: () => void open.delete(url),
    };
  });
  get.mockImplementation(
    (_, options) =>
      new Promise((resolve) => {
        const { voice } = (options as { params: { voice: string } }).params;
        answers.set(voice, (urls) => resolve({ data: { clips: urls.map((url) => ({ url })) } } as never));
      }),
  );
});

async function load(voice: string, urls: string[]) {
  const done = prepareBackchannel(voice);
  answers.get(voice)?.(urls);
  await done;
}

test.each([
  [['a', 'b'], 'abababab'],
  [['a'], 'aaaaaaaa'],
  [['late', 'a'], 'aaaaaaaa'],
])('of %j no sound that has another beside it is heard twice in a row', async (urls, heard) => {
  await load('ann', urls);
  jest.spyOn(Math, 'random').mockReturnValue(0);
  for (let at = 0; at < 8; at++) expect(playBackchannel()).toBe(true);
  expect(played.join('')).toBe(heard);
});

test('only the voice that was asked for last brings its sounds, and none after the call', async () => {
  const first = prepareBackchannel('ann');
  const second = prepareBackchannel('bob');
  void prepareBackchannel('bob');
  answers.get('bob')?.(['b']);
  answers.get('ann')?.(['a']);
  await Promise.all([first, second]);
  await prepareBackchannel('bob');
  expect([...open, get.mock.calls.length]).toEqual(['b', 2]);

  const late = prepareBackchannel('ann');
  releaseBackchannel();
  answers.get('ann')?.(['a']);
  await late;
  expect([open.size, playBackchannel()]).toEqual([0, false]);
});

test('a failure leaves the sounds that are there, and is made good by the next try', async () => {
  jest.spyOn(console, 'warn').mockReturnValue();
  await load('ann', ['a']);
  get.mockRejectedValueOnce(new Error('offline'));
  await prepareBackchannel('bob');
  expect(playBackchannel()).toBe(true);
  await load('bob', ['b']);
  expect([...open]).toEqual(['b']);
});
