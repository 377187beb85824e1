/*
 * Runs `requestLiveKitCall` and `startLiveKitCall`, with the real `joinRoom` beneath the latter,
 * against a faked room, sound session, app state and HTTP client. The fakes write what is done to
 * `steps` and the callbacks write what the screen hears to `told`, so the tests can check order as
 * well as content. The fake room keeps the handlers it was given in `events`, through which a test
 * plays the part of the other side. The arrays and flags are shared and set anew before each test,
 * except `mockApp.isActive`, which a test has to leave true.
 */
import { openVoiceRoom, type RoomEvents, type RoomText } from '@/platform/voiceRoom';
import { apiClient } from '@/services/http/apiClient';
import { requestLiveKitCall, startLiveKitCall } from './liveKitCall';
import { pickLiveKitUrl, refreshVoiceProbeLater } from './voiceServers';

jest.mock('@/platform/appState', () => ({
  isAppActive: () => mockApp.isActive,
  onAppStateChange(listener: () => void) {
    // Holds one listener at a time. Unsubscribing puts an empty function in its place, so a later
    // `follow()` shows whether the call has really stopped listening.
    mockApp.follow = listener;
    return () => {
      mockApp.follow = () => {};
    };
  },
}));
jest.mock('@/platform/voiceRoom', () => ({ openVoiceRoom: jest.fn() }));
jest.mock('@/platform/voiceSession', () => ({
  startVoiceSession: async () => void steps.push('sound on'),
  stopVoiceSession: async () => void steps.push('sound off'),
}));
jest.mock('@/services/http/apiClient', () => ({ apiClient: { post: jest.fn() } }));
jest.mock('./voiceServers', () => ({ pickLiveKitUrl: jest.fn(), refreshVoiceProbeLater: jest.fn() }));

const post = jest.mocked(apiClient.post);
const steps: string[] = [];
const callAgent = jest.fn<Promise<string> | null, [string, string]>();
const told: unknown[] = [];
let events: RoomEvents;
let hasAgent: boolean;
let isWanted: boolean;
const mockApp = { isActive: true, follow: () => {} };
/**
 * Runs inside the fake `join`: a test replaces it to make joining fail, or to let something happen
 * meanwhile.
 */
let joining: () => Promise<void>;

const start = () =>
  startLiveKitCall(
    { url: 'wss://a', token: 't' },
    {
      onPhase: (phase) => told.push(phase),
      onUserTranscript: (text, isFinal) => told.push([text, isFinal]),
      onDisconnected: () => told.push('lost'),
      onAnswered: () => told.push('answered'),
      isWanted: () => isWanted,
    },
  );

beforeEach(() => {
  // This forgets the calls but keeps the implementations, so what an earlier test made `callAgent`
  // or the picker return has to be set again below.
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockReturnValue();
  steps.length = 0;
  told.length = 0;
  [hasAgent, isWanted, joining] = [false, true, async () => undefined];
  callAgent.mockResolvedValue('');
  jest.mocked(pickLiveKitUrl).mockImplementation(async (url) => url);
  jest.mocked(openVoiceRoom).mockImplementation(async (given) => {
    events = given as RoomEvents;
    return {
      async join(url, token) {
        steps.push(`join ${url} ${token}`);
        await joining();
      },
      async leave() {
        steps.push('leave');
        // Leaving reports a disconnect too, as if the line had dropped. `joinRoom` must have
        // marked itself closed by then, or hanging up would be told as 'lost'.
        events.onDisconnected();
      },
      setMicrophone: async (isOn) => void steps.push(isOn ? 'microphone on' : 'microphone off'),
      hasAgent: () => hasAgent,
      callAgent,
      statistics: async () => new Map(),
    };
  });
});

const request = { voiceSessionId: 'vs-1-a', locale: 'en', voice: 'v' };
const quota = { exhausted: true, remainingSeconds: 0 };
/**
 * Has the shape in which `requestLiveKitCall` looks for a reason: the body under `response.data`
 * of the thrown error.
 */
const refusal = (data: object) => Object.assign(new Error('refused'), { response: { data } });

test.each([
  [
    'a room',
    { url: 'wss://a', token: 't', quota },
    { kind: 'ready', grant: { url: 'wss://a', token: 't', quota } },
  ],
  ['a reply without a token', { url: 'wss://a' }, { kind: 'unavailable' }],
  ['no time left', refusal({ error: 'VOICE_QUOTA_EXHAUSTED', quota }), { kind: 'quota_exhausted', quota }],
  [
    'a refusal that says nothing of the time',
    refusal({ error: 'VOICE_QUOTA_EXHAUSTED' }),
    { kind: 'unavailable' },
  ],
  ['a dead line', new Error('offline'), { kind: 'unavailable' }],
])('the service answers with %s', async (_, answer, result) => {
  // A row that holds an error stands for a failed request, any other for the body of a reply.
  if (answer instanceof Error) post.mockRejectedValue(answer);
  else post.mockResolvedValue({ data: answer } as never);
  expect(await requestLiveKitCall(request)).toEqual(result);
});

