import { AppState } from 'react-native';
import type { TranscriptionEvent, VoiceQuota } from '@/domain/socket/protocol';
import { askForMicrophone, readMicrophoneAccess } from '@/platform/microphoneAccess';
import { openPcmMicrophone } from '@/platform/pcmMicrophone';
import { keyValueStore } from '@/platform/storage';
import { websocketService } from '@/services/socket/websocketService';
import { playBackchannel } from '@/services/voice/backchannel';
import { useVoiceChatStore } from '@/store/voice/voiceChat';
import { createSocketCall, NEW_CALL, type SocketCallState } from './socketCall';

jest.mock('@/platform/microphoneAccess');
jest.mock('@/platform/pcmMicrophone', () => ({
  openPcmMicrophone: jest.fn(),
  echoCancellationSupported: false,
}));

jest.mock('@/services/voice/backchannel');
// It has to return a promise, because begin attaches a catch to the result.
jest.mock('@/platform/soundPlayer', () => ({ soundThroughSilence: async () => undefined }));

type Made = ReturnType<typeof createSocketCall>;

const ID = 'vs-1000-abcde';
const socket = {
  isConnected: jest.spyOn(websocketService, 'isConnected'),
  start: jest.spyOn(websocketService, 'startStreamingTranscription'),
  startSession: jest.spyOn(websocketService, 'startVoiceSession'),
  endSession: jest.spyOn(websocketService, 'endVoiceSession'),
};
const say = jest.fn();
let isMicrophoneOpen: boolean;
let state: SocketCallState;
/** Speaks for the service about the last transcription. */
let tell: (event: TranscriptionEvent) => void;
let connection: (isConnected: boolean) => void;
let quota: (quota: VoiceQuota) => void;
let app: (state: 'active' | 'background') => void;
let end: () => void;

/**
 * Changes both what isConnected answers and what the listener hears, as the phase is worked out
 * from the former. Tests that call connection alone leave isConnected at true.
 */
const connect = (isConnected: boolean) => {
  socket.isConnected.mockReturnValue(isConnected);
  connection(isConnected);
};
/**
 * The async form also lets pending promises settle between timers, so pass(0) is enough for work
 * that waits on no timer.
 */
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);
const setSpeaking = (speaks: boolean) => useVoiceChatStore.getState().setSpeaking(speaks);
const partial = (text: string) => tell({ type: 'partial', text, isFinal: false });
const vad = (speaking: boolean) => tell({ type: 'vad', speaking, confirmed: true });
/**
 * The service's closing words for a transcription: the whole text, then the end.
 */
const finish = (text: string) => {
  tell({ type: 'final', text });
  tell({ type: 'ended' });
};

/**
 * Talking over is given explicitly, so no test depends on what the platform can do. The ending
 * function is kept in end for afterEach.
 */
function call({ canTalkOver = false } = {}) {
  const made = createSocketCall(ID, say, (change) => Object.assign(state, change), canTalkOver);
  end = made.begin();
  return made;
}

beforeEach(() => {
  // The clock starts at 5000, later than the 1000 in ID, so that start and end times can be told
  // apart.
  jest.useFakeTimers({ now: 5000 });
  jest.clearAllMocks();
  jest.spyOn(console, 'warn').mockReturnValue();
  jest.mocked(readMicrophoneAccess).mockResolvedValue('granted');
  jest.mocked(askForMicrophone).mockResolvedValue(false);
  isMicrophoneOpen = false;
  // The flag follows the microphone's own life: opening sets it, and only calling the returned
  // function clears it.
  jest.mocked(openPcmMicrophone).mockImplementation(async () => {
    isMicrophoneOpen = true;
    return () => {
      isMicrophoneOpen = false;
    };
  });
  // A copy, because call() writes changes into this object and would otherwise alter NEW_CALL for
  // the tests that follow.
  state = { ...NEW_CALL };
  socket.isConnected.mockReturnValue(true);
  socket.startSession.mockResolvedValue({ success: true });
  socket.endSession.mockReturnValue();
  socket.start.mockImplementation(async (_, onEvent) => {
    // Each start replaces tell. A test that wants to speak for an earlier transcription has to
    // keep the old function first.
    tell = onEvent;
    return { success: true, requestId: 'r1' };
  });
  for (const stop of ['stopStreamingTranscription', 'cancelStreamingTranscription'] as const)
    jest.spyOn(websocketService, stop).mockReturnValue();
  jest.spyOn(websocketService, 'onConnectionChange').mockImplementation((listener) => {
    connection = listener;
    return () => {};
  });
  jest.spyOn(websocketService, 'onVoiceQuota').mockImplementation((listener) => {
    quota = listener;
    return () => {};
  });
  AppState.currentState = 'active';
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    // The current state is set before the listener is told, so the call sees the same answer
    // whether it listens or asks.
    app = (next) => {
      AppState.currentState = next;
      listener(next);
    };
    return { remove: () => {} } as never;
  });
});
afterEach(() => {
  // Runs even where a test has ended the call itself, so ending twice must not throw. It comes
  // before the real timers return, since the call's timers belong to the fake clock.
  end();
  setSpeaking(false);
  jest.useRealTimers();
});

