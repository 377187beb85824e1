/*
 * Runs createTranslation against mocked microphone, speech, room and sound services, with the real
 * translator store behind it. What it publishes is merged into `state`, which the tests read after
 * each step. The mocked startTranslatorCall hands its events to `tell`, `lose` and `isWanted`, so
 * a test speaks for the room once start() has been awaited.
 */
import type { TranslatorEvent, TranslatorTurn } from '@/domain/voice/translation';
import { obtainMicrophone } from '@/platform/obtainMicrophone';
import { playSpeechClip, synthesizeSpeechInVoice } from '@/services/voice/speech';
import { requestTranslatorRoom, startTranslatorCall } from '@/services/voice/translatorRoom';
import { cacheTurnAudio } from '@/services/voice/turnAudio';
import { currentSession, useTranslatorStore } from '@/store/voice/translator';
import { createTranslation, NO_TRANSLATION, type TranslationState } from './translation';

jest.mock('@/platform/obtainMicrophone');
jest.mock('@/services/voice/speech');
jest.mock('@/services/voice/translatorRoom');
jest.mock('@/services/voice/turnAudio');

const room = {
  play: jest.fn(async () => undefined),
  stopPlaying: jest.fn(async () => undefined),
  setAutoPlay: jest.fn(async () => undefined),
  hangUp: jest.fn(async () => undefined),
};
const turn: TranslatorTurn = {
  id: 'a',
  speaker: 'me',
  text: '你好',
  translation: 'Hello',
  from: 'zh',
  to: 'en',
};
let state: TranslationState;
let tell: (event: TranslatorEvent) => void;
let lose: () => void;
let isWanted: () => boolean;

const open = () => createTranslation((change) => Object.assign(state, change));
const shown = () => currentSession(useTranslatorStore.getState())?.turns;

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'warn').mockReturnValue();
  useTranslatorStore.setState(useTranslatorStore.getInitialState(), true);
  // Published changes are written into this object, so it must be a copy: NO_TRANSLATION itself
  // would carry values into the next test.
  state = { ...NO_TRANSLATION };
  // clearAllMocks forgets calls but keeps implementations, so a refusal set by one test would last
  // into the next without these answers.
  jest.mocked(obtainMicrophone).mockResolvedValue(true);
  jest.mocked(requestTranslatorRoom).mockResolvedValue({ kind: 'ready', url: 'wss://a', token: 't' });
  jest.mocked(startTranslatorCall).mockImplementation(async (_, events) => {
    ({ onEvent: tell, onDisconnected: lose, isWanted } = events);
    return room;
  });
  jest.mocked(cacheTurnAudio).mockResolvedValue(null);
});

test('sentences are shown while they are understood, and kept once they are translated', async () => {
  const translation = open();
  await translation.start();
  expect(state.status).toBe('live');
  tell({ type: 'hearing', on: true });
  for (const id of ['a', 'b', 'c']) tell({ type: 'pending', id });
  // A second `pending` for a known id changes nothing, while a `partial` for an unknown one, here
  // d, is appended.
  tell({ type: 'pending', id: 'a' });
  tell({ type: 'partial', id: 'a', text: '你' });
  tell({ type: 'partial', id: 'd', text: 'Hi' });
  expect([state.isHearing, state.live.map(({ id, text }) => id + text)]).toEqual([
    true,
    ['a你', 'b', 'c', 'dHi'],
  ]);
  // Each of these takes its sentence out of `live`: a goes to the store, b leaves an error, c
  // leaves nothing. Only d remains, until stop() drops it.
  tell({ type: 'turn', ...turn });
  tell({ type: 'failed', id: 'b' });
  tell({ type: 'empty', id: 'c' });
  expect([state.live.map(({ id }) => id), state.error, shown()]).toEqual([
    ['d'],
    'translator.error_translate',
    [turn],
  ]);
  expect(cacheTurnAudio).toHaveBeenCalledWith(turn);
  await translation.stop();
  expect(state).toMatchObject({ status: 'idle', live: [], isHearing: false });
  expect(shown()).toEqual([turn]);
});

