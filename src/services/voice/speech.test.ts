/*
 * Tests speech from the exported functions down to a fake player and a fake HTTP client, with the
 * real queue, synthesis and stores between them. The fake service answers a text with a path of
 * the same name, so what was played can be read as what was said. A fake sound never ends by
 * itself: `endSound` ends the latest one, which lets the queue move on. Queue and remembered
 * sounds live in the modules and outlast a test, hence the clearing after each.
 */
import type { SoundEvents } from '@/platform/soundPlayer';
import { playSound } from '@/platform/soundPlayer';
import { clearsAtSignOut } from '@/services/auth/signOutWipe';
import { apiClient } from '@/services/http/apiClient';
import { useSettingsStore } from '@/store/shell/settings';
import { useVoiceChatStore } from '@/store/voice/voiceChat';
import { onWriteRefused } from '@/sync/refusedWrites';
import {
  beginServerSpeech,
  beginStreamingSpeech,
  playSpeechClip,
  speakReply,
  stopSpeaking,
  synthesizeSpeech,
  synthesizeSpeechInVoice,
} from './speech';

jest.mock('@/platform/soundPlayer', () => ({ playSound: jest.fn() }));
jest.mock('@/services/http/apiClient', () => ({ apiClient: { post: jest.fn() } }));
jest.mock('@/services/http/apiLines', () => ({ getApiUrl: () => 'https://service/' }));

const post = jest.mocked(apiClient.post);
/** What can be heard: the last sound, and all that were ended. */
let sounds: { url: string; events: SoundEvents; isEnded: boolean }[];
const heard = () => sounds.map(({ url }) => url.replace('https://service/', ''));
/**
 * Moves no time, but lets the waiting promises run while the timers are faked.
 */
const settle = () => jest.advanceTimersByTimeAsync(0);
/**
 * With a failure the sound counts as broken; the queue goes on to the next clip either way.
 */
const endSound = async (failure?: string) => {
  sounds.at(-1)?.events.onEnd(failure);
  await settle();
};
const isSpeaking = () => useVoiceChatStore.getState().isSpeaking;
const asked = () => post.mock.calls.map(([, body]) => (body as { text: string }).text);

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockReturnValue();
  sounds = [];
  jest.mocked(playSound).mockImplementation((url, events) => {
    const sound = { url: String(url), events, isEnded: false };
    sounds.push(sound);
    return () => {
      sound.isEnded = true;
    };
  });
  post.mockReset().mockImplementation(async (_path, body) => {
    const { text } = body as { text: string };
    // The text 'mute' gets no address, which synthesis turns into null and the queue skips.
    return { data: { success: true, audioUrl: text === 'mute' ? '' : `/${text}` } } as never;
  });
});
afterEach(() => {
  stopSpeaking();
  // What was synthesised is forgotten.
  jest.setSystemTime(Date.now() + 200_000);
});

test('a reply is spoken from its first sentence on, and the next ones are joined while the voice is busy', async () => {
  const speech = beginStreamingSpeech();
  speech.push('[reply_mode=warm] It costs 3.');
  // The full stop in '3.' had no space after it and so ended nothing; now it proves to be part of
  // 3.14, and the sentence ends at 'all.'.
  speech.push('14 in all. 1');
  await settle();
  expect(heard()).toEqual(['It costs 3.14 in all.']);
  speech.push('. Ok. ');
  await settle();
  // ' 1. Ok.' is only 7 new characters, fewer than 16, and a clip is still playing, so it waits.
  // The next push brings the new part to 32 and it is requested at once.
  expect(asked()).toHaveLength(1);
  speech.push('That is not much at all!');
  await settle();
  expect(asked().at(-1)).toBe('1. Ok. That is not much at all!');

  speech.push('\n1. Go.\n2. R');
  await endSound();
  // The failed clip was the last in the queue, so the speaker is asked for what it holds back:
  // 'Go.' is spoken although it is short.
  await endSound('no sound');
  expect(heard().at(-1)).toBe('Go.');
  await endSound();
  // Nothing plays or waits, but the reply isn't finished and so keeps the floor.
  expect(isSpeaking()).toBe(true);
  // Without a final text the streamed one counts, and 'R' is spoken though no sentence end follows
  // it.
  speech.finish('');
  await settle();
  expect(heard().at(-1)).toBe('R');
  await endSound();
  expect([isSpeaking(), sounds.every(({ isEnded }) => isEnded)]).toEqual([false, true]);
});

test('of a reply that ends differently only what was streamed is spoken to its end', async () => {
  const speech = beginStreamingSpeech();
  speech.push('Hello there. And');
  // The final text doesn't begin with what was spoken, so the rest is taken from the streamed text
  // instead. After that the speech is finished and 'More.' is ignored.
  speech.finish('Something else.');
  speech.push('More.');
  await settle();
  await endSound();
  expect(heard()).toEqual(['Hello there.', 'And']);
});