test('what is said goes into the chat once the user has finished, and then the call listens again', async () => {
  const made = call();
  await pass(400);
  expect(state.phase).toBe('listening');
  vad(true);
  partial('Buy milk.');
  expect(state.partialTranscript).toBe('Buy milk.');
  vad(false);
  await pass(500);
  expect(state.phase).toBe('transcribing');
  finish('Buy milk tomorrow.');
  // Shorter than the 400 ms wait, so the reply begins before the call could listen again. That is
  // why one start is still counted below.
  await pass(100);
  expect(say.mock.calls).toEqual([['Buy milk tomorrow.']]);
  expect(state.lastTranscript).toBe('Buy milk tomorrow.');
  made.setAiResponding(true);
  await pass(2000);
  // The 2000 ms would have room for several attempts of 400 ms; none is made while the assistant
  // is thinking.
  expect([state.phase, socket.start.mock.calls.length]).toEqual(['thinking', 1]);
  made.setAiResponding(false);
  await pass(400);
  expect(state.phase).toBe('listening');
});

test.each<[string, (made: Made) => void]>([
  ['the connection is lost', () => connection(false)],
  ['the user mutes', (made) => made.toggleMute()],
  ['the picker opens', (made) => made.pause('picker')],
  ['the app leaves the foreground', () => app('background')],
  ['the transcription fails', () => tell({ type: 'error', error: 'Busy' })],
  ['the call ends', () => end()],
  [
    'the call ends while it is written down',
    (made) => {
      // The tap takes the utterance out of the call's hands and waits for its text, so ending must
      // also stop a text that is already on its way.
      made.tap();
      end();
    },
  ],
])('nothing that was said is sent when %s', async (_, happen) => {
  const made = call();
  await pass(400);
  partial('My card number is');
  happen(made);
  expect(websocketService.cancelStreamingTranscription).toHaveBeenCalledTimes(1);
  // Long enough for a silence to have finished the utterance, had it only been left open instead
  // of dropped.
  await pass(3000);
  expect(say).not.toHaveBeenCalled();
});

test.each<[string, (made: Made) => void, (made: Made) => void]>([
  ['are muted', (made) => made.toggleMute(), (made) => made.toggleMute()],
  ['choose a voice', (made) => made.pause('picker'), (made) => made.resume('picker')],
  ['choose a photo', (made) => made.pause('photo'), (made) => made.resume('photo')],
])('nobody is listened to while they %s, but again afterwards', async (_, begin, finish) => {
  const made = call();
  await pass(400);
  // Keeps the voice of the first transcription, which the second start would overwrite.
  const tellLate = tell;
  begin(made);
  await pass(3000);
  expect([state.phase, socket.start.mock.calls.length]).toEqual(['idle', 1]);
  finish(made);
  await pass(400);
  // The old transcription speaks up while a new one is open. Its words must not turn up in the new
  // sentence.
  tellLate({ type: 'partial', text: 'My card number', isFinal: false });
  expect([state.phase, state.partialTranscript]).toEqual(['listening', '']);
});

test.each([false, true])(
  'a tap sends what was said, interrupts a reply, and connects again (talking over: %s)',
  async (canTalkOver) => {
    const connectAgain = jest.spyOn(websocketService, 'connect').mockReturnValue();
    const made = call({ canTalkOver });
    await pass(400);
    partial('Buy milk,');
    made.tap();
    finish('Buy milk,');
    await pass(0);
    expect(say.mock.calls).toEqual([['Buy milk,']]);
    setSpeaking(true);
    // With talking over, an utterance is open during the reply by now; without it there is none.
    // The tap must lead to the same result from both.
    await pass(400);
    made.tap();
    // No time passes, which shows that a tap listens at once and doesn't wait for the 400 ms
    // timer.
    await pass(0);
    expect([useVoiceChatStore.getState().isSpeaking, state.phase]).toEqual([false, 'listening']);
    connect(false);
    made.tap();
    // The call began connected and so didn't ask for a connection itself; the one request comes
    // from the tap.
    expect(connectAgain).toHaveBeenCalledTimes(1);
  },
);

test('a call that begins offline asks for a connection, and listens once it is there', async () => {
  const connectFirst = jest.spyOn(websocketService, 'connect').mockReturnValue();
  socket.isConnected.mockReturnValue(false);
  call();
  // The retry timer runs out twice in this time but starts nothing, because the phase is
  // connecting and not idle.
  await pass(1000);
  expect([connectFirst.mock.calls.length, state.phase]).toEqual([1, 'connecting']);
  connect(true);
  await pass(400);
  expect(state.phase).toBe('listening');
});

