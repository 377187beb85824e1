import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { AppState } from 'react-native';
import { Server, type Socket } from 'socket.io';
import {
  type AppToServiceEvents,
  type ChatStreamEvent,
  pushes,
  requests,
  type ServiceToAppEvents,
  SOCKET_PATH,
} from '@/domain/socket/protocol';
import { replaceClock } from '@/platform/clock';
import { config } from '@/platform/config';
import { WebSocketService } from './websocketService';

const mockAuth = { cookie: 'session=1' };
jest.mock('@/services/auth/authCookie', () => ({ getAuthCookie: () => mockAuth.cookie }));
const mockAskForSession = jest.fn(async () => ({ data: {} }));
jest.mock('@/services/auth/authClient', () => ({ getSession: () => mockAskForSession() }));
const mockFocusContext = jest.fn();
jest.mock('@/services/focus/focusContext', () => ({ getFocusContext: () => mockFocusContext() }));
let mockRecovery: () => void;
jest.mock('@/services/reachability', () => ({
  suspectOutage: () => {},
  onServiceRecovered: (listener: () => void) => {
    mockRecovery = listener;
  },
}));
const HASTY = { reconnectionDelay: 5, reconnectionDelayMax: 10 };
let mockPauses = HASTY;
jest.mock('./loadSocketClient', () => ({
  loadSocketClient: async () => {
    const { io } = jest.requireActual('socket.io-client');
    return { io: (url: string, options: object) => io(url, { ...options, ...mockPauses }) };
  },
}));

type ServiceSocket = Socket<AppToServiceEvents, ServiceToAppEvents>;

/** The service's side of the connection. */
class Peer {
  readonly sockets: ServiceSocket[] = [];
  refusal: string | null = null;
  /** A session that has ended. */
  refused = '';
  attempts = 0;
  private readonly http = createServer();
  private readonly io: Server<AppToServiceEvents, ServiceToAppEvents>;

  constructor(transports: ('websocket' | 'polling')[] = ['websocket', 'polling']) {
    this.io = new Server(this.http, { path: SOCKET_PATH, transports });
    this.io.use(({ handshake }, next) => {
      this.attempts++;
      const refusal = handshake.headers.cookie === this.refused ? 'auth_required' : this.refusal;
      next(refusal ? new Error(refusal) : undefined);
    });
    this.io.on('connection', (socket) => this.sockets.push(socket));
  }

  async open(port = 0): Promise<number> {
    await new Promise<void>((resolve) => this.http.listen(port, '127.0.0.1', resolve));
    return (this.http.address() as AddressInfo).port;
  }

  get socket(): ServiceSocket {
    return this.sockets.at(-1) as ServiceSocket;
  }

  /** As when the phone loses its network: nobody says goodbye. */
  cut = () => this.socket.conn.close();
  close = () => this.io.close();
}

let peer: Peer;
let port: number;
let app: WebSocketService;

beforeAll(() => {
  AppState.currentState = 'active';
  for (const level of ['warn', 'error'] as const) jest.spyOn(console, level).mockImplementation();
});

beforeEach(async () => {
  peer = new Peer();
  port = await peer.open();
  config.apiUrl = `http://127.0.0.1:${port}/api`;
  mockAuth.cookie = 'session=1';
  mockFocusContext.mockReset().mockResolvedValue({ session: null });
  app = new WebSocketService();
});

afterEach(async () => {
  app.disconnect();
  await peer.close();
});

const until = async (isSo: () => boolean) => {
  while (!isSo()) await new Promise((resolve) => setTimeout(resolve, 5));
};
const connect = async () => {
  app.ensureConnected();
  expect(await app.waitForConnection(3000)).toBe(true);
  await until(() => peer.sockets.length > 0);
};

