import { readFileSync, rmSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { root } from './lib.mjs';

const FOLDER = 'dist-tests';

/**
 * Puts test files, with all of the project's code that they use, into a few large modules. Each file is a process of
 * its own, and most of its time went into finding and compiling a thousand small ones. Answers where a file has gone.
 */
export async function bundleTests(files) {
  // Packages may have been installed just now.
  const { build } = await import('esbuild');
  rmSync(join(root, FOLDER), { recursive: true, force: true });
  await build({
    absWorkingDir: root,
    entryPoints: files,
    outdir: FOLDER,
    outbase: '.',
    outExtension: { '.js': '.mjs' },
    bundle: true,
    splitting: true,
    format: 'esm',
    platform: 'node',
    target: 'node20',
    // It would make a pattern anew at each use, as no Node knows the letters of all times.
    supported: { 'regexp-unicode-property-escapes': true },
    packages: 'external',
    sourcemap: true,
    sourcesContent: false,
    logLevel: 'warning',
    banner: {
      js: "import { createRequire as requireFrom } from 'node:module'; const require = requireFrom(import.meta.url);",
    },
    plugins: [{ name: 'own addresses', setup: keepAddresses }],
  });
  return (file) => join(FOLDER, file.replace(/\.ts$/, '.mjs'));
}

/** Node doesn't see what these export, so they come along. */
const CLOSED = /^rrule$/;

/** A module that looks for files beside itself finds them where it was written. */
function keepAddresses({ onLoad, onResolve }) {
  onResolve({ filter: CLOSED }, ({ path }) => ({ path: createRequire(import.meta.url).resolve(path) }));
  onLoad({ filter: /\.m?ts$|\.mjs$/ }, ({ path }) => {
    if (/[\\/]node_modules[\\/]/.test(path)) return undefined;
    const addresses = {
      'import.meta.url': pathToFileURL(path).href,
      'import.meta.filename': path,
      'import.meta.dirname': dirname(path),
      __dirname: dirname(path),
    };
    const contents = readFileSync(path, 'utf8').replace(
      /\bimport\.meta\.(?:url|filename|dirname)\b|\b__dirname\b/g,
      (name) => JSON.stringify(addresses[name]),
    );
    return { contents, loader: 'ts' };
  });
}