test('the service learns where the call belongs, and of its servers the best is taken', async () => {
  const urls = ['wss://a', 'wss://b'];
  post.mockResolvedValue({ data: { url: 'wss://a', urls, token: 't' } } as never);
  jest.mocked(pickLiveKitUrl).mockImplementation(async (_, offered) => (offered as string[])[1] ?? '');
  const call = { ...request, conversationId: 'c' };
  expect(await requestLiveKitCall(call)).toMatchObject({ grant: { url: 'wss://b' } });
  expect(post.mock.lastCall?.[1]).toEqual({ ...call, timezone: expect.any(String) });
});

test('a call joins, is heard, and leaves once', async () => {
  // The agent was in the room first, so no `onAgentJoined` comes; 'answered' can only stem from
  // the question `startLiveKitCall` puts to the room after joining.
  hasAgent = true;
  const call = await start();
  expect(steps).toEqual(['sound on', 'join wss://a t', 'microphone on']);
  await call.setMuted(true);
  await call.hangUp();
  await call.hangUp();
  // The sound session is stopped twice, once by the disconnect that leaving sets off and once by
  // `close` itself. The second `hangUp` adds nothing, because the call is closed already.
  expect(steps.slice(3)).toEqual(['microphone off', 'leave', 'sound off', 'sound off']);
  expect(told).toEqual(['answered']);
  expect(refreshVoiceProbeLater).toHaveBeenCalledTimes(1);
});

test.each<[string, () => void]>([
  [
    'can’t be joined',
    () => {
      joining = async () => {
        throw new Error('no way in');
      };
    },
  ],
  [
    'is joined after the user has left',
    () => {
      // The first check of `isWanted` has passed by now; the one right after `join` throws, before
      // the microphone is turned on.
      joining = async () => {
        isWanted = false;
      };
    },
  ],
])('a room that %s is left again, and nobody listens there', async (_, prepare) => {
  prepare();
  await expect(start()).rejects.toThrow();
  expect(steps).toEqual(['sound on', 'join wss://a t', 'leave', 'sound off', 'sound off']);
  expect(told).toEqual([]);
});

test('nobody is heard while the app is in the background, and who is muted not afterwards either', async () => {
  const call = await start();
  const goTo = (next: boolean) => {
    // The state has to change before the listener runs, since `setMicrophone` asks `isAppActive`
    // at that moment.
    mockApp.isActive = next;
    mockApp.follow();
  };
  goTo(false);
  goTo(true);
  await call.setMuted(true);
  goTo(false);
  goTo(true);
  await call.hangUp();
  mockApp.follow();
  // In order: joined 'on', background 'off', foreground 'on', muted 'off', then 'off' for both
  // changes, because the microphone needs the app active and the user not muted. The `follow()`
  // after hanging up adds no seventh entry. The slice drops the 11 characters of 'microphone '.
  expect(steps.filter((step) => step.startsWith('microphone')).map((step) => step.slice(11))).toEqual([
    'on',
    'off',
    'on',
    'off',
    'off',
    'off',
  ]);
});

test('a lost room is told once, and what the agent says of itself', async () => {
  await start();
  events.onAgentJoined();
  // 'initializing' is none of the three phases and the next line carries no agent state at all, so
  // only 'thinking' gets through.
  for (const state of ['thinking', 'initializing']) events.onAttributes({ 'lk.agent.state': state });
  events.onAttributes({ other: 'speaking' });
  events.onDisconnected();
  expect(told).toEqual(['answered', 'thinking', 'lost']);
});

test('of the texts in the room only those count that are the user’s', async () => {
  await start();
  const hear = async (text: Partial<RoomText>) => {
    async function* pieces() {
      yield 'Buy ';
      yield 'milk';
    }
    events.texts.read({ isMine: true, attributes: {}, pieces: pieces(), ...text });
    // `read` hands back nothing to wait for; by the time `setImmediate` fires, the promise steps
    // that read the pieces have run.
    await new Promise(setImmediate);
  };
  await hear({});
  await hear({ attributes: { 'lk.transcription_final': 'true' } });
  await hear({ isMine: false });
  // An unfinished text is told anew with each piece, as all that has come so far; a final one is
  // told once, whole. The text that isn't the user's leaves no trace.
  expect(told).toEqual([
    ['Buy ', false],
    ['Buy milk', false],
    ['Buy milk', true],
  ]);
});

test('the agent changes its voice, if it is there', async () => {
  const call = await start();
  await call.setVoice('marin', 'Hello');
  expect(callAgent).toHaveBeenCalledWith('corvanta.voice', '{"voice":"marin","sample":"Hello"}');
  // Null instead of a promise means that no agent is there to take the call, and `setVoice` turns
  // that into an error.
  callAgent.mockReturnValue(null);
  await expect(call.setVoice('marin')).rejects.toThrow('the voice agent is not in the call');
});