// Each case spoils one step after beforeEach has run. Ending in `idle` is what allows another try,
// as start() returns early in any other status.
test.each<[string, string, () => void]>([
  [
    'two kinds of Chinese',
    'error_same_language',
    () => useTranslatorStore.setState({ languages: { me: 'zh-HK', them: 'zh' } }),
  ],
  ['no microphone', 'error_mic', () => jest.mocked(obtainMicrophone).mockResolvedValue(false)],
  [
    'an account without it',
    'error_forbidden',
    () => jest.mocked(requestTranslatorRoom).mockResolvedValue({ kind: 'forbidden' }),
  ],
  [
    'no room',
    'error_connect',
    () => jest.mocked(requestTranslatorRoom).mockResolvedValue({ kind: 'unavailable' }),
  ],
  [
    'a room that can’t be joined',
    'error_connect',
    () => jest.mocked(startTranslatorCall).mockRejectedValue(new Error()),
  ],
])('with %s it says why it can’t begin, and can be tried again', async (_, error, fail) => {
  fail();
  await open().start();
  expect(state).toMatchObject({ status: 'idle', error: `translator.${error}` });
});

test.each(['leave', 'stop'] as const)('a room that is joined after a %s is left at once', async (end) => {
  const translation = open();
  // The end comes while the join is pending, when `call` is still null and neither method has a
  // room to hang up. start() then finds its wish outdated and hangs up what it joined. After
  // leave() nothing is published, so the status is checked for stop() alone.
  jest.mocked(startTranslatorCall).mockImplementation(async (_, events) => {
    void translation[end]();
    expect(events.isWanted()).toBe(false);
    return room;
  });
  await translation.start();
  expect(room.hangUp).toHaveBeenCalledTimes(1);
  if (end === 'stop') expect(state).toMatchObject({ status: 'idle', error: null });
});

test('a lost room is said, and the next call begins at once', async () => {
  const translation = open();
  await translation.start();
  lose();
  expect(state).toMatchObject({ status: 'idle', error: 'translator.error_disconnected' });
  await translation.start();
  expect([state.status, state.error, isWanted()]).toEqual(['live', null, true]);
});

test('a second tap begins no second room, and a choice made while it was joined counts there', async () => {
  const translation = open();
  jest.mocked(startTranslatorCall).mockImplementation(async () => {
    // start() reads the mode before and after joining and passes on only a difference, so this
    // needs a first mode other than `both`.
    useTranslatorStore.getState().setAutoPlay('both');
    return room;
  });
  await translation.start();
  await translation.start();
  expect(startTranslatorCall).toHaveBeenCalledTimes(1);
  expect(room.setAutoPlay.mock.calls).toEqual([['both']]);
});

test('a tap on a sentence reads it aloud, by whoever can', async () => {
  const translation = open();
  jest.mocked(synthesizeSpeechInVoice).mockResolvedValueOnce('https://a/a.mp3').mockResolvedValueOnce(null);
  await translation.play(turn);
  expect(synthesizeSpeechInVoice).toHaveBeenCalledWith('Hello', 'en_female_dacey_uranus_bigtts');
  await translation.play(turn);
  expect(state.error).toBe('translator.error_play');
  jest.mocked(cacheTurnAudio).mockResolvedValue('file:///a.mp3');
  // Each tap raises the count before its sound arrives, so of these two only the later plays.
  // start() raises it too, which silences the `late` one: three taps, one clip.
  await Promise.all([translation.play(turn), translation.play(turn)]);
  const late = translation.play(turn);
  await translation.start();
  await late;
  expect(jest.mocked(playSpeechClip).mock.calls).toEqual([['https://a/a.mp3'], ['file:///a.mp3']]);

  // The room reads aloud now, but the languages of the call don't include `ja`, so only the second
  // tap reaches it.
  await translation.play({ ...turn, id: 'other', to: 'ja' });
  await translation.play(turn);
  expect(room.play.mock.calls).toEqual([[turn]]);
  // The first tap now stops the sentence and clears playingId itself, so the second plays it again
  // without word from the room.
  tell({ type: 'playing', id: 'a' });
  await translation.play(turn);
  await translation.play(turn);
  expect([room.stopPlaying.mock.calls.length, room.play.mock.calls.length]).toEqual([1, 2]);
  room.play.mockRejectedValueOnce(new Error());
  await translation.play(turn);
  expect(state.error).toBe('translator.error_play');
  // The loss clears `call` before the rejection is handled, so play() leaves its error in place.
  room.play.mockImplementationOnce(async () => {
    lose();
    throw new Error();
  });
  await translation.play(turn);
  expect(state.error).toBe('translator.error_disconnected');
});
