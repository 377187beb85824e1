import { obtainMicrophone } from '@/platform/obtainMicrophone';
import { keyValueStore } from '@/platform/storage';
import { websocketService } from '@/services/socket/websocketService';
import { requestLiveKitCall, startLiveKitCall } from '@/services/voice/liveKitCall';
import { ensureRealConversationId } from '@/sync/chat/ensureRealConversationId';
import { createRoomCall, NEW_ROOM_CALL, type RoomCallState } from './roomCall';

jest.mock('@/platform/obtainMicrophone');
jest.mock('@/services/voice/liveKitCall');
jest.mock('@/sync/chat/ensureRealConversationId');

const ID = 'vs-1000-abcde';
const controls = {
  setMuted: jest.fn(async () => undefined),
  setVoice: jest.fn(async () => undefined),
  hangUp: jest.fn(async () => undefined),
};
const onFallback = jest.fn();
const tellEnd = jest.spyOn(websocketService, 'endVoiceSession');
let state: RoomCallState;
let room: Parameters<typeof startLiveKitCall>[1];
/** Each wait of the dialling ends when the test says so. */
let steps: Record<'permission' | 'conversation' | 'grant' | 'join', () => void>;

const wait = (step: keyof typeof steps) =>
  new Promise<void>((resolve) => {
    steps[step] = resolve;
  });
const settle = () => jest.advanceTimersByTimeAsync(0);

function dial() {
  const options = { conversationId: 'temp-1', locale: 'en', voice: 'v', onFallback };
  const call = createRoomCall(ID, options, (change) => Object.assign(state, change));
  return { ...call, end: call.begin() };
}

async function go(...names: (keyof typeof steps)[]) {
  for (const name of names) {
    steps[name]();
    await settle();
  }
}

beforeEach(() => {
  jest.useFakeTimers({ now: 5000 });
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockReturnValue();
  tellEnd.mockReturnValue();
  keyValueStore.delete('voice-call-answers');
  state = { ...NEW_ROOM_CALL };
  const none = () => {};
  steps = { permission: none, conversation: none, grant: none, join: none };
  jest.mocked(obtainMicrophone).mockImplementation(() => wait('permission').then(() => true));
  jest.mocked(ensureRealConversationId).mockImplementation(() => wait('conversation').then(() => 'real-1'));
  jest.mocked(requestLiveKitCall).mockImplementation(async () => {
    await wait('grant');
    return { kind: 'ready', grant: { url: 'wss://a', token: 't' } };
  });
  jest.mocked(startLiveKitCall).mockImplementation(async (_, events) => {
    room = events;
    await wait('join');
    return controls;
  });
});
afterEach(() => jest.useRealTimers());

test('a call joins a room that the service knows by its conversation, and lasts from the answer', async () => {
  const call = dial();
  await go('permission', 'conversation', 'grant', 'join');
  expect(jest.mocked(requestLiveKitCall).mock.calls[0]?.[0]).toMatchObject({ conversationId: 'real-1' });
  expect([state.phase, state.answeredAt]).toEqual(['listening', null]);
  jest.setSystemTime(7000);
  room.onAnswered();
  room.onPhase('thinking');
  room.onUserTranscript('Buy', false);
  room.onUserTranscript('Buy milk', true);
  expect(state).toMatchObject({
    answeredAt: 7000,
    phase: 'thinking',
    partialTranscript: '',
    lastTranscript: 'Buy milk',
  });
  jest.setSystemTime(9000);
  call.end();
  expect(controls.hangUp).toHaveBeenCalledTimes(1);
  expect(tellEnd.mock.calls).toEqual([[{ voiceSessionId: ID, startedAt: 7000, endedAt: 9000 }]]);
  expect(JSON.parse(keyValueStore.getString('voice-call-answers') ?? '')).toEqual({ [ID]: 7000 });
});

test('a call says how much time is left, and that its line is lost', async () => {
  const quota = { exhausted: false, remainingSeconds: 65 };
  const grant = { url: 'wss://a', token: 't', quota };
  jest.mocked(requestLiveKitCall).mockResolvedValue({ kind: 'ready', grant });
  const call = dial();
  await go('permission', 'conversation', 'join');
  expect(state).toMatchObject({ phase: 'listening', quota });
  room.onDisconnected();
  expect(state.phase).toBe('connecting');
  call.end();
});

test('an assistant who speaks is there, though the room never told of them', async () => {
  const call = dial();
  await go('permission', 'conversation', 'grant', 'join');
  room.onPhase('speaking');
  expect(state.answeredAt).toBe(5000);
  call.end();
});

test('an assistant who says nothing counts as there after eight seconds', async () => {
  const call = dial();
  await go('permission', 'conversation', 'grant', 'join');
  await jest.advanceTimersByTimeAsync(7999);
  expect(state.answeredAt).toBeNull();
  await jest.advanceTimersByTimeAsync(1);
  expect(state.answeredAt).toBe(13_000);
  call.end();
});

test.each([0, 1, 2, 3])(
  'a call that ends after %i steps goes no further, and nothing listens',
  async (count) => {
    const call = dial();
    const names = ['permission', 'conversation', 'grant', 'join'] as const;
    await go(...names.slice(0, count));
    call.end();
    expect(room?.isWanted?.() ?? false).toBe(false);
    await go(...names.slice(count));
    expect(controls.hangUp).toHaveBeenCalledTimes(count === 3 ? 1 : 0);
    expect(startLiveKitCall).toHaveBeenCalledTimes(count === 3 ? 1 : 0);
    expect(onFallback).not.toHaveBeenCalled();
  },
);

test.each<[string, () => void]>([
  [
    'the conversation can’t be made',
    () => jest.mocked(ensureRealConversationId).mockRejectedValue(new Error()),
  ],
  ['there is no room', () => jest.mocked(requestLiveKitCall).mockResolvedValue({ kind: 'unavailable' })],
  [
    'the room can’t be joined',
    () => jest.mocked(startLiveKitCall).mockRejectedValue(new Error('no way to wss://a?token=secret')),
  ],
])('the live connection takes over when %s', async (_, fail) => {
  fail();
  const call = dial();
  await go('permission', 'conversation', 'grant');
  expect(onFallback).toHaveBeenCalledTimes(1);
  expect(JSON.stringify(jest.mocked(console.log).mock.calls)).not.toContain('secret');
  call.end();
});

test('a used-up day and a refused microphone are said, and nothing else is tried', async () => {
  const quota = { exhausted: true, remainingSeconds: 0 };
  jest.mocked(requestLiveKitCall).mockResolvedValue({ kind: 'quota_exhausted', quota });
  dial();
  await go('permission', 'conversation');
  expect(state).toMatchObject({ isUsedUp: true, quota, phase: 'idle' });
  jest.mocked(obtainMicrophone).mockResolvedValue(false);
  dial();
  await settle();
  expect(state.isMicDenied).toBe(true);
  expect([onFallback.mock.calls.length, jest.mocked(requestLiveKitCall).mock.calls.length]).toEqual([0, 1]);
});

test('nobody is heard while they choose a voice, nor afterwards when they were muted', async () => {
  const call = dial();
  expect(call.beginPicking()).toBe(false);
  await go('permission', 'conversation', 'grant', 'join');
  call.beginPicking();
  call.endPicking();
  call.toggleMute();
  call.beginPicking();
  call.endPicking();
  expect(controls.setMuted.mock.calls.flat()).toEqual([true, false, true, true, true]);
  call.end();
});