describe('connecting', () => {
  it('gives the focus context at every connection to whom opened the socket, and once to the others', async () => {
    const [opener, early, late] = [jest.fn(), jest.fn(), jest.fn()];
    app.connect(opener);
    app.connect(early);
    await until(() => early.mock.calls.length === 1);
    app.connect(late);
    await until(() => late.mock.calls.length === 1);
    expect(peer.sockets).toHaveLength(1);
    expect(peer.socket.handshake).toMatchObject({
      auth: { clientId: app.getClientId() },
      headers: { cookie: 'session=1' },
    });

    mockFocusContext.mockRejectedValue(new Error('offline'));
    peer.cut();
    await until(() => opener.mock.calls.length === 2);
    expect(opener.mock.lastCall[0]).toMatchObject({ session: null, serverNow: expect.any(Number) });
    expect([early, late].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
  });

  it('makes no socket without a session, nor after a sign-out during the preparations', async () => {
    mockAuth.cookie = '';
    app.connect();
    expect(await app.waitForConnection(3000)).toBe(false);
    mockAuth.cookie = 'session=1';
    app.connect();
    app.disconnect();
    expect(await app.waitForConnection(3000)).toBe(false);
    await new Promise((resolve) => setTimeout(resolve, 50));
    expect(peer.attempts).toBe(0);
  });

  it('uses polling where WebSockets do not get through', async () => {
    await peer.close();
    peer = new Peer(['polling']);
    await peer.open(port);
    await connect();
    expect(peer.socket.conn.transport.name).toBe('polling');
  });

  it('does not try again with a refused session until asked to', async () => {
    peer.refusal = 'auth_required';
    app.connect();
    expect(await app.waitForConnection(100)).toBe(false);
    expect(peer.attempts).toBe(1);
    expect(mockAskForSession).toHaveBeenCalledTimes(1);
    peer.refusal = null;
    await connect();
  });

  it('comes back with the renewed session after a change of the password', async () => {
    const opener = jest.fn();
    app.connect(opener);
    await until(() => opener.mock.calls.length === 1);
    mockAuth.cookie = 'session=2';
    peer.refused = 'session=1';
    peer.cut();
    await until(() => opener.mock.calls.length === 2);
    expect(peer.socket.handshake.headers.cookie).toBe('session=2');
  });

  it('reports a service that stays away, and starts afresh when it is back', async () => {
    await peer.close();
    const onError = jest.fn();
    app.onError(onError);
    app.connect();
    // The first attempt and five more.
    await until(() => onError.mock.calls.length === 2);
    expect(onError.mock.lastCall[0].message).toBe('Failed to connect to server');
    expect(await app.waitForConnection(50)).toBe(false);
    peer = new Peer();
    await peer.open(port);
    await connect();
  });

  it('comes back by itself to a service that was away only for it', async () => {
    const restoreClock = replaceClock({ setTimeout: (task, ms) => setTimeout(task, ms / 1000) });
    await peer.close();
    app.connect();
    const onError = jest.fn();
    app.onError(onError);
    await until(() => onError.mock.calls.length === 2);
    peer = new Peer();
    await peer.open(port);
    await until(() => app.isConnected());
    restoreClock();
  });

  it('is back as soon as the service is, with everybody who listens', async () => {
    mockPauses = { reconnectionDelay: 60_000, reconnectionDelayMax: 60_000 };
    const opener = jest.fn();
    app.connect(opener);
    await until(() => opener.mock.calls.length === 1);
    mockPauses = HASTY;
    await peer.close();
    await until(() => !app.isConnected());
    peer = new Peer();
    await peer.open(port);
    expect(await app.waitForConnection(50)).toBe(false);
    mockRecovery();
    await until(() => opener.mock.calls.length === 2);
  });
});

describe('pushes', () => {
  it('reach listeners across sockets, and tell what this app did itself', async () => {
    const onSettings = jest.fn();
    const onHabit = jest.fn(() => {
      throw new Error('A fault in one feature');
    });
    app.onHabitUpdate(onHabit);
    const stop = app.onSettingsUpdate((push, { fromSelf }) =>
      onSettings(push.payload.settings.timezone, fromSelf),
    );
    await connect();
    app.disconnect();
    await connect();
    await until(() => peer.sockets.length === 2);

    const push = (timezone: string, sourceClientId?: string) =>
      peer.socket.emit(pushes.settingsUpdate, { sourceClientId, payload: { settings: { timezone } } });
    peer.socket.emit(pushes.habitUpdate, null as never);
    push('UTC', app.getClientId());
    push('Asia/Tokyo', 'another');
    push('Europe/Rome');
    await until(() => onSettings.mock.calls.length === 3);
    expect(onSettings.mock.calls).toEqual([
      ['UTC', true],
      ['Asia/Tokyo', false],
      ['Europe/Rome', false],
    ]);
    expect(onHabit).toHaveBeenCalledTimes(1);

    stop();
    push('UTC');
    expect(await app.startVoiceSession(30)).toMatchObject({ success: false, error: expect.any(String) });
    expect(onSettings).toHaveBeenCalledTimes(3);
  });

  it('know a focus action of this app by its request until that is acknowledged', async () => {
    const answer = jest.fn();
    app.sendFocusAction({ kind: 'pause' }, answer);
    expect(answer).toHaveBeenCalledWith({ success: false, error: 'Socket disconnected' });

    await connect();
    const onFocus = jest.fn();
    app.onFocusUpdate((_, { fromSelf }) => onFocus(fromSelf));
    peer.socket.on(requests.focusAction, ({ requestId }, acknowledge) => {
      const push = { requestId, ts: 1, payload: { event: 'paused', session: null } } as const;
      peer.socket.emit(pushes.focusUpdate, push);
      acknowledge?.({ success: true });
      peer.socket.emit(pushes.focusUpdate, push);
    });
    app.sendFocusAction({ kind: 'pause' }, answer);
    await until(() => onFocus.mock.calls.length === 2);
    expect(onFocus.mock.calls).toEqual([[true], [false]]);
    expect(answer).toHaveBeenLastCalledWith({ success: true });
  });
});

describe('chat turns', () => {
  const stream = async (onEvent: (event: ChatStreamEvent) => void, timeoutMs?: number) =>
    app.sendStreamingChat({ message: 'Hi' }, onEvent, timeoutMs);

  it('do not start without a connection', async () => {
    expect(await stream(jest.fn())).toEqual({ success: false, error: 'Socket not connected' });
  });

  it('get their own events, and one error when the connection drops before their end', async () => {
    await connect();
    const turnIds: string[] = [];
    peer.socket.on(requests.chatTurnStart, ({ turnId }, acknowledge) => {
      // The third turn is never taken.
      if (turnIds.push(turnId) < 3) acknowledge({ success: true });
    });
    const [finished, open, untaken] = [jest.fn(), jest.fn(), jest.fn()];
    expect(await stream(finished)).toMatchObject({ success: true });
    await stream(open);
    const refused = stream(untaken);
    await until(() => turnIds.length === 3);

    const send = (turn: number, event: ChatStreamEvent) =>
      peer.socket.emit(pushes.chatTurnEvent, { turnId: turnIds[turn] as string, event });
    send(0, { type: 'complete', response: 'Hello' });
    send(0, { type: 'chunk', content: 'too late' });
    send(1, { type: 'chunk', content: 'He' });
    await until(() => open.mock.calls.length === 1);
    peer.cut();

    expect(await refused).toMatchObject({ success: false });
    expect(finished.mock.calls).toEqual([[{ type: 'complete', response: 'Hello' }]]);
    expect(open.mock.calls).toEqual([
      [{ type: 'chunk', content: 'He' }],
      [expect.objectContaining({ type: 'error', code: 'SOCKET_DISCONNECTED' })],
    ]);
    expect(untaken).not.toHaveBeenCalled();
  });

  it('fail to start when the service refuses or says nothing', async () => {
    await connect();
    expect(await stream(jest.fn(), 30)).toMatchObject({ success: false });
    peer.socket.on(requests.chatTurnStart, (_, acknowledge) =>
      acknowledge({ success: false, error: 'QUOTA' }),
    );
    expect(await stream(jest.fn())).toEqual({ success: false, error: 'QUOTA' });
  });
});

it('transcribes speech until it is stopped, and hears nothing of a cancelled one', async () => {
  await connect();
  const log: unknown[] = [];
  let count = 0;
  const say = (requestId: string, text: string) =>
    peer.socket.emit(pushes.transcriptionEvent, { requestId, event: { type: 'final', text } });
  peer.socket.on(requests.transcriptionStart, (_, acknowledge) => {
    const requestId = `t${++count}`;
    acknowledge({ success: true, requestId });
    say(requestId, 'at once');
  });
  peer.socket.on(requests.transcriptionAudio, ({ requestId, chunk }) => log.push([requestId, chunk]));
  peer.socket.on(requests.transcriptionStop, ({ requestId }) => {
    log.push([requestId, 'stop']);
    say(requestId, 'the rest');
  });
  peer.socket.on(requests.transcriptionCancel, ({ requestId }) => {
    say(requestId, 'too late');
    log.push([requestId, 'cancel']);
  });

  const options = { language: 'en', audioFormat: 'pcm_16bit', enablePunc: true, enableDdc: true } as const;
  const [first, second] = [jest.fn(), jest.fn()];
  await app.startStreamingTranscription(options, first);
  app.sendTranscriptionAudio('AAAA', false);
  app.stopStreamingTranscription();
  app.sendTranscriptionAudio('BBBB', false);
  const { requestId } = await app.startStreamingTranscription(options, second);
  await until(() => second.mock.calls.length === 1);
  app.cancelStreamingTranscription(requestId as string);
  await until(() => log.length === 3);
  await app.startStreamingTranscription(options, jest.fn());

  expect(log).toEqual([
    ['t1', 'AAAA'],
    ['t1', 'stop'],
    ['t2', 'cancel'],
  ]);
  expect(first.mock.calls.map(([{ text }]) => text)).toEqual(['at once', 'the rest']);
  expect(second).toHaveBeenCalledTimes(1);
});
