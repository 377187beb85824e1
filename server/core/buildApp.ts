/*
 * Puts the service's middleware and routes onto the Hono app. Hono runs them in the order of
 * registration, so moving a line here changes which requests it covers. Origin checks come first,
 * then size limits and the client's address, then sign-in, the areas and the web app.
 */
import type { Hono } from 'hono';
import { bodyLimit } from 'hono/body-limit';
import { compress } from 'hono/compress';
import { cors } from 'hono/cors';
import { ZodError } from 'zod';
import type { Area, Service } from './area';
import { CLIENT_ADDRESS, clientAddress } from './clientAddress';
import { refuse } from './endpoint';
import { allowsOrigin } from './origins';
import { openReplies } from './replies';
import { serveAuth } from './serveAuth';
import { envelope, serveEndpoints } from './serveEndpoints';
import { serveTestAids } from './testAids';
import { serveWebApp } from './webApp';

/** Everything that the service answers over HTTP, in the order in which a request meets it. */
export function buildApp(app: Hono, service: Service, areas: Area[]): void {
  const { settings } = service;
  app.use(
    cors({
      origin: (origin, c) => (allowsOrigin(settings, origin, c.req.header('host') ?? null) ? origin : null),
      allowMethods: ['GET', 'POST', 'PUT', 'PATCH', 'DELETE'],
      exposeHeaders: ['set-auth-token'],
      maxAge: 24 * 60 * 60,
    }),
  );
  if (settings.test) serveTestAids(app, service);
  app.use(compress());

  const tooLarge = refuse(413, 'The request is too large');
  const limit = (maxSize: number) => bodyLimit({ maxSize, onError: () => envelope(tooLarge) });
  // Sign-in requests pass both limits, so the smaller one, 64 KiB, decides for them.
  app.use('/api/v2/auth/*', limit(64 * 1024));
  // Also for pages that read a body: one without an end would stop the service.
  app.use(limit(12 * 1024 * 1024));
  // Overwrites whatever the client sent under this header, and has to come before the handlers
  // that read it.
  app.use('/api/*', (c, next) => {
    c.req.raw.headers.set(CLIENT_ADDRESS, clientAddress(c, settings));
    return next();
  });
  const replies = openReplies(service.db);
  serveAuth(app, service, replies);
  for (const area of areas) {
    serveEndpoints(app, area.endpoints?.(service) ?? [], service, replies);
    area.routes?.(app, service);
  }
  // Stands after the areas to catch just what they left, and before the web app so that an unknown
  // API path gets an envelope.
  app.all('/api/*', () => envelope(refuse(404, 'NOT_FOUND')));
  serveWebApp(app, settings);

  // Only the first validation message reaches the client; other errors go to the log with their
  // stack and are answered in general words.
  app.onError((error, c) => {
    if (error instanceof ZodError) return envelope(refuse(400, error.issues[0]?.message ?? 'Invalid'));
    settings.log(`✗ ${c.req.method} ${c.req.path}: ${error.stack}`);
    return envelope(refuse(500, 'Something went wrong on the service'));
  });
}
