import { REQUEST_ID } from '@/services/http/requestId';
import type { queuedWrites } from './queuedWrites';

/** Names a write over all its attempts, also those after a restart: the service then does it once. */
export const namedRequest = (id: string, signal?: AbortSignal) => ({ headers: { [REQUEST_ID]: id }, signal });

/** Sends the queued writes of a kind. */
export interface WriteHandler<Payload extends object> {
  /**
   * Fails by throwing; any other end means that the write is done. It gets the stored payload itself, and gives
   * `options` to the HTTP client with its request: an attempt whose answer was lost then counts once.
   */
  send(payload: Payload, options: ReturnType<typeof namedRequest>): Promise<unknown>;
  /** Statuses of refusals that mean that the write is done already, or that its record is gone. */
  alreadyDone?: readonly number[];
  /**
   * The write does nothing the second time. Its stored copy then stays until the stores have kept what came of it: a
   * crash before that sends it once more.
   */
  isRepeatable?: boolean;
  /** A service in trouble, which answers 500 or more, costs the write no attempt: losing it would do harm. */
  outlastsTrouble?: boolean;
  /** Called when the service has refused the write so often that the queue drops it. */
  onGivenUp?(payload: Payload): void;
}

/** The kinds that are built. */
export type RequestType = keyof typeof queuedWrites;

/** What a write of that kind carries: what its handler takes. */
export type PayloadOf<Type extends RequestType> =
  Awaited<ReturnType<(typeof queuedWrites)[Type]>> extends WriteHandler<infer Payload> ? Payload : never;

type WriteTable = { [Type in RequestType]: () => Promise<WriteHandler<PayloadOf<Type>>> };

let table: Partial<WriteTable> = {};

/** Names what sends each kind of write; the queue itself must not know the features. */
export function sendQueuedWith(writes: WriteTable): void {
  table = writes;
}

/** Undefined for a kind that this version of the app does not know. */
export function handlerLoaderOf(type: RequestType): (() => Promise<WriteHandler<object>>) | undefined {
  return table[type] as (() => Promise<WriteHandler<object>>) | undefined;
}
