import {
  type ChatStreamEvent,
  type FocusAction,
  type FocusActionReply,
  type FocusContext,
  pushes,
  requests,
  SOCKET_PATH,
  type VoiceSessionReply,
  type VoiceSessionSummary,
  type VoiceSpeechSegment,
  type VoiceTurnTiming,
} from '@/domain/socket/protocol';
import { isAppActive, onAppActive } from '@/platform/appState';
import { getClientId } from '@/platform/clientId';
import { clock } from '@/platform/clock';
import { getSession } from '@/services/auth/authClient';
import { getAuthCookie } from '@/services/auth/authCookie';
import { socketAuth } from '@/services/auth/sessionHeaders';
import { getFocusContext } from '@/services/focus/focusContext';
import { getApiUrl, markEndpointResponded } from '@/services/http/apiLines';
import { onServiceRecovered, suspectOutage } from '@/services/reachability';
import { type AppSocket, createRequestId } from './appSocket';
import { WebSocketClaudeChannel } from './desktopSession';
import { WebSocketEventHub } from './eventHub';
import { callSafely, ListenerSet } from './listenerSet';
import { loadSocketClient } from './loadSocketClient';
import { WebSocketRelayChannel } from './relay';
import { WebSocketStreamingChannel } from './streaming';

type OnFocusContext = (context: FocusContext) => void;

const AGAIN_AFTER_MS = 30_000;

/**
 * The app's one live connection to the service. Features listen and send through its methods and never see
 * the socket; their listeners stay when the connection is lost or replaced.
 */
export class WebSocketService {
  private socket: AppSocket | null = null;
  /** Counts the sockets; one whose number has passed while its library was loading isn't made any more. */
  private generation = 0;
  private reconnectAttempts = 0;
  private readonly maxReconnectAttempts = 5;
  /** Starts afresh after the last of them. */
  private nextStart: ReturnType<typeof clock.setTimeout> | null = null;
  /** A new socket is on its way and hasn't succeeded or failed yet. */
  private isConnecting = false;
  private readonly clientId = getClientId();
  private readonly pendingRequestIds = new Set<string>();
  /** Want the focus context once, when the connection under way is there. */
  private awaitingContext: OnFocusContext[] = [];
  private readonly eventHub = new WebSocketEventHub();
  private readonly streaming = new WebSocketStreamingChannel();
  private readonly relay = new WebSocketRelayChannel();
  private readonly claude = new WebSocketClaudeChannel();
  private readonly voiceSpeechListeners = new ListenerSet<[VoiceSpeechSegment]>();

  constructor() {
    onAppActive(() => this.ensureConnected());
    onServiceRecovered(() => this.reconnectNow());
  }

  /** The service is overdue with its heartbeat: the connection is gone, though the socket hasn't noticed. */
  hasPingExpired(): boolean {
    const engine = this.socket?.io.engine as { _hasPingExpired?: () => boolean } | undefined;
    return engine?._hasPingExpired?.() ?? false;
  }

  private async deliverFocusContext(callback: OnFocusContext): Promise<void> {
    const context = await getFocusContext().catch((error: unknown): FocusContext => {
      console.warn('[WebSocket] Failed to fetch focus context on connect:', error);
      return { currentTask: null, currentHabit: null, session: null, serverNow: clock.now() };
    });
    callSafely(callback, context);
  }

  /**
   * Connects a signed-in user. The callback gets the focus context at once when connected, at the next
   * connection when one is under way, and at every connection of the socket that this call opens.
   */
  connect(onFocusContext?: OnFocusContext): void {
    if (this.isActive()) {
      if (!onFocusContext) return;
      if (this.isConnected()) void this.deliverFocusContext(onFocusContext);
      else this.awaitingContext.push(onFocusContext);
      return;
    }
    const cookie = getAuthCookie();
    if (!cookie) return;
    this.dropSocket();
    this.isConnecting = true;
    void this.openSocket(cookie, onFocusContext);
  }