test('whoever talks at length hears that somebody listens', async () => {
  call({ canTalkOver: true });
  await pass(400);
  vad(true);
  // The user never pauses here, so the utterance stays open throughout and gives its cue a single
  // time.
  await pass(14_000);
  expect(playBackchannel).toHaveBeenCalledTimes(1);
});

test('replies are read aloud until the call ends, and not a word longer', () => {
  call();
  expect(useVoiceChatStore.getState().enabled).toBe(true);
  setSpeaking(true);
  end();
  expect(useVoiceChatStore.getState()).toMatchObject({ enabled: false, isSpeaking: false });
});

test('a call that begins without time left says so and doesn’t listen', async () => {
  const quota = { exhausted: true, remainingSeconds: 0 };
  socket.startSession.mockResolvedValue({ success: true, quota });
  call();
  // The answer about the quota arrives before the first 400 ms are over, so the microphone is
  // never opened, not merely closed again.
  await pass(3000);
  expect([state.quota, isMicrophoneOpen]).toEqual([quota, false]);
});

test.each<[string, () => void, (() => void) | null]>([
  ['the app leaves the foreground', () => app('background'), () => app('active')],
  ['the connection is lost', () => connect(false), () => connect(true)],
  [
    'the day’s time is used up',
    () => quota({ exhausted: true, remainingSeconds: 0 }),
    () => quota({ exhausted: false, remainingSeconds: 3600 }),
  ],
  ['the call ends', () => end(), null],
])('no microphone is open after %s', async (_, happen, undo) => {
  call();
  await pass(400);
  expect(isMicrophoneOpen).toBe(true);
  happen();
  // For the quota the microphone isn't closed by the news itself but by the next attempt to
  // listen, so some time has to pass.
  await pass(5000);
  expect(isMicrophoneOpen).toBe(false);
  if (!undo) return;
  undo();
  // None of these events slows the call down, so the wait is still 400 ms and one round is enough.
  await pass(400);
  expect([isMicrophoneOpen, state.phase]).toEqual([true, 'listening']);
});

test('a microphone that opens after the call has ended is closed again', async () => {
  // Replaced as soon as the call asks for the microphone; the test then decides when the opening
  // succeeds.
  let open = () => {};
  jest.mocked(openPcmMicrophone).mockImplementation(async () => {
    await new Promise<void>((resolve) => {
      open = resolve;
    });
    isMicrophoneOpen = true;
    return () => {
      isMicrophoneOpen = false;
    };
  });
  call();
  await pass(400);
  // The call ends while the opening is still pending, so there is no closing function yet that
  // could be called.
  end();
  open();
  await pass(100);
  expect(isMicrophoneOpen).toBe(false);
});

test('a microphone that is busy at first is tried again', async () => {
  jest.mocked(openPcmMicrophone).mockRejectedValueOnce(new Error('busy'));
  call();
  await pass(400);
  expect(state.phase).toBe('idle');
  // The failure doubled the wait from 400 to 800 ms, so the second attempt falls within this
  // second.
  await pass(1000);
  expect([isMicrophoneOpen, state.phase]).toEqual([true, 'listening']);
});

test('when the microphone is unplugged the call listens to the next one', async () => {
  call();
  await pass(400);
  // Calls the handler that the call gave to the microphone it opened last, as if the device had
  // gone.
  jest.mocked(openPcmMicrophone).mock.lastCall?.[0].onLost?.();
  expect(isMicrophoneOpen).toBe(false);
  await pass(1000);
  expect([isMicrophoneOpen, state.phase]).toEqual([true, 'listening']);
});

test('without echo cancellation the call waits for the end of a reply', async () => {
  call();
  setSpeaking(true);
  await pass(5000);
  // No start at all: the first attempt at 400 ms already finds the phase speaking, and it is
  // passed over until the reply is done.
  expect([state.phase, socket.start.mock.calls.length]).toEqual(['speaking', 0]);
  setSpeaking(false);
  await pass(400);
  expect(state.phase).toBe('listening');
});

test('with it the user can interrupt, and the assistant never answers itself', async () => {
  call({ canTalkOver: true });
  setSpeaking(true);
  await pass(400);
  expect(socket.start).toHaveBeenCalledTimes(1);
  // Text during a reply may be the reply itself coming back through the microphone, so it isn't
  // shown.
  partial('Here is your list');
  expect(state.partialTranscript).toBe('');
  setSpeaking(false);
  await pass(0);
  // The second start shows that the utterance open during the reply was thrown away, with a fresh
  // one begun at once.
  expect([state.phase, socket.start.mock.calls.length]).toEqual(['listening', 2]);
  expect(state.partialTranscript).toBe('');

  setSpeaking(true);
  vad(true);
  // One tick of 100 ms is enough for the utterance to notice the voice and stop the reply. Here
  // the same utterance lives on, because it is an interruption.
  await pass(100);
  expect([useVoiceChatStore.getState().isSpeaking, state.phase]).toEqual([false, 'listening']);
  partial('Stop, only the milk.');
  vad(false);
  await pass(400);
  finish('Stop, only the milk.');
  await pass(100);
  expect(say.mock.calls).toEqual([['Stop, only the milk.']]);
});

