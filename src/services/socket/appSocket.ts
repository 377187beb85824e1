import type { Socket } from 'socket.io-client';
import type { AppToServiceEvents, ServiceToAppEvents } from '@/domain/socket/protocol';
import { clock } from '@/platform/clock';
import { randomBase36 } from '@/platform/randomId';

/** The live connection as the app sees it. */
export type AppSocket = Socket<ServiceToAppEvents, AppToServiceEvents>;

/** Names something that the app sends over the connection, so that its answers find their way back. */
export const createRequestId = (): string => `req_${clock.now()}_${randomBase36(6)}`;
