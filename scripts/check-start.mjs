/**
 * A browser downloads all that `index.html` names before it shows anything. Packs the built app as the service sends
 * it, adds that up, and fails above the limit with what takes most of it.
 */
import { readFileSync, rmSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { precompress } from '../server/core/precompress.ts';
import { bin, root, run } from './lib.mjs';

const MOST_BYTES = 430_000;
const SHOWN = 25;
const MAPPED = 'dist-mapped';

const folder = join(root, process.argv[2] ?? 'dist');
await precompress(folder);
const files = namedIn(folder);
const bytes = files.reduce((sum, file) => sum + statSync(join(folder, `${file}.br`)).size, 0);
if (bytes > MOST_BYTES) {
  console.log(
    `The start takes ${kilobytes(bytes)} packed, and ${kilobytes(MOST_BYTES)} is the most. What only later screens need
comes by import() (see "A start" in ARCHITECTURE.md). The largest parts of the start, unpacked:`,
  );
  for (const [name, size] of largestParts()) console.log(`${kilobytes(size).padStart(8)}  ${name}`);
  process.exitCode = 1;
}

function namedIn(built) {
  const page = readFileSync(join(built, 'index.html'), 'utf8');
  return [...page.matchAll(/<(?:script src|link rel="(?:stylesheet|preload)" href)="([^"]*)"/g)].map(
    ([, address]) => address,
  );
}

/** The app's own modules one by one, libraries whole. Only a build with maps knows what the modules are called. */
function largestParts() {
  run([bin('expo'), 'export', '--platform', 'web', '--source-maps', '--output-dir', MAPPED], {
    env: { CI: '1', EXPO_NO_TELEMETRY: '1' },
    quiet: true,
  });
  const sizes = new Map();
  // What later screens share is still named there; `build-web.mjs` takes it out.
  const files = namedIn(join(root, MAPPED)).filter((file) => !file.includes('/__common-'));
  for (const file of files) {
    const { sources } = JSON.parse(readFileSync(join(root, MAPPED, `${file}.map`), 'utf8'));
    const modules = readFileSync(join(root, MAPPED, file), 'utf8').split(/^(?=__d\()/m);
    // The map names them in their order.
    for (const [place, code] of modules.entries()) {
      const part = partOf(sources[place]);
      sizes.set(part, (sizes.get(part) ?? 0) + code.length);
    }
  }
  rmSync(join(root, MAPPED), { recursive: true });
  return [...sizes].sort(([, a], [, b]) => b - a).slice(0, SHOWN);
}

function partOf(source) {
  const [, library] = /.*node_modules\/((?:@[^/]+\/)?[^/]+)/.exec(source) ?? [];
  return library ?? source.replace(/^\//, '').replace(/\?.*/, '');
}

function kilobytes(size) {
  return `${(size / 1000).toFixed(0)} kB`;
}
