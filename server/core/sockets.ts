import type { Server as HttpServer } from 'node:http';
import { Server, type Socket } from 'socket.io';
import * as parser from 'socket.io-parser';
import {
  type AppToServiceEvents,
  type ServiceToAppEvents,
  SOCKET_PATH,
} from '../../src/domain/socket/protocol';
import type { RequestUser } from './endpoint';
import { GuardedDecoder } from './guardedDecoder';
import { withFilesAt } from './ownFiles';

interface SocketData {
  user: RequestUser;
  clientId: string;
}

export type AppSocket = Socket<AppToServiceEvents, ServiceToAppEvents, Record<string, never>, SocketData>;

const MOST_BYTES = 12 * 1024 * 1024;

/** What an area does with the events of the app; the user stands in `socket.data`. */
export type SocketHandlers = {
  [E in keyof AppToServiceEvents]?: (
    socket: AppSocket,
    ...args: Parameters<AppToServiceEvents[E]>
  ) => unknown;
};

interface SocketHooks {
  /** Who a handshake's credentials belong to. */
  findUser(headers: Headers): Promise<RequestUser | null>;
  hasSession(sessionId: string): boolean;
  allowsOrigin(origin: string): boolean;
  log(line: string): void;
  /** As in the settings. */
  publicUrl: string;
}

/** The live connections of all signed-in devices. */
export class Sockets {
  private readonly io: Server<AppToServiceEvents, ServiceToAppEvents, Record<string, never>, SocketData>;
  private readonly handlers: [string, (...args: unknown[]) => unknown][] = [];

  constructor(
    httpServer: HttpServer,
    private readonly hooks: SocketHooks,
  ) {
    this.io = new Server(httpServer, {
      path: SOCKET_PATH,
      serveClient: false,
      // As much as a request may bring: a turn carries the history that the device knows.
      maxHttpBufferSize: MOST_BYTES,
      parser: { ...parser, Decoder: GuardedDecoder },
      cors: { origin: (origin, done) => done(null, !origin || hooks.allowsOrigin(origin)) },
    });
    this.io.use(async (socket, next) => {
      const user = await hooks.findUser(credentials(socket)).catch(() => null);
      // The app gives up on a refusal that names "auth", and tries again after any other failure.
      if (!user) return next(new Error('auth_required'));
      GuardedDecoder.trust(socket);
      socket.data.user = user;
      socket.data.clientId = String(socket.handshake.auth.clientId ?? '');
      next();
    });
    this.io.on('connection', (socket) => {
      const { user, clientId } = socket.data;
      socket.join([`user:${user.id}`, `client:${clientId}`]);
      // Its session may have ended since the handshake was looked at.
      this.dropEnded(user.id);
      for (const [event, handler] of this.handlers) {
        // A malformed payload must not end the process.
        socket.on(event as keyof AppToServiceEvents, async (...args: unknown[]) => {
          try {
            this.dropEnded(user.id);
            if (!socket.connected) return;
            await handler(socket, ...args);
          } catch (error) {
            hooks.log(`✗ ${event}: ${error}`);
          }
        });
      }
    });
  }

  /** Adds what an area does with the events of the app. */
  answer(handlers: SocketHandlers): void {
    this.handlers.push(...(Object.entries(handlers) as [string, (...args: unknown[]) => unknown][]));
  }

  /** Reaches every device of the user; put the origin's client id on the payload. */
  push<E extends keyof ServiceToAppEvents>(
    userId: string,
    event: E,
    payload: Parameters<ServiceToAppEvents[E]>[0],
  ): void {
    // Another instance on the same data may have ended a session.
    this.dropEnded(userId);
    this.io.to(`user:${userId}`).emit(event, ...([payload] as Parameters<ServiceToAppEvents[E]>));
  }

  /** For what names files of others: each device gets them under the name by which it knows the service. */
  pushWithFiles<E extends keyof ServiceToAppEvents>(
    userId: string,
    event: E,
    payload: Parameters<ServiceToAppEvents[E]>[0],
  ): void {
    this.dropEnded(userId);
    const json = JSON.stringify(payload);
    for (const socket of this.socketsOf(userId)) {
      const { secure, headers } = socket.handshake;
      const serviceUrl = this.hooks.publicUrl || `http${secure ? 's' : ''}://${headers.host}`;
      socket.emit(
        event,
        ...([JSON.parse(withFilesAt(serviceUrl, json))] as Parameters<ServiceToAppEvents[E]>),
      );
    }
  }

  /** Reaches the user's devices but the one that caused it, for events by which a device can't know its own. */
  pushToOthers<E extends keyof ServiceToAppEvents>(
    clientId: string | null,
    userId: string,
    event: E,
    payload: Parameters<ServiceToAppEvents[E]>[0],
  ): void {
    this.dropEnded(userId);
    const others = this.io.to(`user:${userId}`).except(`client:${clientId}`);
    others.emit(event, ...([payload] as Parameters<ServiceToAppEvents[E]>));
  }

  /** Adds the client id of the device that caused it, unless the payload names an origin. */
  pushFrom<E extends keyof ServiceToAppEvents>(
    clientId: string | null,
    userId: string,
    event: E,
    payload: Parameters<ServiceToAppEvents[E]>[0],
  ): void {
    const named = typeof payload === 'object' ? { sourceClientId: clientId, ...payload } : payload;
    this.push(userId, event, named as typeof payload);
  }

  /** Closes the connections of sessions that have ended. */
  dropEnded(userId: string): void {
    for (const socket of this.socketsOf(userId)) {
      if (!this.hooks.hasSession(socket.data.user.sessionId)) socket.disconnect(true);
    }
  }

  /** A session goes on under another id, and its connection with it. */
  renewSession(userId: string, from: string, to: string): void {
    for (const { data } of this.socketsOf(userId)) {
      if (data.user.sessionId === from) data.user.sessionId = to;
    }
  }

  private socketsOf(userId: string): AppSocket[] {
    const { adapter, sockets } = this.io.sockets;
    const ids = [...(adapter.rooms.get(`user:${userId}`) ?? [])];
    return ids.flatMap((id) => sockets.get(id) ?? []);
  }

  /** Breaks the connections as a bad network does: the devices try again by themselves. */
  cutAll(): void {
    for (const socket of this.io.sockets.sockets.values()) socket.conn.close();
  }

  /** Also closes the HTTP server that it is attached to. */
  close(): Promise<void> {
    return this.io.close();
  }
}

/** Phones send their cookie; the browser, which may not, sends its token in the handshake. */
function credentials(socket: AppSocket): Headers {
  const { token } = socket.handshake.auth;
  const headers = new Headers();
  if (typeof token === 'string' && token) headers.set('authorization', `Bearer ${token}`);
  else if (socket.handshake.headers.cookie) headers.set('cookie', socket.handshake.headers.cookie);
  return headers;
}
