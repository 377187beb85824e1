import type { z } from 'zod';
import type { ServiceToAppEvents } from '../../src/domain/socket/protocol';

type Schema = z.ZodType | undefined;
type Parsed<S extends Schema> = S extends z.ZodType ? z.output<S> : undefined;
type Access = 'user' | 'optional' | 'none';
type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

/** The signed-in person behind a request. */
export interface RequestUser {
  id: string;
  email: string;
  sessionId: string;
}

export interface Call<P = unknown, Q = unknown, B = unknown, U = RequestUser | null, R = unknown> {
  user: U;
  params: P;
  query: Q;
  body: B;
  /** What `prepare` brought. */
  prepared: R;
  headers: Headers;
  /** Names the app instance that asks; pushes carry it, so that it ignores its own echo. */
  clientId: string | null;
  /** Where this client reaches the service: the beginning of addresses made for it. */
  serviceUrl: string;
  /** Runs once the reply is certain and its writes are stored: for mails and the like. */
  afterwards(effect: () => unknown): void;
  /** Tells the user's devices once the reply is certain; the origin is added. */
  push<E extends keyof ServiceToAppEvents>(event: E, payload: Parameters<ServiceToAppEvents[E]>[0]): void;
}

type UserOf<A extends Access> = A extends 'none'
  ? null
  : A extends 'optional'
    ? RequestUser | null
    : RequestUser;

interface Definition<P extends Schema, Q extends Schema, B extends Schema, A extends Access, R> {
  method: Method;
  /** Such as "/api/tasks/:id". */
  path: string;
  /** Schemas of the path's parameters, the query (all texts: use `z.coerce`) and the body. */
  params?: P;
  query?: Q;
  body?: B;
  /** "user" (the default) answers 401 to everybody who is not signed in. */
  auth?: A;
  /**
   * What has to be waited for, such as a file's storing. It may run twice for a resend, and is not undone by a refusal: so it
   * writes no records, unless each knows by itself that it was written.
   */
  prepare?(call: Call<Parsed<P>, Parsed<Q>, Parsed<B>, UserOf<A>>): Promise<R>;
  /**
   * Returns the reply's `data`, or `reply(data, …)` for more; `throw refuse(…)` undoes every write.
   * Never async: it runs in one transaction with the record that makes a resend harmless.
   */
  handle(call: Call<Parsed<P>, Parsed<Q>, Parsed<B>, UserOf<A>, R>): unknown;
}

export interface Endpoint {
  method: Method;
  path: string;
  params?: z.ZodType;
  query?: z.ZodType;
  body?: z.ZodType;
  auth: Access;
  prepare?(call: Call): Promise<unknown>;
  handle(call: Call): unknown;
}

/** The one way to declare what the service answers under `/api`. */
export function endpoint<
  P extends Schema = undefined,
  Q extends Schema = undefined,
  B extends Schema = undefined,
  A extends Access = 'user',
  R = undefined,
>(definition: Definition<P, Q, B, A, R>): Endpoint {
  return { auth: 'user', ...definition } as unknown as Endpoint;
}

/** A reply with more than its `data`. */
export function reply(
  data: unknown,
  extra: { status?: number; message?: string; meta?: object } = {},
): Reply {
  return new Reply(data, extra);
}

export class Reply {
  constructor(
    readonly data: unknown,
    readonly extra: { status?: number; message?: string; meta?: object },
  ) {}
}

/**
 * Throw it to refuse a request. The app shows `error` of a refusal with status 200 as it stands;
 * other statuses reach it as a failed request. Returned instead of thrown, it keeps the handler's writes.
 */
export function refuse(status: number, error: RefusalError, extra: RefusalExtra = {}): Refusal {
  return new Refusal(status, error, extra);
}

/** What is asked for was deleted, or is somebody else's. */
export const gone = (): Refusal => refuse(404, 'This was not found');

export const CHANGED_ELSEWHERE = 'This was changed on another device. Please try again';

/** Some of the app's screens tell refusals apart by a code, and show the message beside it. */
type RefusalError = string | { code: string; message: string };

interface RefusalExtra {
  message?: string;
  meta?: object;
  code?: string;
  /** The message that could not be answered is stored all the same. */
  userMessageSaved?: boolean;
  /** What the user may still do today. */
  quota?: object;
  /** What is there already. */
  report?: object;
}

export class Refusal extends Error {
  /** In one text, for those who pass it on in their own words. */
  readonly error: string;

  constructor(
    readonly status: number,
    readonly answered: RefusalError,
    readonly extra: RefusalExtra,
  ) {
    const error = typeof answered === 'string' ? answered : answered.message;
    super(error);
    this.error = error;
  }
}
