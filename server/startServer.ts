import { createServer, type Server as HttpServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { getRequestListener } from '@hono/node-server';
import { Hono } from 'hono';
import { pushes } from '../src/domain/socket/protocol';
import { areas as allAreas } from './areas';
import { notifyOfVerification } from './areas/messages/notifyOfVerification';
import { desktopTokens } from './areas/quillbeam/desktopTokens';
import { createAuth, migrateAuth } from './auth/createAuth';
import { createGoogleIssuer } from './auth/googleIssuer';
import type { Area, Service } from './core/area';
import { buildApp } from './core/buildApp';
import { type Db, migrate, openDatabase } from './core/database';
import { endWork } from './core/every';
import { allowsOrigin } from './core/origins';
import { Outbox } from './core/outbox';
import { precompress } from './core/precompress';
import { keepDemoAccount } from './core/scenes';
import { loadSecrets } from './core/secrets';
import { isLoopbackHost, readSettings, type ServiceSettings } from './core/settings';
import { Sockets } from './core/sockets';

interface RunningServer {
  url: string;
  service: Service;
  close(): Promise<void>;
}

/** Starts one instance of the service; several can run side by side, also on the same data. */
export async function startServer(
  options: Partial<ServiceSettings> = {},
  areas = allAreas,
): Promise<RunningServer> {
  const settings = { ...readSettings({}, []), ...options };
  if (settings.test && !isLoopbackHost(settings.host)) {
    throw new Error('The test aids are for this computer only: leave HOST out, or start without --test');
  }
  await precompress(settings.webDir);
  const db = openDatabase(settings.dataDir);
  await migrateAuth(db);
  for (const area of areas) migrate(db, area.name, area.migrations ?? []);

  // A form's address holds all of its task, also a long description.
  const httpServer = createServer({
    maxHeaderSize: 131_072,
    // A connection that is closed while the next request is on its way fails it.
    keepAliveTimeout: 65_000,
  });
  await new Promise<void>((resolve, reject) => {
    httpServer.once('error', reject);
    httpServer.listen(settings.port, settings.host, resolve);
  });
  try {
    const service = open(httpServer, db, settings, areas);
    for (const area of areas) await area.resume?.(service);
    if (settings.demo) await keepDemoAccount(service);
    return {
      url: service.url,
      service,
      async close() {
        httpServer.closeAllConnections();
        await service.sockets.close();
        endWork(service);
        db.close();
      },
    };
  } catch (error) {
    httpServer.close();
    throw error;
  }
}

/** Puts the parts together at one go, so that no request arrives before all of them can answer. */
function open(httpServer: HttpServer, db: Db, settings: ServiceSettings, areas: Area[]): Service {
  const isLocal = isLoopbackHost(settings.host);
  const isNamed = !isLocal && !['0.0.0.0', '::'].includes(settings.host);
  const { port } = httpServer.address() as AddressInfo;
  const url = settings.publicUrl || `http://${isNamed ? settings.host : 'localhost'}:${port}`;
  const secrets = loadSecrets(settings.dataDir);
  const outbox = new Outbox(settings.log);
  // Behind a proxy everybody seems to be on this computer, and could be anybody.
  const isPrivate = isLocal && !settings.publicUrl;
  const googleIssuer =
    isPrivate && !settings.googleClientId ? createGoogleIssuer(secrets.googleIssuer) : null;

  const auth = createAuth({
    db,
    settings,
    url,
    secret: secrets.sessions,
    outbox,
    googleIssuer,
    onSessionsEnded(userId, renewed) {
      if (renewed) sockets.renewSession(userId, renewed.from, renewed.to);
      sockets.dropEnded(userId);
    },
    onOwnerFound: (userId) => desktopTokens(db).forget(userId),
    onEmailVerified: (userId) => notifyOfVerification(service, userId),
    onUserChanged: (userId) => sockets.push(userId, pushes.settingsUpdate, { payload: { settings: {} } }),
  });
  const app = new Hono();
  httpServer.on('request', getRequestListener(app.fetch));
  const sockets = new Sockets(httpServer, {
    findUser: auth.findUser,
    hasSession: auth.hasSession,
    allowsOrigin: (origin) => allowsOrigin(settings, origin, null),
    log: settings.log,
    publicUrl: settings.publicUrl,
  });
  const service: Service = { settings, url, db, sockets, outbox, auth, secrets, googleIssuer };
  for (const area of areas) sockets.answer(area.socketHandlers?.(service) ?? {});
  buildApp(app, service, areas);
  return service;
}
