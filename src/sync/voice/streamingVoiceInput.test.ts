import type { TranscriptionEvent, TranscriptionStartReply } from '@/domain/socket/protocol';
import { openPcmMicrophone } from '@/platform/pcmMicrophone';
import { websocketService } from '@/services/socket/websocketService';
import { createAudioRecorder } from './createAudioRecorder';
import { createStreamingVoiceInput } from './streamingVoiceInput';

jest.mock('@/platform/pcmMicrophone', () => ({
  openPcmMicrophone: jest.fn(),
  echoCancellationSupported: false,
}));
jest.mock('@/services/socket/websocketService', () => ({
  websocketService: {
    isConnected: jest.fn(),
    startStreamingTranscription: jest.fn(),
    sendTranscriptionAudio: jest.fn(),
    stopStreamingTranscription: jest.fn(),
    cancelStreamingTranscription: jest.fn(),
  },
}));

const service = jest.mocked(websocketService);
const LOUD = Buffer.alloc(3200, 0x20).toString('base64');
const partial = (text: string): TranscriptionEvent => ({ type: 'partial', text, isFinal: false });

/** The microphones that are open now. */
let microphones: { hear(chunk: string): void }[];
/** What the service can still say, by the order of the starts. */
let tell: ((event: TranscriptionEvent) => void)[];
let answer: TranscriptionStartReply;
let state: Record<string, unknown>;
let input: ReturnType<typeof createStreamingVoiceInput>;

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockReturnValue();
  jest.clearAllMocks();
  // State begins with isStreamingActive at false, so a start that fails can be checked even if it
  // never reports that field.
  [microphones, tell, state] = [[], [], { isStreamingActive: false }];
  answer = { success: true, requestId: 'r1' };
  jest.mocked(openPcmMicrophone).mockImplementation(async ({ onChunk }) => {
    const microphone = { hear: onChunk };
    microphones.push(microphone);
    // Closing takes the microphone off the list, so an empty list means that every one opened has
    // been closed.
    return () => void microphones.splice(microphones.indexOf(microphone), 1);
  });
  service.isConnected.mockReturnValue(true);
  service.startStreamingTranscription.mockImplementation(async (_, onEvent) => {
    tell.push(onEvent);
    // The answer is read when the service is asked, so a test can alter it beforehand, by field or
    // as a whole.
    return answer;
  });
  // Changes are laid over each other, so a field keeps its last value until the input reports it
  // again.
  input = createStreamingVoiceInput(createAudioRecorder(), (change) => Object.assign(state, change));
});

/** What a promise answers, and after how many ms. */
async function timed<T>(promise: Promise<T>): Promise<[T, number]> {
  const since = Date.now();
  let over: [T, number] | undefined;
  void promise.then((value) => {
    over = [value, Date.now() - since];
  });
  // Time moves in steps of 50 ms until the promise settles, and the clock is read at the moment it
  // does. A promise that never settles would keep this loop running.
  while (!over) await jest.advanceTimersByTimeAsync(50);
  return over;
}

test('a hold sends its sound and answers with the first text there is; the whole text follows', async () => {
  expect(await input.startStreamingRecording()).toBe(true);
  microphones[0]?.hear(LOUD);
  expect(service.sendTranscriptionAudio).toHaveBeenCalledWith(LOUD, false);
  expect(state).toMatchObject({ isStreamingActive: true, streamingAudioLevel: expect.any(Number) });
  tell[0]?.(partial('Buy'));
  const [text, ms] = await timed(input.stopStreamingRecording());
  expect([text, microphones, state.isStreamingActive]).toEqual(['Buy', [], false]);
  // There was text already, so stopping doesn't sit out its patience.
  expect(ms).toBeLessThanOrEqual(50);
  // Asked for before the service sends its last word: the hold is over for the user, yet the
  // recording still waits for the whole text.
  const ending = input.endOfRecording();
  tell[0]?.({ type: 'final', text: 'Buy milk' });
  expect((await timed(ending))[0]).toEqual({ text: 'Buy milk' });
});

test.each([
  ['bidirectional', 500],
  ['input', 5000],
] as const)('in the mode "%s" the text may take %s ms', async (streamMode, patience) => {
  answer.streamMode = streamMode;
  await input.startStreamingRecording();
  // The service says nothing at all, so the full patience passes and the answer is null rather
  // than an empty text.
  expect(await timed(input.stopStreamingRecording())).toEqual([null, patience]);
});

test('the sound of a hold is kept until the service has it to the end', async () => {
  // Sends one chunk before the first event and one after it, so the result shows whether sound is
  // kept on both sides of an error. The later event arrives once the hold has been let go.
  const hold = async (event?: TranscriptionEvent, later?: TranscriptionEvent) => {
    await input.startStreamingRecording();
    microphones[0]?.hear(LOUD);
    // Every hold starts a transcription of its own, so the last entry belongs to the current one.
    if (event) tell.at(-1)?.(event);
    microphones[0]?.hear(LOUD);
    await timed(input.stopStreamingRecording());
    const ending = input.endOfRecording();
    if (later) tell.at(-1)?.(later);
    return (await timed(ending))[0];
  };
  const error: TranscriptionEvent = { type: 'error', error: 'The line is dead' };
  const unheard = [LOUD, LOUD];
  expect(await hold(error)).toEqual({ text: '', unheard });
  expect(state.error).toBe('The line is dead');
  // Having some text isn't enough: the error came before the final word, so both chunks are handed
  // back along with it.
  expect(await hold(partial('Buy'), error)).toEqual({ text: 'Buy', unheard });
  expect(await hold()).toEqual({ text: '', unheard });
  // An empty final text still means that the service heard everything, so there is no sound to
  // hand back.
  expect(await hold({ type: 'final', text: '' })).toEqual({ text: '' });
});

