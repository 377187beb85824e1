import type { Context, Hono } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import { z } from 'zod';
import type { Service } from './area';
import type { Call, Endpoint } from './endpoint';
import { Refusal, Reply, refuse } from './endpoint';

/** Puts endpoints on the air: input checked, the reply in the service's envelope, errors the same everywhere. */
export function serveEndpoints(app: Hono, endpoints: Endpoint[], service: Service): void {
  for (const endpoint of endpoints) {
    app.on(endpoint.method, endpoint.path, async (c) => {
      const pushes: (() => void)[] = [];
      const outcome = await answer(endpoint, c, service, pushes).catch((error) => {
        if (error instanceof Refusal) return error;
        service.settings.log(`✗ ${endpoint.method} ${endpoint.path}: ${error?.stack ?? error}`);
        return refuse(500, 'Something went wrong on the service');
      });
      if (!(outcome instanceof Refusal)) for (const push of pushes) push();
      return envelope(c, outcome);
    });
  }
}

export function envelope(c: Context, outcome: unknown): Response {
  if (outcome instanceof Refusal) {
    const { status, error, extra } = outcome;
    return c.json({ success: false, data: null, error, ...extra }, status as ContentfulStatusCode);
  }
  const { data, extra } = outcome instanceof Reply ? outcome : new Reply(outcome, {});
  const { status = 200, ...rest } = extra;
  return c.json({ success: true, data: data ?? null, ...rest }, status as ContentfulStatusCode);
}

async function answer(endpoint: Endpoint, c: Context, service: Service, pushes: (() => void)[]) {
  const user = endpoint.auth === 'none' ? null : await service.auth.findUser(c.req.raw.headers);
  if (!user && endpoint.auth === 'user') throw refuse(401, 'UNAUTHORIZED');
  if (user) c.set('userId', user.id);
  const clientId = c.req.header('x-client-id') ?? null;
  const call: Call = {
    user,
    params: check(endpoint.params, c.req.param()),
    query: check(endpoint.query, c.req.query()),
    body: endpoint.body && check(endpoint.body, await readBody(c)),
    headers: c.req.raw.headers,
    clientId,
    serviceUrl: service.settings.publicUrl || new URL(c.req.url).origin,
    push(event, payload) {
      const named = typeof payload === 'object' ? { sourceClientId: clientId, ...payload } : payload;
      if (user) pushes.push(() => service.sockets.push(user.id, event, named as typeof payload));
    },
  };

  // The session library keeps its transactions open across awaits, on this same connection.
  while (service.db.inTransaction) await new Promise(setImmediate);
  const run = service.db.transaction(() => ({ outcome: endpoint.handle(call) }));
  return (endpoint.method === 'GET' ? run.deferred() : run.immediate()).outcome;
}

function check(schema: z.ZodType | undefined, input: unknown): unknown {
  if (!schema) return undefined;
  const result = schema.safeParse(input);
  if (result.success) return result.data;
  const issue = result.error.issues[0];
  const field = issue?.path.join('.');
  throw refuse(400, field ? `${field}: ${issue?.message}` : z.prettifyError(result.error), {
    meta: { field },
  });
}

async function readBody(c: Context): Promise<unknown> {
  if (c.req.header('content-type')?.startsWith('multipart/form-data')) {
    return c.req.parseBody().catch(() => {
      throw refuse(400, 'The form could not be read');
    });
  }
  const text = await c.req.text();
  try {
    return text ? JSON.parse(text) : {};
  } catch {
    throw refuse(400, 'The body is not JSON');
  }
}