  private async openSocket(cookie: string, onFocusContext?: OnFocusContext): Promise<void> {
    const { generation } = this;
    const url = getApiUrl().replace(/\/api$/, '');
    try {
      const { io } = await loadSocketClient();
      if (this.generation !== generation) return;
      const { auth, extraHeaders } = socketAuth(cookie);
      const socket: AppSocket = io(url, {
        path: SOCKET_PATH,
        auth: { ...auth, clientId: this.clientId },
        extraHeaders,
        transports: ['websocket', 'polling'],
        tryAllTransports: true,
        reconnectionAttempts: this.maxReconnectAttempts,
        reconnectionDelay: 1000,
        reconnectionDelayMax: 5000,
        // Each socket has its own credentials, so none may share the connection of an earlier one.
        forceNew: true,
      });
      this.socket = socket;
      socket.on('connect', () => markEndpointResponded(url));
      this.setupEventHandlers(socket, cookie, onFocusContext);
    } catch (error) {
      console.warn('[WebSocket] Connection not opened:', error);
      if (this.generation === generation) this.dropSocket();
    }
  }

  private setupEventHandlers(socket: AppSocket, cookie: string, onFocusContext?: OnFocusContext): void {
    socket.on('connect', () => {
      this.isConnecting = false;
      this.reconnectAttempts = 0;
      this.eventHub.notifyConnection(true);
      const once = this.awaitingContext.splice(0);
      for (const callback of onFocusContext ? [onFocusContext, ...once] : once) {
        void this.deliverFocusContext(callback);
      }
    });
    socket.on('disconnect', (reason) => {
      this.eventHub.notifyConnection(false);
      this.streaming.handleDisconnect();
      // The service does that when a session has ended, and says so to whoever comes back.
      if (reason === 'io server disconnect') socket.connect();
      else if (reason !== 'io client disconnect') suspectOutage();
    });
    socket.on('connect_error', ({ message }) => {
      console.warn('[WebSocket] Connection error:', message);
      this.isConnecting = false;
      if (message.includes('认证') || message.includes('auth')) {
        this.dropSocket();
        void getSession().then(({ data }) => {
          // A changed password has renewed the session, of which this socket knew the former one.
          if (data && getAuthCookie() !== cookie) this.connect(onFocusContext);
        });
        return;
      }
      suspectOutage();
      this.reconnectAttempts++;
      if (this.reconnectAttempts < this.maxReconnectAttempts) return;
      console.warn('[WebSocket] Max reconnection attempts reached');
      this.eventHub.notifyError(new Error('Failed to connect to server'));
    });
    // The library goes on calling a socket active that it has given up; closing it says so.
    socket.io.on('reconnect_failed', () => {
      socket.disconnect();
      // Nobody tells when the way is free again if only this connection was held up, and requests were not.
      this.nextStart = clock.setTimeout(() => isAppActive() && this.ensureConnected(), AGAIN_AFTER_MS);
    });
    socket.on(pushes.voiceSpeech, this.voiceSpeechListeners.call);
    this.eventHub.bind(socket, this.clientId, this.pendingRequestIds);
    this.streaming.bind(socket);
    this.relay.bind(socket);
    this.claude.bind(socket);
  }

  disconnect(): void {
    this.dropSocket();
  }

  /** The handlers hear of the end of a connection, and of nothing that a replaced socket does later. */
  private dropSocket(): void {
    const { socket } = this;
    this.socket = null;
    clock.clearTimeout(this.nextStart);
    this.generation++;
    this.isConnecting = false;
    this.reconnectAttempts = 0;
    this.awaitingContext = [];
    socket?.disconnect();
    socket?.off();
    socket?.io.off();
  }

  isConnected(): boolean {
    return this.socket?.connected === true && !this.hasPingExpired();
  }

  /** Connected, or still trying to be. */
  private isActive(): boolean {
    return this.isConnecting || this.socket?.active === true;
  }

  ensureConnected(): void {
    if (!this.isActive()) this.connect();
  }

  /** Once the service is back, the next attempt need not wait for its turn. */
  private reconnectNow(): void {
    if (this.socket?.active && !this.socket.connected) this.socket.disconnect().connect();
    else this.ensureConnected();
  }

  /** Whether the connection is there, at the latest after `timeoutMs`. */
  waitForConnection(timeoutMs: number): Promise<boolean> {
    if (this.isConnected()) return Promise.resolve(true);
    if (!this.isActive()) return Promise.resolve(false);
    return new Promise((resolve) => {
      const settle = (isConnected: boolean) => {
        stopListening();
        clock.clearTimeout(timer);
        resolve(isConnected);
      };
      const stopListening = this.eventHub.onConnectionChange((connected) => connected && settle(true));
      const timer = clock.setTimeout(() => settle(false), timeoutMs);
    });
  }

  getClientId(): string {
    return this.clientId;
  }