test('nobody asks any more for the sound of an owner who has gone', async () => {
  await input.startStreamingRecording();
  microphones[0]?.hear(LOUD);
  tell[0]?.(partial('Buy'));
  await timed(input.stopStreamingRecording());
  const ending = input.endOfRecording();
  // The release settles the waiting promise with the text so far. The chunk isn't returned as
  // unheard, although no final word came.
  input.release();
  expect((await timed(ending))[0]).toEqual({ text: 'Buy' });
});

test.each([
  [
    'without a connection',
    () => service.isConnected.mockReturnValue(false),
    'Voice connection lost. Please try again',
  ],
  ['refused', () => Object.assign(answer, { success: false, error: 'Not now' }), 'Not now'],
  [
    'without an id',
    () => Object.assign(answer, { requestId: undefined }),
    "Couldn't start speech recognition",
  ],
  [
    'without a microphone',
    () => jest.mocked(openPcmMicrophone).mockRejectedValue(new Error('Another app has it')),
    'Another app has it',
  ],
])('a start %s says so and leaves nothing open', async (_, spoil, error) => {
  spoil();
  expect(await input.startStreamingRecording()).toBe(false);
  expect(state).toMatchObject({ error, isStreamingActive: false });
  expect(microphones).toEqual([]);
  // Only the missing microphone fails after the transcription has begun, so only there is one to
  // cancel. In the other cases no request was opened, or there is no id to name it by.
  const opened = error === 'Another app has it' ? [['r1']] : [];
  expect(service.cancelStreamingTranscription.mock.calls).toEqual(opened);
});

test('whoever goes while a start is under way leaves neither a microphone nor a transcription open', async () => {
  let open = (_: () => void) => {};
  const close = jest.fn();
  // Holds the opening back, so the release can fall between asking for the microphone and getting
  // it.
  jest.mocked(openPcmMicrophone).mockReturnValueOnce(new Promise((resolve) => (open = resolve)));
  const start = input.startStreamingRecording();
  // Lets the start get as far as the microphone; its transcription is already open by then and has
  // to be cancelled as well.
  await jest.advanceTimersByTimeAsync(0);
  input.release();
  // The microphone arrives when nobody wants it any more, so the start itself has to close it.
  open(close);
  expect(await start).toBe(false);
  expect(close).toHaveBeenCalled();
  expect(service.cancelStreamingTranscription).toHaveBeenCalledWith('r1');
});

test('of two starts in a row the second counts, and what comes for the first is late', async () => {
  const first = input.startStreamingRecording();
  const second = input.startStreamingRecording();
  expect([await first, await second]).toEqual([false, true]);
  expect(microphones).toHaveLength(1);
  // Both starts reached the service, so the first can still speak. Its text must neither show nor
  // replace that of the second.
  tell[0]?.(partial('Old'));
  tell[1]?.(partial('New'));
  expect(state.partialTranscript).toBe('New');
});

test('on an open microphone only utterances are sent, each with its own text', async () => {
  // Without an open microphone there is nothing to listen with, so the utterance is refused.
  expect(await input.beginUtterance()).toBe(false);
  // Two calls at the same time share one opening: both answer true and a single microphone is
  // counted.
  expect(await Promise.all([input.startContinuousRecorder(), input.startContinuousRecorder()])).toEqual([
    true,
    true,
  ]);
  expect(microphones).toHaveLength(1);
  // Heard before an utterance has begun, so it mustn't be sent. The count further down would show
  // it.
  microphones[0]?.hear(LOUD);
  expect(await input.beginUtterance()).toBe(true);
  expect(service.startStreamingTranscription.mock.calls[0]?.[0]).toMatchObject({ vadGate: true });
  microphones[0]?.hear(LOUD);
  tell[0]?.({ type: 'vad', speaking: true, confirmed: true });
  expect(input.vadStateRef.current).toMatchObject({ seen: true, speaking: true });
  tell[0]?.(partial('Yes'));
  // No final text comes, so the input waits 600 ms and then makes do with the partial one.
  expect(await timed(input.endUtterance())).toEqual(['Yes', 600]);
  microphones[0]?.hear(LOUD);
  // Of the three chunks only the middle one fell within an utterance.
  expect(service.sendTranscriptionAudio).toHaveBeenCalledTimes(1);

  await input.beginUtterance();
  // Signs of speech from the first utterance must not carry over, or the second would look as if
  // somebody had already spoken.
  expect(input.vadStateRef.current.seen).toBe(false);
  const end = input.endUtterance();
  // The final text comes through the second start's listener and settles the wait, with nothing
  // left over from the earlier Yes.
  tell[1]?.({ type: 'final', text: 'No' });
  expect((await timed(end))[0]).toBe('No');
  input.stopContinuousRecorder();
  expect(microphones).toEqual([]);
});
