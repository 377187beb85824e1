import type { Context, Hono } from 'hono';
import { z } from 'zod';
import type { Service } from './area';
import { refuse } from './endpoint';
import { onlyThisComputer } from './onlyThisComputer';
import { fillScene, SCENES } from './scenes';
import { envelope } from './serveEndpoints';
import { setClock } from './setClock';

const fault = z.object({
  /** Beginning of the paths it strikes. */
  path: z.string().default('/api'),
  method: z.string().optional(),
  /** How many requests it strikes; null for all until the faults are cleared. */
  times: z.number().int().positive().nullable().default(1),
  /**
   * "fail" answers with `status`, "drop" breaks the connection before the service acts,
   * "lose" after it has acted, "delay" only lets it wait for `ms`.
   */
  kind: z.enum(['fail', 'drop', 'lose', 'delay']),
  status: z.number().int().min(400).max(599).default(503),
  ms: z.number().int().min(0).default(0),
});

const seed = z.object({
  scene: z.enum(SCENES),
  email: z.email().optional(),
  timezone: z.string().optional(),
});

type Fault = z.infer<typeof fault>;

/** Lets tests read the mails, fill accounts and be honest about bad networks. */
export function serveTestAids(app: Hono, service: Service): void {
  let faults: Fault[] = [];
  const findErrors = service.db.prepare('SELECT source, message, context FROM client_errors ORDER BY id');

  app.use('/test/*', onlyThisComputer);
  app.get('/test/mails', (c) => {
    const to = c.req.query('to')?.toLowerCase();
    return c.json(service.outbox.mails.filter((mail) => !to || mail.to === to));
  });
  app.get('/test/pushes', (c) => c.json(service.outbox.pushes));
  app.get('/test/client-errors', (c) => c.json(findErrors.all()));
  app.post('/test/seed', async (c) => {
    const { scene, email, timezone } = seed.parse(await c.req.json());
    return c.json(await fillScene(service, scene, email, timezone));
  });
  app.put('/test/clock', async (c) => {
    setClock(z.object({ now: z.number() }).parse(await c.req.json()).now);
    return c.json({});
  });
  app.post('/test/faults', async (c) => {
    faults.push(fault.parse(await c.req.json()));
    return c.json({ faults });
  });
  app.delete('/test/faults', (c) => {
    faults = [];
    return c.json({ faults });
  });
  app.post('/test/sockets/cut', (c) => {
    service.sockets.cutAll();
    return c.json({});
  });

  app.use(async (c, next) => {
    const struck = faults.find(
      ({ path, method }) => c.req.path.startsWith(path) && (!method || method === c.req.method),
    );
    if (!struck || c.req.path.startsWith('/test/') || c.req.method === 'OPTIONS') return next();
    if (struck.times !== null && --struck.times <= 0) faults = faults.filter((other) => other !== struck);
    await new Promise((resolve) => setTimeout(resolve, struck.ms));
    if (struck.kind === 'fail') return envelope(refuse(struck.status, 'TEST_FAULT'));
    if (struck.kind === 'drop') return hangUp(c);
    await next();
    if (struck.kind === 'lose') c.res = hangUp(c);
  });
}

function hangUp(c: Context): Response {
  c.env.incoming.socket.destroy();
  return new Response(null);
}