  /** Asks the service to push the focus context. */
  requestState(): void {
    if (this.socket?.connected) this.socket.emit(requests.focusRequestState);
  }

  sendFocusAction(action: Partial<FocusAction>, callback?: (answer: FocusActionReply | null) => void): void {
    if (!this.socket?.connected) {
      console.warn('[WebSocket] Cannot broadcast focus action, socket not connected');
      callback?.({ success: false, error: 'Socket disconnected' });
      return;
    }
    const requestId = action.requestId ?? createRequestId();
    this.pendingRequestIds.add(requestId);
    this.socket.emit(requests.focusAction, { ...action, requestId }, (answer) => {
      this.pendingRequestIds.delete(requestId);
      callback?.(answer ?? null);
    });
  }

  sendStreamingChat(request: object, onEvent: (event: ChatStreamEvent) => void, timeoutMs = 8000) {
    if (!this.isConnected()) {
      return Promise.resolve({ success: false, error: 'Socket not connected' });
    }
    return this.streaming.sendChat(request, onEvent, timeoutMs);
  }

  cancelStreamingChat = this.streaming.cancelChat.bind(this.streaming);
  startStreamingTranscription = this.streaming.startTranscription.bind(this.streaming);
  sendTranscriptionAudio = this.streaming.sendTranscriptionAudio.bind(this.streaming);
  stopStreamingTranscription = this.streaming.stopTranscription.bind(this.streaming);
  cancelStreamingTranscription = this.streaming.cancelTranscription.bind(this.streaming);

  async startVoiceSession(timeoutMs = 8000): Promise<VoiceSessionReply> {
    if (!this.socket?.connected) return { success: false, error: 'Socket not connected' };
    try {
      const answer = await this.socket.timeout(timeoutMs).emitWithAck(requests.voiceSessionStart, {});
      return answer ?? { success: false };
    } catch (error) {
      return { success: false, error: error instanceof Error ? error.message : String(error) };
    }
  }

  endVoiceSession(summary?: VoiceSessionSummary): void {
    if (this.socket?.connected) this.socket.emit(requests.voiceSessionEnd, summary);
  }

  reportVoiceTurnTiming(timing: VoiceTurnTiming): void {
    if (this.socket?.connected) this.socket.emit(requests.voiceTurnTiming, timing);
  }

  onVoiceSpeech = this.voiceSpeechListeners.add;

  onFocusContextUpdate = this.eventHub.onFocusContextUpdate;
  onFocusUpdate = this.eventHub.onFocusUpdate;
  onTaskUpdate = this.eventHub.onTaskUpdate;
  onHabitUpdate = this.eventHub.onHabitUpdate;
  onFridgeUpdate = this.eventHub.onFridgeUpdate;
  onChatUpdate = this.eventHub.onChatUpdate;
  onDMMessage = this.eventHub.onDMMessage;
  onSettingsUpdate = this.eventHub.onSettingsUpdate;
  onRitualsUpdate = this.eventHub.onRitualsUpdate;
  onSystemMessageNew = this.eventHub.onSystemMessageNew;
  onSystemMessageUnreadCount = this.eventHub.onSystemMessageUnreadCount;
  onVoiceQuota = this.eventHub.onVoiceQuota;
  onConnectionChange = this.eventHub.onConnectionChange;
  onError = this.eventHub.onError;

  connectRelay = this.relay.connect.bind(this.relay);
  disconnectRelay = this.relay.disconnect.bind(this.relay);
  closeRelaySession = this.relay.closeSession.bind(this.relay);
  sendRelayData = this.relay.sendData.bind(this.relay);
  resizeRelay = this.relay.resize.bind(this.relay);
  getRelayState = this.relay.getState;
  getRelayConnectionIds = this.relay.getConnectionIds;
  isRelayConnected = this.relay.isConnected;
  getRelayConnectionCount = this.relay.getConnectionCount;

  startClaudeSession = this.claude.start.bind(this.claude);
  sendClaudeInput = this.claude.sendInput.bind(this.claude);
  sendClaudePermissionResponse = this.claude.sendPermissionResponse.bind(this.claude);
  endClaudeSession = this.claude.end.bind(this.claude);
  getClaudeConnectionId = this.claude.getConnectionId;
  getClaudeSessionId = this.claude.getSessionId;
  isClaudeSessionActive = this.claude.isActive;
}

export const websocketService = new WebSocketService();
