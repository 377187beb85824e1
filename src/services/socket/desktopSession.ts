import { pushes, requests, type SocketReply } from '@/domain/socket/protocol';
import { type AppSocket, createRequestId } from './appSocket';
import { callSafely } from './listenerSet';

type DesktopSessionEvent = Record<string, unknown>;
type StartReply = SocketReply & { sessionId?: string };

interface Session {
  connectionId: string;
  /** Known once the computer has answered. */
  sessionId: string | null;
  onEvent(event: DesktopSessionEvent): void;
}

const START_TIMEOUT_MS = 8000;

/** Runs one session at a time of the coding agent on the user's computer. */
export class WebSocketClaudeChannel {
  private socket: AppSocket | null = null;
  private session: Session | null = null;

  bind(socket: AppSocket): void {
    this.socket = socket;
    socket.on(pushes.desktopSessionEvent, (message) => {
      const { session } = this;
      if (!session?.sessionId || message?.sessionId !== session.sessionId || !message.event) return;
      callSafely(session.onEvent, message.event);
    });
    socket.on('disconnect', () => {
      this.session = null;
    });
  }

  start(
    options: Record<string, unknown>,
    onEvent: (event: DesktopSessionEvent) => void,
  ): Promise<StartReply> {
    const { socket } = this;
    if (!socket?.connected) return Promise.resolve({ success: false, error: 'Socket not connected' });
    this.end();
    const session: Session = { connectionId: createRequestId(), sessionId: null, onEvent };
    this.session = session;
    return new Promise((resolve) => {
      socket
        .timeout(START_TIMEOUT_MS)
        .emit(
          requests.desktopSessionStart,
          { connectionId: session.connectionId, options },
          (failure: Error | null, answer?: StartReply) => {
            if (!failure && answer?.success && answer.sessionId) {
              session.sessionId = answer.sessionId;
              resolve(answer);
              return;
            }
            if (this.session === session) this.session = null;
            resolve({ success: false, error: failure?.message ?? answer?.error });
          },
        );
    });
  }

  sendInput(text: string): void {
    const sessionId = this.getSessionId();
    if (sessionId) this.socket?.emit(requests.desktopSessionInput, { sessionId, text });
  }

  sendPermissionResponse(permissionId: string, allow: boolean, message?: string): void {
    const sessionId = this.getSessionId();
    if (!sessionId) return;
    this.socket?.emit(requests.desktopSessionPermission, { sessionId, permissionId, allow, message });
  }

  end(): void {
    const sessionId = this.getSessionId();
    this.session = null;
    if (sessionId) this.socket?.emit(requests.desktopSessionEnd, { sessionId });
  }

  getConnectionId = (): string | null => this.session?.connectionId ?? null;

  getSessionId = (): string | null => this.session?.sessionId ?? null;

  isActive = (): boolean => this.getSessionId() !== null;
}
