import type { TranslatorTurn } from '@/domain/voice/translation';
import { deleteSpokenFile, findSpokenFile, keepSpokenFile } from '@/platform/spokenFiles';
import { synthesizeSpeechInVoice } from './speech';
import { cacheTurnAudio, deleteTurnAudio } from './turnAudio';

jest.mock('@/platform/spokenFiles');
jest.mock('./speech');

const turn = (id: string): TranslatorTurn => ({
  id,
  speaker: 'them',
  text: 'Hi',
  translation: '你好',
  from: 'en',
  to: 'zh',
});

beforeEach(() => {
  jest.resetAllMocks();
  jest.spyOn(console, 'warn').mockReturnValue();
  jest.mocked(synthesizeSpeechInVoice).mockResolvedValue('https://a/1.wav');
  jest.mocked(keepSpokenFile).mockImplementation(async (folder, name) => `file:///${folder}/${name}`);
  jest.mocked(findSpokenFile).mockReturnValue(null);
});

test('who asks twice for a translation’s sound shares it, and a kept one needs no network', async () => {
  const sounds = await Promise.all([cacheTurnAudio(turn('a-1')), cacheTurnAudio(turn('a-1'))]);
  expect(sounds).toEqual(Array(2).fill('file:///translator-audio/a-1.mp3'));
  jest.mocked(findSpokenFile).mockReturnValue('file:///kept');
  expect(await cacheTurnAudio(turn('a-1'))).toBe('file:///kept');
  expect(jest.mocked(synthesizeSpeechInVoice).mock.calls).toEqual([['你好', 'zh_female_vv_uranus_bigtts']]);
});

test('a failure is no sound, and the next try may have one', async () => {
  jest.mocked(keepSpokenFile).mockRejectedValueOnce(new Error('offline'));
  expect(await cacheTurnAudio(turn('a'))).toBeNull();
  expect(await cacheTurnAudio(turn('a'))).toBe('file:///translator-audio/a.mp3');
});

test('the sound of a sentence that is deleted meanwhile goes as well', async () => {
  const order: string[] = [];
  jest.mocked(keepSpokenFile).mockImplementation(async () => `${order.push('kept')}`);
  jest.mocked(deleteSpokenFile).mockImplementation(() => void order.push('deleted'));
  const sound = cacheTurnAudio(turn('a'));
  deleteTurnAudio(['a']);
  await sound;
  await null;
  expect(order.at(-1)).toBe('deleted');
});

test('an id from the room never leads out of the folder', async () => {
  for (const id of ['../../secrets', 'a/b', '..', '', 'x'.repeat(300)]) {
    await cacheTurnAudio(turn(id));
    deleteTurnAudio([id]);
  }
  const names = [...jest.mocked(keepSpokenFile).mock.calls, ...jest.mocked(deleteSpokenFile).mock.calls];
  expect(names).toHaveLength(10);
  for (const [folder, name] of names)
    expect([folder, name]).toEqual(['translator-audio', expect.stringMatching(/^[\w-]{16}\.mp3$/)]);
});
