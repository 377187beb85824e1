import type { Server as HttpServer } from 'node:http';
import { Server, type Socket } from 'socket.io';
import {
  type AppToServiceEvents,
  type ServiceToAppEvents,
  SOCKET_PATH,
} from '../../src/domain/socket/protocol';
import type { RequestUser } from './endpoint';

interface SocketData {
  user: RequestUser;
  clientId: string;
}

export type AppSocket = Socket<AppToServiceEvents, ServiceToAppEvents, Record<string, never>, SocketData>;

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
  allowsOrigin(origin: string): boolean;
  log(line: string): void;
}

/** The live connections of all signed-in devices. */
export class Sockets {
  private readonly io: Server<AppToServiceEvents, ServiceToAppEvents, Record<string, never>, SocketData>;
  private readonly handlers: [string, (...args: unknown[]) => unknown][] = [];

  constructor(httpServer: HttpServer, hooks: SocketHooks) {
    this.io = new Server(httpServer, {
      path: SOCKET_PATH,
      serveClient: false,
      cors: { origin: (origin, done) => done(null, !origin || hooks.allowsOrigin(origin)) },
    });
    this.io.use(async (socket, next) => {
      const user = await hooks.findUser(credentials(socket)).catch(() => null);
      // The app gives up on a refusal that names "auth", and tries again after any other failure.
      if (!user) return next(new Error('auth_required'));
      socket.data.user = user;
      socket.data.clientId = String(socket.handshake.auth.clientId ?? '');
      next();
    });
    this.io.on('connection', (socket) => {
      const { user } = socket.data;
      socket.join(`user:${user.id}`);
      for (const [event, handler] of this.handlers) {
        // A malformed payload must not end the process.
        socket.on(event as keyof AppToServiceEvents, async (...args: unknown[]) => {
          try {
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
    this.io.to(`user:${userId}`).emit(event, ...([payload] as Parameters<ServiceToAppEvents[E]>));
  }

  dropUser(userId: string): void {
    this.io.in(`user:${userId}`).disconnectSockets(true);
  }

  /** After a change of password the device that made it goes on, and the others are out. */
  async keepOnly(userId: string, oldSessionId: string, newSessionId: string): Promise<void> {
    for (const socket of await this.io.in(`user:${userId}`).local.fetchSockets()) {
      if (socket.data.user.sessionId === oldSessionId) socket.data.user.sessionId = newSessionId;
      else socket.disconnect(true);
    }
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
