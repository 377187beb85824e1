import { existsSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { serveStatic } from '@hono/node-server/serve-static';
import type { Context, Hono } from 'hono';
import type { ServiceSettings } from './settings';

/** Serves the built app; every address that is no file opens it, and its router takes over. */
export function serveWebApp(app: Hono, settings: ServiceSettings): void {
  const open = async (c: Context) => {
    c.header('Cache-Control', 'no-cache');
    return c.html(await page(settings));
  };
  app.use(async (c, next) => {
    c.header('Content-Security-Policy', "frame-ancestors 'none'");
    c.header('X-Content-Type-Options', 'nosniff');
    await next();
  });
  app.get('/', open);
  if (existsSync(settings.webDir)) {
    const onFound = (path: string, c: Context) => {
      // Only these names carry a hash of their content.
      const fixed = /[\\/](_expo|assets)[\\/]/.test(path);
      c.header('Cache-Control', fixed ? 'public, max-age=31536000, immutable' : 'no-cache');
    };
    app.use(serveStatic({ root: settings.webDir, precompressed: true, onFound }));
  }
  app.get('*', (c) => (/^\/(_expo|assets)\//.test(c.req.path) ? c.notFound() : open(c)));
}

async function page({ webDir, googleClientId, appConfig, test }: ServiceSettings): Promise<string> {
  const html = await readFile(join(webDir, 'index.html'), 'utf8').catch(() => MISSING);
  const config = {
    ...(googleClientId && { googleClientId }),
    ...appConfig,
    ...(test && { developerPages: true }),
  };
  if (Object.keys(config).length === 0) return html;
  const text = JSON.stringify(config).replaceAll('<', '\\u003c');
  return html.replace('<head>', () => `<head><script>window.CORVANTA_CONFIG=${text}</script>`);
}

const MISSING = `<!doctype html><title>Corvanta</title>
<p>The service runs, but the app is not built yet: run <code>npm run build:web</code>.</p>`;
