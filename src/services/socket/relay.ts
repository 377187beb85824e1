import { pushes, type RelayEvent, requests, type SocketReply } from '@/domain/socket/protocol';
import type { AppSocket } from './appSocket';
import { callSafely } from './listenerSet';

type RelayState = 'connecting' | 'connected' | 'closed';

interface Relay {
  state: RelayState;
  onEvent(event: RelayEvent): void;
}

const CONNECT_TIMEOUT_MS = 8000;

/** Carries data connections to the user's computer. */
export class WebSocketRelayChannel {
  private socket: AppSocket | null = null;
  private readonly relays = new Map<string, Relay>();

  bind(socket: AppSocket): void {
    this.socket = socket;
    socket.on(pushes.relayEvent, (message) => {
      const relay = this.relays.get(message?.connectionId);
      if (!relay || !message.event) return;
      if (message.event.type === 'connected') relay.state = 'connected';
      if (message.event.type === 'closed') this.relays.delete(message.connectionId);
      callSafely(relay.onEvent, message.event);
    });
    socket.on('disconnect', () => {
      const open = [...this.relays.values()];
      this.relays.clear();
      for (const { onEvent } of open) callSafely(onEvent, { type: 'closed', error: 'Socket disconnected' });
    });
  }

  connect(connectionId: string, onEvent: (event: RelayEvent) => void): Promise<SocketReply> {
    const { socket } = this;
    if (!socket?.connected) return Promise.resolve({ success: false, error: 'Socket not connected' });
    const relay: Relay = { state: 'connecting', onEvent };
    this.relays.set(connectionId, relay);
    return new Promise((resolve) => {
      socket
        .timeout(CONNECT_TIMEOUT_MS)
        .emit(requests.relayConnect, { connectionId }, (failure: Error | null, answer?: SocketReply) => {
          if (!failure && answer?.success) {
            relay.state = 'connected';
            resolve(answer);
            return;
          }
          if (this.relays.get(connectionId) === relay) this.relays.delete(connectionId);
          resolve({ success: false, error: failure?.message ?? answer?.error });
        });
    });
  }

  disconnect(connectionId: string): void {
    if (this.relays.delete(connectionId)) this.socket?.emit(requests.relayDisconnect, { connectionId });
  }

  closeSession(connectionId: string, sessionId: string): void {
    if (this.isConnected(connectionId)) {
      this.socket?.emit(requests.relayCloseSession, { connectionId, sessionId });
    }
  }

  sendData(connectionId: string, data: string): void {
    if (this.isConnected(connectionId)) this.socket?.emit(requests.relaySend, { connectionId, data });
  }

  resize(connectionId: string, columns: number, rows: number): void {
    if (this.isConnected(connectionId)) {
      this.socket?.emit(requests.relayResize, { connectionId, columns, rows });
    }
  }

  getState = (connectionId: string): RelayState => this.relays.get(connectionId)?.state ?? 'closed';

  getConnectionIds = (): string[] => [...this.relays.keys()];

  isConnected = (connectionId: string): boolean => this.getState(connectionId) === 'connected';

  getConnectionCount = (): number => this.relays.size;
}
