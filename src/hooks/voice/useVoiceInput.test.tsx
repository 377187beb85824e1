/*
 * Drives the voice input through a small field, from the press of a finger to the text that it
 * leaves. The recorder, the transcription and the access to the microphone are mocked, and the
 * clock is moved by hand, so a test decides how long a hold lasts and when an answer comes. The
 * first tests record a file and send it after the hold, the next group streams while somebody
 * speaks, and the last asks for the microphone.
 */
import { act, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { AppState, Text } from 'react-native';
import { renderInApp } from '@/components/ui/testing';
import { clock, replaceClock } from '@/platform/clock';
import { askForMicrophone, readMicrophoneAccess } from '@/platform/microphoneAccess';
import { recordVoice } from '@/platform/recordVoice';
import { websocketService } from '@/services/socket/websocketService';
import { transcribeAudio, transcribeAudioChunks } from '@/services/voice/transcription';
import { useSettingsStore } from '@/store/shell/settings';
import { useVoiceInput } from './useVoiceInput';

jest.mock('@/platform/microphoneAccess');
jest.mock('@/platform/recordVoice');
// Delivers one chunk as soon as it opens, so each streamed hold has something to send again when
// its connection breaks.
jest.mock('@/platform/pcmMicrophone', () => ({
  openPcmMicrophone: async ({ onChunk }: { onChunk(chunk: string): void }) => {
    onChunk('AAAA');
    return () => {};
  },
}));
jest.mock('@/services/voice/transcription');

const OPTIONS = { enablePunc: true, enableDdc: true };
/**
 * The one recording that the mocked recorder hands out; its `discard` count tells whether a hold
 * cleaned up after itself.
 */
const file = {
  readLevel: () => -25,
  stop: jest.fn(async () => 'file:///1.m4a'),
  discard: jest.fn(async () => {}),
};

let now: number;
/**
 * Set anew by each render of `Field`, so a test has to read `voice` and `text` after `act`, not
 * keep an earlier copy.
 */
let voice: ReturnType<typeof useVoiceInput>;
let text: string;
let restoreClock: () => void;

/** Where the text goes on without its screen. */
const keep = jest.fn();

/**
 * With `isTextKept` the changes go to `keep`, which applies none of them: the written text stays
 * 'So:', and a test applies the changes itself.
 */
function Field({ isTextKept }: { isTextKept?: boolean }) {
  const [written, setWritten] = useState('So:');
  text = written;
  voice = useVoiceInput(isTextKept ? keep : setWritten, { isTextKept });
  return <Text>{written}</Text>;
}

const open = () => renderInApp(<Field />);
const pressIn = () => act(async () => void voice.handleVoicePressIn());
const pressOut = () => act(async () => void voice.handleVoicePressOut());
/**
 * No real time passes here; the length of the hold is only what is added to `now`. The default of
 * 1200 counts as speech, while 600 is too short.
 */
async function hold(ms = 1200) {
  await pressIn();
  now += ms;
  await pressOut();
}

beforeEach(() => {
  // Clears the recorded calls but keeps the implementations, so `stop` and `discard` of `file` go
  // on working.
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockReturnValue();
  jest.spyOn(console, 'warn').mockReturnValue();
  now = 10_000;
  // Only `now` is replaced. It has to be put back after each test, since the clock is shared by
  // the module.
  restoreClock = replaceClock({ now: () => now });
  jest.mocked(readMicrophoneAccess).mockResolvedValue('granted');
  jest.mocked(recordVoice).mockResolvedValue(file);
  jest.mocked(transcribeAudio).mockResolvedValue('buy milk');
  // The settings store outlives a test, so the mode is set each time; the streaming group
  // overrides it afterwards.
  useSettingsStore.getState().updateLocalSetting('voiceTranscriptionMode', 'batch');
});
afterEach(() => restoreClock());

test('what is said in a hold is added to the text, and its file is deleted', async () => {
  await open();
  await pressIn();
  expect(voice).toMatchObject({ isListening: true, isVoiceBusy: true });
  now += 1000;
  await pressOut();
  expect(transcribeAudio).toHaveBeenCalledWith('file:///1.m4a', 'en', OPTIONS);
  expect(text).toBe('So: buy milk');
  expect(voice.isVoiceBusy).toBe(false);
  expect(file.discard).toHaveBeenCalled();
});

test('a short hold is dropped with a hint', async () => {
  await open();
  await hold(600);
  expect(voice.showTooShortHint).toBe(true);
  expect(transcribeAudio).not.toHaveBeenCalled();
  expect(file.discard).toHaveBeenCalledTimes(1);
  // Outlasts the 500 ms for which `useTooShortHint` shows its hint; this wait runs on a timer and
  // doesn't move `now`.
  await act(() => new Promise<void>((resolve) => void clock.setTimeout(resolve, 550)));
  expect([voice.showTooShortHint, text]).toEqual([false, 'So:']);
});

test('a finger that is lifted while the recorder starts leaves no microphone open, and the next hold works', async () => {
  // Keeps the resolver of the pending recorder, so the test can let it start after the finger is
  // gone.
  let start = (_: typeof file) => {};
  jest.mocked(recordVoice).mockReturnValueOnce(new Promise((resolve) => (start = resolve)));
  await open();
  // By the clock this hold is long enough, yet nothing was recorded in it, so it has to end in the
  // hint as well.
  await hold(2000);
  // There is no recording to discard until the recorder has started.
  expect(file.discard).not.toHaveBeenCalled();
  await act(async () => start(file));
  expect(file.discard).toHaveBeenCalledTimes(1);
  expect(voice).toMatchObject({ isListening: false, showTooShortHint: true });
  await hold();
  expect(text).toBe('So: buy milk');
});

test('what goes wrong is told, changes no text and stands in no way', async () => {
  await open();
  jest.mocked(recordVoice).mockRejectedValueOnce(new Error('Another app has the microphone'));
  await hold();
  screen.getByText('Another app has the microphone');
  jest.mocked(transcribeAudio).mockRejectedValueOnce(new Error('Please try again'));
  await hold();
  screen.getByText('Please try again');
  expect(text).toBe('So:');
  // Of the two failed holds only the second had a file: the first failed before the recorder gave
  // one.
  expect(file.discard).toHaveBeenCalledTimes(1);
  await hold();
  expect(text).toBe('So: buy milk');
});

test('while one hold is written down another does nothing', async () => {
  // Holds the transcription open, so that the second hold falls into the time when the first is
  // still being written down.
  let answer = (_: string) => {};
  jest.mocked(transcribeAudio).mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  await open();
  await hold();
  expect(voice).toMatchObject({ isListening: false, isTranscribing: true });
  await hold();
  await act(async () => answer('at last'));
  // The second hold didn't even open the recorder, and the late answer still reaches the text.
  expect(recordVoice).toHaveBeenCalledTimes(1);
  expect(text).toBe('So: at last');
});

test('an app that leaves the foreground ends the hold and keeps what was said', async () => {
  // Spied on before the field opens, so the listeners it registers are among the calls and can be
  // told of the background below.
  const listen = jest.spyOn(AppState, 'addEventListener');
  await open();
  await pressIn();
  now += 3000;
  await act(async () => {
    for (const [, listener] of listen.mock.calls) listener('background');
  });
  expect(text).toBe('So: buy milk');
  // The finger is lifted after the hold has already ended; this must not send the recording a
  // second time.
  await pressOut();
  expect(transcribeAudio).toHaveBeenCalledTimes(1);
});

test('a screen that goes takes its recording along', async () => {
  const { unmount } = await open();
  await pressIn();
  unmount();
  expect(file.discard).toHaveBeenCalledTimes(1);
  expect(transcribeAudio).not.toHaveBeenCalled();
});

test('of a text that is kept, what was said until its screen went is not lost', async () => {
  const { unmount } = await renderInApp(<Field isTextKept />);
  await pressIn();
  now += 3000;
  await act(async () => unmount());
  // `keep` gets a function of the text, not the text itself, so it is applied here to what the
  // field held: 'So:' becomes 'So: buy milk'.
  expect(keep.mock.lastCall?.[0]('So:')).toBe('So: buy milk');
});

describe('while it is spoken', () => {
  type OnEvent = Parameters<typeof websocketService.startStreamingTranscription>[1];
  let tell: OnEvent;
  const startStream = jest.spyOn(websocketService, 'startStreamingTranscription');

  beforeEach(async () => {
    jest.spyOn(websocketService, 'isConnected').mockReturnValue(true);
    // Each start of a stream hands its event callback to `tell`, through which a test plays the
    // service. It can't be called before a press has started a stream.
    startStream.mockImplementation(async (_, onEvent) => {
      tell = onEvent;
      return { success: true, requestId: 'r1' };
    });
    useSettingsStore.getState().updateLocalSetting('voiceTranscriptionMode', 'streaming');
    await open();
  });

  test('the text is there at once, and its end follows', async () => {
    await pressIn();
    await act(async () => tell({ type: 'partial', text: 'buy', isFinal: false }));
    expect(voice.partialTranscript).toBe('buy');
    now += 1200;
    await pressOut();
    // The release writes what was understood so far. The final text then takes the place of 'buy'
    // and is not added behind it, which would give 'So: buy buy milk'.
    expect(text).toBe('So: buy');
    await act(async () => tell({ type: 'final', text: 'buy milk' }));
    await screen.findByText('So: buy milk');
    expect(recordVoice).not.toHaveBeenCalled();
  });

  test.each([
    ['the rest is sent again', 'buy milk and bread', 'So: buy milk and bread'],
    ['at least what was understood stays, with a word about the rest', null, 'So: buy'],
  ])('when the connection breaks off, %s', async (_, answer, expected) => {
    // A null answer stands for a second attempt that fails too; only then may the error be shown,
    // as the last line of the test checks.
    if (answer) jest.mocked(transcribeAudioChunks).mockResolvedValueOnce(answer);
    else jest.mocked(transcribeAudioChunks).mockRejectedValueOnce(new Error('Please try again'));
    await pressIn();
    await act(async () => {
      tell({ type: 'partial', text: 'buy', isFinal: false });
      tell({ type: 'error', error: 'The line is dead' });
    });
    now += 1200;
    await pressOut();
    // The chunk that the mocked microphone delivered was kept during the stream, and is sent again
    // after the release.
    expect(transcribeAudioChunks).toHaveBeenCalledWith(['AAAA'], 'en', OPTIONS);
    expect(text).toBe(expected);
    expect(screen.queryByText('Please try again') !== null).toBe(answer === null);
  });

  test('a screen that goes lets the service finish what was said', async () => {
    // The field opened before each test of this group doesn't keep its text, so it makes way for
    // one that does.
    screen.unmount();
    await renderInApp(<Field isTextKept />);
    const cancel = jest.spyOn(websocketService, 'cancelStreamingTranscription');
    await pressIn();
    await act(async () => tell({ type: 'partial', text: 'buy', isFinal: false }));
    now += 3000;
    await act(async () => screen.unmount());
    await act(async () => tell({ type: 'final', text: 'buy milk' }));
    await act(async () => tell({ type: 'ended' }));
    // Gives changes that come late the time to arrive before the calls are read.
    await act(() => new Promise<void>((resolve) => void clock.setTimeout(resolve, 200)));
    // `keep` may have been called more than once, so its changes are applied in order, each to the
    // result of the one before, as a state setter would.
    const said = keep.mock.calls.reduce((words, [change]) => change(words), 'So:');
    expect([said, cancel.mock.calls]).toEqual(['So: buy milk', []]);
  });

  test('a service that refuses gets the recording of the same hold', async () => {
    // The stream is refused at its start and gives no words; 'buy milk' can only come from
    // `transcribeAudio`, without a second hold.
    startStream.mockResolvedValueOnce({ success: false, error: 'Not now' });
    await hold();
    expect(text).toBe('So: buy milk');
  });
});

describe('the microphone', () => {
  const press = () => act(async () => voice.handleVoiceButtonPress());

  test('is asked for by a press', async () => {
    jest.mocked(readMicrophoneAccess).mockResolvedValue('undetermined');
    jest.mocked(askForMicrophone).mockResolvedValueOnce(true);
    await open();
    await hold();
    // A hold without permission records nothing and asks for nothing; the request belongs to the
    // press that follows.
    expect(recordVoice).not.toHaveBeenCalled();
    await press();
    screen.getByText('You can now hold to speak');
    await hold();
    expect(text).toBe('So: buy milk');
  });

  test('that was refused leads to the settings, and is there for whoever allowed it in them', async () => {
    const listen = jest.spyOn(AppState, 'addEventListener');
    jest.mocked(readMicrophoneAccess).mockResolvedValue('undetermined');
    jest.mocked(askForMicrophone).mockResolvedValueOnce(false);
    await open();
    await press();
    screen.getByText('You need to allow microphone access to use voice features');
    expect(voice.permissionStatus).toBe('denied');
    // After the refusal a second press opens the dialog instead of asking again.
    await press();
    expect(voice.dialogConfig).toMatchObject({ visible: true, primaryButton: { text: 'Open Settings' } });
    // Changed before the listeners hear 'active', because the hook reads the access anew at that
    // moment.
    jest.mocked(readMicrophoneAccess).mockResolvedValue('granted');
    await act(async () => {
      for (const [, listener] of listen.mock.calls) listener('active');
    });
    expect(voice.permissionStatus).toBe('granted');
  });
});
