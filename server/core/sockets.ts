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

interface SocketHooks {
  /** Who a handshake's credentials belong to. */
  findUser(headers: Headers): Promise<RequestUser | null>;
  allowsOrigin(origin: string): boolean;
  onConnect(socket: AppSocket, user: RequestUser): void;
}

/** The live connections of all signed-in devices. */
export class Sockets {
  private readonly io: Server<AppToServiceEvents, ServiceToAppEvents, Record<string, never>, SocketData>;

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
      socket.join([`user:${user.id}`, `session:${user.sessionId}`]);
      hooks.onConnect(socket, user);
    });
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

  dropSession(sessionId: string): void {
    this.io.in(`session:${sessionId}`).disconnectSockets(true);
  }

  dropAll(): void {
    this.io.disconnectSockets(true);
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
