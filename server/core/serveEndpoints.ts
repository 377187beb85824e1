import type { Context, Hono } from 'hono';
import { z } from 'zod';
import type { Service } from './area';
import type { Call, Endpoint } from './endpoint';
import { Refusal, Reply, refuse } from './endpoint';
import { onceReady } from './onceReady';
import { serviceUrlOf, withFilesAt } from './ownFiles';
import { NO_BODY, readBody } from './readBody';
import { inTheirWords } from './refusalTexts';
import { type Answer, type Replies, requestKey } from './replies';

/** Puts endpoints on the air: input checked, the reply in the service's envelope, errors the same everywhere. */
export function serveEndpoints(app: Hono, endpoints: Endpoint[], service: Service, replies: Replies): void {
  for (const endpoint of endpoints) {
    app.on(endpoint.method, endpoint.path, async (c) => {
      const effects: (() => unknown)[] = [];
      const refusal = (error: Refusal) => envelope(inTheirWords(error, c));
      const fail = (error: unknown) => {
        const reason = error instanceof Error ? error.stack : error;
        service.settings.log(`✗ ${endpoint.method} ${endpoint.path}: ${reason}`);
      };
      try {
        const answer = await answerTo(endpoint, c, service, replies, effects);
        for (const effect of effects) void attempt(effect, fail);
        return respond({ ...answer, body: withFilesAt(serviceUrlOf(c, service.settings), answer.body) });
      } catch (error) {
        if (error instanceof Refusal) return refusal(error);
        if (error instanceof z.ZodError) return refusal(wrongInput(error));
        fail(error);
        return refusal(refuse(500, 'Something went wrong on the service'));
      }
    });
  }
}

async function attempt(effect: () => unknown, fail: (error: unknown) => void): Promise<void> {
  try {
    await effect();
  } catch (error) {
    fail(error);
  }
}

export const envelope = (outcome: unknown): Response => respond(toAnswer(outcome));

export const respond = ({ status, headers, body }: Answer): Response =>
  new Response(body, { status, headers });

function toAnswer(outcome: unknown): Answer {
  const json = (status: number, content: object): Answer => ({
    status,
    headers: [['content-type', 'application/json']],
    body: JSON.stringify(content),
  });
  if (outcome instanceof Refusal) {
    const { status, answered, extra } = outcome;
    return json(status, { success: false, data: null, error: answered, ...extra });
  }
  const { data, extra } = outcome instanceof Reply ? outcome : new Reply(outcome, {});
  const { status = 200, ...rest } = extra;
  return json(status, { success: true, data: data ?? null, ...rest });
}

/** Reading a large one takes time from everybody, so strangers send none. */
const MOST_BYTES: Record<Endpoint['auth'], number> = {
  user: Infinity,
  optional: 1_000_000,
  none: 1_000_000,
};

async function answerTo(
  endpoint: Endpoint,
  c: Context,
  service: Service,
  replies: Replies,
  effects: (() => unknown)[],
): Promise<Answer> {
  const { db } = service;
  const user = endpoint.auth === 'none' ? null : await service.auth.findUser(c.req.raw.headers);
  if (!user && endpoint.auth === 'user') throw refuse(401, 'UNAUTHORIZED');
  const clientId = c.req.header('x-client-id') ?? null;
  const { input, text } = c.req.method === 'GET' ? NO_BODY : await readBody(c, MOST_BYTES[endpoint.auth]);
  const key = requestKey(c, user?.id ?? '', text);
  const call: Call = {
    user,
    params: check(endpoint.params, c.req.param()),
    query: check(endpoint.query, c.req.query()),
    body: check(endpoint.body, input),
    prepared: undefined,
    headers: c.req.raw.headers,
    clientId,
    serviceUrl: serviceUrlOf(c, service.settings),
    afterwards: (effect) => effects.push(effect),
    push(event, payload) {
      if (user) effects.push(() => service.sockets.pushFrom(clientId, user.id, event, payload));
    },
  };
  if (endpoint.prepare && !replies.has(key)) call.prepared = await endpoint.prepare(call);

  const run = db.transaction(() => {
    // Its body may have taken long to arrive.
    if (user && !service.auth.hasSession(user.sessionId)) throw refuse(401, 'UNAUTHORIZED');
    return replies.once(key, user?.id, () => {
      const outcome = endpoint.handle(call);
      if (outcome instanceof Promise) throw new Error('Only `prepare` may wait: `handle` is one transaction');
      if (!(outcome instanceof Refusal)) return toAnswer(outcome);
      effects.length = 0;
      return toAnswer(inTheirWords(outcome, c));
    });
  });
  const prepared = effects.length;
  const work = () => {
    effects.length = prepared;
    if (endpoint.method !== 'GET') return run.immediate();
    try {
      return run.deferred();
    } catch (error) {
      // It wrote after all, and another instance had done so since its first look at the data.
      if ((error as { code?: unknown }).code !== 'SQLITE_BUSY_SNAPSHOT') throw error;
      effects.length = prepared;
      return run.immediate();
    }
  };
  return onceReady(db, work, { isAwaited: true });
}

function check(schema: z.ZodType | undefined, input: unknown): unknown {
  if (!schema) return undefined;
  const result = schema.safeParse(input);
  if (result.success) return result.data;
  throw wrongInput(result.error);
}

function wrongInput(error: z.ZodError): Refusal {
  const [issue] = error.issues;
  const field = issue?.path.join('.');
  return refuse(400, field ? `${field}: ${issue?.message}` : z.prettifyError(error), { meta: { field } });
}
