import { hashKey } from '@/domain/voice/hashKey';
import { findSpokenFile, keepSpokenFile } from '@/platform/spokenFiles';
import { useSettingsStore } from '@/store/shell/settings';
import { cacheSpeech, speakCached } from './cachedSpeech';
import { playSpeechClip, stopSpeaking, synthesizeSpeech } from './speech';

const mockKept = new Map<string, string>();
jest.mock('@/platform/spokenFiles', () => ({
  findSpokenFile: (_: string, name: string) => mockKept.get(name) ?? null,
  keepSpokenFile: jest.fn(async (_: string, name: string, url: string) => {
    mockKept.set(name, `file:///${url}`);
    return `file:///${url}`;
  }),
}));
jest.mock('./speech', () => ({
  ...jest.requireActual('./speechPreferences'),
  playSpeechClip: jest.fn(),
  stopSpeaking: jest.requireActual('./clipQueue').stopSpeaking,
  synthesizeSpeech: jest.fn(),
}));

const asked = () => jest.mocked(synthesizeSpeech).mock.calls.flat();
const played = () => jest.mocked(playSpeechClip).mock.calls.flat();

/** What the service has still to answer, by text. */
let answers: Map<string, (url: string | null) => void>;
const settle = () => new Promise((resolve) => setTimeout(resolve, 0));
async function answer(text: string, url: string | null = text) {
  await settle();
  answers.get(text)?.(url);
  await settle();
}

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'warn').mockReturnValue();
  mockKept.clear();
  answers = new Map();
  jest
    .mocked(synthesizeSpeech)
    .mockImplementation((text) => new Promise((resolve) => void answers.set(text, resolve)));
});

test('texts are fetched one after the other, each once, but one that is wanted now comes at once', async () => {
  const steps = ['one', 'two', 'three', 'one', '😀'].map(cacheSpeech);
  await settle();
  expect(asked()).toEqual(['one']);
  void speakCached('three');
  await settle();
  expect(asked()).toEqual(['one', 'three']);
  await answer('three');
  expect(played()).toEqual(['file:///three']);
  await answer('one');
  await answer('two');
  const [one, two, three] = ['one', 'two', 'three'].map((text) => `file:///${text}`);
  expect(await Promise.all(steps)).toEqual([one, two, three, one, null]);

  await speakCached('one');
  expect([asked().length, played().at(-1)]).toEqual([3, one]);
  useSettingsStore.getState().updateLocalSetting('ttsTone', 'calm');
  void cacheSpeech('one');
  await settle();
  expect(asked()).toHaveLength(4);
  await answer('one');
});

test('what can’t be had is asked for again the next time, and keeps nobody waiting', async () => {
  const first = cacheSpeech('a');
  const second = cacheSpeech('b');
  await answer('a', null);
  jest.mocked(keepSpokenFile).mockRejectedValueOnce(new Error('404'));
  await answer('b');
  expect(await Promise.all([first, second])).toEqual([null, null]);
  void speakCached('a');
  await answer('a');
  expect([played(), findSpokenFile('spoken-text', 'b')]).toEqual([['file:///a'], null]);
});

test('a text is not said any more once the app was told to be quiet', async () => {
  void speakCached('late');
  stopSpeaking();
  await answer('late');
  expect(played()).toEqual([]);
});

test('a key is the same on every device', () => {
  expect(hashKey('abc')).toBe('1a47e90b77d1ac10');
});
