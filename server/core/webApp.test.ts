import assert from 'node:assert/strict';
import { mkdirSync, mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { test } from 'node:test';
import { testServer } from '../testServer';

test('the built app: packed files that may be kept, its page at every other address', async (t) => {
  const webDir = mkdtempSync(join(tmpdir(), 'corvanta-web-'));
  mkdirSync(join(webDir, '_expo'));
  writeFileSync(join(webDir, 'index.html'), '<html><head></head><body>app</body></html>');
  writeFileSync(join(webDir, '_expo', 'entry-1a2b.js'), 'start();'.repeat(1000));
  const server = await testServer({ webDir, appConfig: { websiteUrl: 'https://x.co/</script>' } });
  t.after(() => server.close());

  const script = await server.ask('GET', '/_expo/entry-1a2b.js', undefined, {
    headers: { 'accept-encoding': 'br' },
  });
  assert.equal(script.body.length, 8000);
  assert.equal(script.headers.get('content-encoding'), 'br');
  assert.match(script.headers.get('cache-control') ?? '', /immutable/);
  assert.equal(script.headers.get('x-content-type-options'), 'nosniff');
  assert.equal((await server.ask('GET', '/_expo/entry-old.js')).status, 404);

  for (const address of ['/', '/task/12?returnTo=%2Ftasks', '/no/such.page', '/%E0%A4%A']) {
    const page = await server.ask('GET', address);
    assert.equal(page.status, 200, address);
    assert.match(page.body, /<head><script>window\.CORVANTA_CONFIG=\{"websiteUrl":"https:\/\/x\.co\/\\u003c/);
    assert.equal(page.headers.get('cache-control'), 'no-cache');
    // No other page can show it in a frame and have it clicked there.
    assert.equal(page.headers.get('content-security-policy'), "frame-ancestors 'none'");
  }
});