test.each<[string, (made: Made) => Promise<void> | void]>([
  ['its first ten seconds', () => pass(10_500)],
  [
    'a mute that was taken back',
    (made) => {
      made.toggleMute();
      made.toggleMute();
    },
  ],
  ['a failed transcription', () => tell({ type: 'error', error: 'Busy' })],
])('a long reply can still be interrupted after %s', async (_, happen) => {
  const made = call({ canTalkOver: true });
  setSpeaking(true);
  await pass(400);
  await happen(made);
  // Covers the longest wait among the cases: the failed transcription doubles 400 to 800 ms, while
  // the mute needs only 400.
  await pass(1000);
  vad(true);
  await pass(100);
  expect(useVoiceChatStore.getState().isSpeaking).toBe(false);
});

test('who refuses the microphone is asked once, and again when they tap', async () => {
  jest.mocked(readMicrophoneAccess).mockResolvedValue('undetermined');
  const made = call();
  await pass(5000);
  // The call tries again every 400 ms all this time, but after the first refusal it only reads the
  // permission and doesn't ask.
  expect([state.isMicDenied, jest.mocked(askForMicrophone).mock.calls.length]).toEqual([true, 1]);
  made.tap();
  await pass(0);
  expect(askForMicrophone).toHaveBeenCalledTimes(2);
  // Allowed in the phone's settings.
  jest.mocked(readMicrophoneAccess).mockResolvedValue('granted');
  await pass(400);
  expect([state.isMicDenied, state.phase]).toEqual([false, 'listening']);
});

test.each(['refused', 'broken off'])(
  'a transcription that is %s is tried more and more seldom',
  async (how) => {
    socket.start.mockImplementation(async (_, onEvent) => {
      if (how === 'refused') return { success: false, error: 'Busy' };
      // The start succeeds here and breaks off 10 ms later, so the slowing down has to come from
      // the error and not from the failed start.
      setTimeout(() => onEvent({ type: 'error', error: 'Busy' }), 10);
      return { success: true, requestId: 'r1' };
    });
    const made = call();
    await pass(60_000);
    // The waits grow from 400 to 800, 1600, 3200 and 6400 ms and then stay at 10000, which gives
    // about nine tries in a minute. A fixed 400 ms would give around 150.
    const tries = socket.start.mock.calls.length;
    expect(tries).toBeGreaterThan(5);
    expect(tries).toBeLessThan(13);
    made.tap();
    await pass(1000);
    // The tap sets the wait back to 400 ms and tries at once. That failure doubles it to 800, so a
    // second try fits into the second and a third, 1600 ms later, doesn't.
    expect(socket.start.mock.calls.length).toBe(tries + 2);
  },
);

test('when the day’s time is used up the sentence is still sent, and nothing after it until there is more', async () => {
  call();
  await pass(400);
  partial('Remind me');
  // The user has already said something, so the utterance survives the news and may grow until
  // silence ends it.
  quota({ exhausted: true, remainingSeconds: 0 });
  partial('Remind me of mum.');
  await pass(1000);
  finish('Remind me of mum.');
  await pass(3000);
  expect([say.mock.calls.length, socket.start.mock.calls.length, state.phase]).toEqual([1, 1, 'idle']);
  quota({ exhausted: false, remainingSeconds: 3600 });
  // Nobody has to wake the call: its retry timer kept running while the time was used up, and the
  // next round finds the new quota.
  await pass(400);
  expect(state.phase).toBe('listening');
});

test('each connection begins a session, and the call’s end is told and noted once', async () => {
  call();
  // isConnected still answers true; only the listener is told, since it is what begins a session
  // anew.
  connection(false);
  connection(true);
  expect(socket.startSession).toHaveBeenCalledTimes(2);
  await pass(3000);
  end();
  // The start is the number within ID, and the end is the clock's 5000 plus the 3000 ms that
  // passed.
  const summary = { voiceSessionId: ID, startedAt: 1000, endedAt: 8000 };
  expect(socket.endSession.mock.calls).toEqual([[summary]]);
  expect(JSON.parse(keyValueStore.getString('voice-call-ends') ?? '')).toMatchObject({ [ID]: 8000 });
  // afterEach ends whatever is left, and this call is over already.
  end = () => {};
});