test('whatever was being said or fetched ends at once for the next text', async () => {
  let answer = (_reply: never) => {};
  post.mockReturnValueOnce(
    new Promise((resolve) => {
      answer = resolve as never;
    }),
  );
  const streamed = beginStreamingSpeech();
  const served = beginServerSpeech();
  speakReply('late');
  playSpeechClip('/ready.wav');
  // The sound of 'late' arrives after `playSpeechClip` has stopped everything, so it isn't played.
  answer({ data: { success: true, audioUrl: '/late' } } as never);
  streamed.push('Too late.');
  streamed.finish('Too late.');
  served.handle({ clientMessageId: '', text: 'Too late', audioUrl: '/too-late', final: false });
  await settle();
  // Nothing is left of this text once it is stripped, so `speakReply` returns before it stops the
  // clip or sends a request.
  speakReply('[status:done] nothing to say');
  expect([heard(), asked()]).toEqual([['ready.wav'], ['late']]);
  playSpeechClip('file:///a.m4a');
  expect(sounds[0]?.isEnded).toBe(true);
  await settle();
  expect(sounds[1]?.url).toBe('file:///a.m4a');
  stopSpeaking();
  expect([isSpeaking(), sounds[1]?.isEnded]).toEqual([false, true]);
});

test('what the service speaks is played piece by piece, until no more comes', async () => {
  const speech = beginServerSpeech();
  const piece = { clientMessageId: 'a', final: false };
  expect(isSpeaking()).toBe(true);
  speech.handle({ ...piece, text: 'One', audioUrl: '/1.wav' });
  speech.handle({ ...piece, text: 'mute' });
  // A piece without text plays nothing, even with an address, but it does restart the wait for the
  // next one.
  speech.handle({ ...piece, text: '', audioUrl: '/silent.wav' });
  speech.handle({ ...piece, text: 'two' });
  await settle();
  await endSound();
  await endSound();
  expect(heard()).toEqual(['1.wav', 'two']);
  // No piece was final, so only the gap of 15,000 ms ends the speech: one millisecond earlier it
  // still holds the floor.
  await jest.advanceTimersByTimeAsync(14_999);
  expect(isSpeaking()).toBe(true);
  await jest.advanceTimersByTimeAsync(1);
  expect(isSpeaking()).toBe(false);
});

test.each([
  ['a stop', stopSpeaking],
  [
    'a sign-out',
    () => {
      // The queue has registered `stopSpeaking` as one of these wipes.
      for (const clear of clearsAtSignOut) clear();
    },
  ],
])('nothing more of a reply is heard after %s', async (_, stop) => {
  const speech = beginServerSpeech();
  const piece = { clientMessageId: 'a', final: false, text: 'One' };
  speech.handle({ ...piece, audioUrl: '/1.wav' });
  await settle();
  stop();
  speech.handle({ ...piece, audioUrl: '/2.wav' });
  await settle();
  expect([heard(), sounds[0]?.isEnded]).toEqual([['1.wav'], true]);
});

test('a reply says once that today’s voice time is used up', async () => {
  const told = jest.fn();
  const stop = onWriteRefused(told);
  post.mockRejectedValue({ response: { status: 429 } });
  // Both requests are refused, but the second refusal falls within a minute of the first and stays
  // silent.
  await Promise.all([synthesizeSpeech('One.'), synthesizeSpeech('Two.')]);
  stop();
  expect(told.mock.calls).toEqual([
    [expect.objectContaining({ title: 'chat.voice_quota_daily_used_title' })],
  ]);
});

test('a text is fetched once within two minutes, unless that failed', async () => {
  const urls = await Promise.all([synthesizeSpeech('a'), synthesizeSpeech('**a**'), synthesizeSpeech('😀')]);
  // 'a' and '**a**' are the same once stripped and share a request; the emoji leaves nothing to
  // say and causes none.
  expect(urls).toEqual(['https://service/a', 'https://service/a', null]);
  post.mockRejectedValueOnce(new Error('offline'));
  expect(await synthesizeSpeech('b')).toBeNull();
  expect(await synthesizeSpeech('b')).toBe('https://service/b');
  // With 'a' and 'b' these make 51 texts, one more than is remembered, so 'a', the oldest, is
  // dropped while 'b' is still known. Requests so far: one for 'a', two for 'b', 49 here, 52 in
  // all.
  for (let i = 0; i < 49; i += 1) await synthesizeSpeech(`more ${i}`);
  await synthesizeSpeech('b');
  expect(asked().slice(0, 3)).toEqual(['a', 'b', 'b']);
  expect(post).toHaveBeenCalledTimes(52);
  await synthesizeSpeech('a');
  // At exactly 120,000 ms a sound is already too old, so 'a' is requested again: the 54th.
  jest.setSystemTime(Date.now() + 120_000);
  await synthesizeSpeech('a');
  expect(post).toHaveBeenCalledTimes(54);
  // Voice and tone are part of the key, so a change in either asks anew for a text that is still
  // remembered.
  await synthesizeSpeechInVoice('a', 'cedar');
  expect(post.mock.lastCall?.[1]).toMatchObject({ text: 'a', voice: 'cedar' });
  useSettingsStore.getState().updateLocalSetting('ttsTone', 'calm');
  await synthesizeSpeech('a');
  expect(post.mock.lastCall?.[1]).toMatchObject({ text: 'a', tone: 'calm' });
});
